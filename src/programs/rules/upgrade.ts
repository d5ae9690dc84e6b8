import type { ContentData } from '@/helpers/contentData';
import type { GuideUpgrade, UserGuide } from '../types';

/** The program that the editors offer in the place of the member's own. */
export function canUpgradeGuide(
  userGuide: Pick<UserGuide, 'guide'> | null | undefined,
  contentData: ContentData,
): { canUpgrade: boolean; upgradedGuide: GuideUpgrade | null } {
  const successors = parseSuccessors(contentData.migration_options?.[0]?.value);
  const current = userGuide?.guide.id;
  const successor = current === undefined ? undefined : successors[current];
  const id = Number.parseInt(String(successor?.id), 10);
  return successor && id && id !== current
    ? { canUpgrade: true, upgradedGuide: { ...successor, id } }
    : { canUpgrade: false, upgradedGuide: null };
}

/** By the id of the program that they replace. Editors write this text by hand. */
function parseSuccessors(text?: string | null): Record<string, GuideUpgrade | undefined> {
  try {
    return JSON.parse(text ?? '{}') ?? {};
  } catch {
    return {};
  }
}
