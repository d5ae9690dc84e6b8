import { useFetched } from '@/components/hooks/useFetched';
import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import { useGuides } from '@/programs/state/useGuides';
import { usePlannedChallenges } from '@/programs/state/usePlannedChallenges';
import type { BackendItemData } from '../types';
import type { ItemToLoad } from './convertSanityItemToGenericSectionItem';
import { getDjangoItemFetchMethod } from './getDjangoItemFetchMethod';

const isListed = (kind: Kind) => kind === Kind.Guide || kind === Kind.GuideChallenge;

async function fetchRecord(kind: Kind, id: string) {
  // Nothing to ask for: their lists are in the store.
  if (isListed(kind)) return [null, { data: null }] as const;
  return (
    (await getDjangoItemFetchMethod(kind)?.(id)) ?? ([new Error('Unknown kind'), null] as const)
  );
}

/** The record that editors name by kind and id: undefined while it is on its way, null when there is none. */
export function useNamedRecord(
  { type, id }: ItemToLoad['lazyLoad'],
  loadGuideChallenges: () => Promise<unknown>,
): BackendItemData | null | undefined {
  const programs = useGuides();
  const challenges = usePlannedChallenges();
  const lacksChallenges = type === Kind.GuideChallenge && challenges.length === 0;
  const { data, failure, isLoading } = useFetched(
    async (kind: Kind, recordId: string, asksForChallenges: boolean) => {
      if (asksForChallenges) await loadGuideChallenges();
      return fetchRecord(kind, recordId);
    },
    type,
    id,
    lacksChallenges,
  );

  if (lacksChallenges && isLoading) return undefined;
  if (isListed(type)) {
    const list: readonly BackendItemData[] = type === Kind.Guide ? programs : challenges;
    return list.find((record) => record.id === Number.parseInt(id, 10)) ?? null;
  }
  return failure ? null : data;
}
