import { type Answer, useFetched } from '@/components/hooks/useFetched';
import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import { lookUp } from '@/helpers/lookUp';
import { useGuides } from '@/programs/state/useGuides';
import { usePlannedChallenges } from '@/programs/state/usePlannedChallenges';
import { isFinalRefusal } from '@/services/api/isRefusal';
import type { BackendItemData } from '../types';
import type { ItemToLoad } from './convertSanityItemToGenericSectionItem';
import { getDjangoItemFetchMethod } from './getDjangoItemFetchMethod';

/** Asks for the programs or the guide challenges, once for all items of a page. */
export type LoadList = (kind: Kind) => Promise<Answer<unknown>>;

const noneOf = (_kind: Kind) => [null, { data: null }] as const;

/** The record that editors name by kind and id: undefined until the server has said something, null when there is none. */
export function useNamedRecord(
  { type, id }: ItemToLoad['lazyLoad'],
  loadList: LoadList,
): BackendItemData | null | undefined {
  const programs: readonly BackendItemData[] = useGuides();
  const challenges: readonly BackendItemData[] = usePlannedChallenges();
  const list = lookUp({ [Kind.Guide]: programs, [Kind.GuideChallenge]: challenges }, type);
  const { data, failure } = useFetched(
    async (kind: Kind, recordId: string, isListed: boolean, isMissing: boolean) => {
      if (isListed) return isMissing ? loadList(kind) : noneOf(kind);
      return getDjangoItemFetchMethod(kind)?.(recordId) ?? noneOf(kind);
    },
    type,
    id,
    list !== undefined,
    list?.length === 0,
  );

  if (isFinalRefusal(failure ?? null)) return null;
  const found = list?.find((record) => record.id === Number.parseInt(id, 10));
  if (found) return found;
  if (list) return list.length > 0 || data !== undefined ? null : undefined;
  return data as BackendItemData | null | undefined;
}
