import { useEffect, useEffectEvent, useState } from 'react';
import { type Answer, type Plain, useFetched } from '@/components/hooks/useFetched';
import { useEndReachedOnce } from './useEndReachedOnce';

export type ListPage<Item, Next = string> = {
  results: Item[];
  /** What the call for the following page is given: an address, or a number. The last page has none. */
  next?: Next | null;
  /** Of all pages. */
  count?: number;
};

type Former<Item, Next> = { asked: string; items: Item[]; next: Next; count?: number };

/**
 * A list that comes page by page: `usePagedList(fetchWorkouts, trainerId)` calls `fetchWorkouts(trainerId)` and, at
 * the end of the list, `fetchWorkouts(trainerId, next)`. As with `useFetched` it begins anew when a value changes, and
 * the newest request wins.
 */
export function usePagedList<Item, Next extends string | number, Values extends Plain[]>(
  fetchPage: (
    ...asked: [...values: Values, next: Next | undefined]
  ) => Promise<Answer<ListPage<Item, Next>>>,
  ...values: Values
) {
  const asked = JSON.stringify(values);
  const [held, hold] = useState<Former<Item, Next>>();
  const former = held?.asked === asked ? held : undefined;
  const {
    data: page,
    failure,
    isLoading,
    reload,
  } = useFetched((_asked, next) => fetchPage(...values, next), asked, former?.next);

  const items = page ? [...(former?.items ?? []), ...page.results] : former?.items;
  // Not every page tells it.
  const count = page?.count ?? former?.count;

  const loadMore = () => {
    if (failure) reload();
    else if (items && page?.next) hold({ asked, items, count, next: page.next });
  };

  // A page without items gives a list no new end to reach.
  const passEmptyPage = useEffectEvent(loadMore);
  useEffect(() => {
    if (page?.results.length === 0) passEmptyPage();
  }, [page]);

  return {
    /** Of all pages so far; missing until the first is there. */
    items,
    count,
    /** The last page is there. */
    isComplete: Boolean(page && !page.next),
    /** Why the latest page did not come. `reload` asks for it again, as the next end of the list does. */
    failure,
    isLoading,
    reload,
    loadMore,
    /** For the list that shows them. */
    listProps: useEndReachedOnce(loadMore, `${asked} ${items?.length}`),
  };
}
