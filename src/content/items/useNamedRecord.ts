import { useEffect, useEffectEvent } from 'react';
import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import { useGuides } from '@/programs/state/useGuides';
import { usePlannedChallenges } from '@/programs/state/usePlannedChallenges';
import { useFetched } from '@/shell/screen/useFetched';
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
  loadGuideChallenges: () => void,
): BackendItemData | null | undefined {
  const programs = useGuides();
  const challenges = usePlannedChallenges();
  const { data, failure } = useFetched(fetchRecord, type, id);

  const lacksChallenges = type === Kind.GuideChallenge && challenges.length === 0;
  const ask = useEffectEvent(loadGuideChallenges);
  useEffect(() => {
    if (lacksChallenges) ask();
  }, [lacksChallenges]);

  if (lacksChallenges) return undefined;
  if (isListed(type)) {
    const list: readonly BackendItemData[] = type === Kind.Guide ? programs : challenges;
    return list.find((record) => record.id === Number.parseInt(id, 10)) ?? null;
  }
  return failure ? null : data;
}
