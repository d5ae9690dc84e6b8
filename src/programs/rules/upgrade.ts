import { GuideConstants } from '@/constants/guideConstants';
import type { ContentData } from '@/helpers/contentData';
import type { Guide, GuidePhase, GuideUpgrade, UserGuide } from '../types';
import { checkToFilterGuidePhases } from './phases';
import { guideHasNoDifficulty, isMultipleFrequencyGuide } from './programPhases';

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

/** The choice with which a successor opens: as she trains now, unless it leaves no such choice. */
export function choiceForUpgrade(
  upgradedGuide: Guide,
  phases: readonly GuidePhase[],
  userGuide: Pick<UserGuide, 'difficulty' | 'workout_frequency'> | null | undefined,
) {
  if (guideHasNoDifficulty(phases)) {
    return { phases, frequency: GuideConstants.frequency.FOUR_TIMES_PER_WEEK };
  }
  const { allowsMultipleFrequency, availableFrequencies } = isMultipleFrequencyGuide(
    phases,
    upgradedGuide,
  );
  if (allowsMultipleFrequency) {
    return { phases, difficulty: phases[0]?.difficulty, frequency: availableFrequencies[0] };
  }
  const { difficulty, workout_frequency: frequency } = userGuide ?? {};
  return {
    phases: checkToFilterGuidePhases(upgradedGuide, phases, difficulty, frequency),
    difficulty,
    frequency,
  };
}
