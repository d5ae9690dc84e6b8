import { useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';

/**
 * For a list in the store that comes page by page: each next page is asked for once, and again after a failure. Without
 * `next` there is none, or the list is another one soon.
 */
export function useNextPage(
  next: string | null,
  load: (next: string) => Promise<readonly [error: unknown, response: unknown]>,
) {
  const [asked, setAsked] = useState<string | null>(null);
  const [failed, setFailed] = useState<string | null>(null);

  const loadMore = async () => {
    if (!next || asked === next) return;
    setAsked(next);
    const [error] = await load(next);
    setAsked((latest) => (latest === next ? null : latest));
    setFailed(error ? next : null);
  };
  useEachVisit(() => {
    if (failed === next) loadMore();
  });

  return { isLoadingMore: next !== null && asked === next, loadMore };
}
