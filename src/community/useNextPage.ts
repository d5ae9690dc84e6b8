import { useState } from 'react';

/** For a list in the store that comes page by page: each next page is asked for once, and again after a failure. */
export function useNextPage(next: string | null, load: (next: string) => Promise<unknown>) {
  const [asked, setAsked] = useState<string | null>(null);

  const loadMore = async () => {
    if (!next || asked === next) return;
    setAsked(next);
    await load(next);
    setAsked((latest) => (latest === next ? null : latest));
  };

  return { isLoadingMore: next !== null && asked === next, loadMore };
}
