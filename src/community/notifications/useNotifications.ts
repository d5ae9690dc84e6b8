import { useEffect, useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { getUserProfile } from '@/services/profile/profile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getNotifications } from '../api/notifications';
import { useNextPage } from '../useNextPage';

/** What others did in the forum that concerns her. What came the last time shows until the first page is there. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const { results, next } = useAppSelector(({ notifications }) => notifications);
  const [state, setState] = useState<'loading' | 'refreshing' | 'failed' | 'ready'>('loading');

  const fetchFirst = async () => {
    const [error] = await dispatch(getNotifications());
    setState(error ? 'failed' : 'ready');
    return error;
  };
  const load = () => {
    setState('loading');
    fetchFirst();
    // Brings the number in the bell. Without it the bell stays as it was.
    dispatch(getUserProfile()).catch(() => {});
  };
  const refresh = async () => {
    setState('refreshing');
    if (await fetchFirst()) alert(Errors.ERROR, Errors.GENERIC);
  };
  // The list that is on its way has an end of its own.
  const isThere = state === 'ready' || state === 'failed';
  const { isLoadingMore, loadMore } = useNextPage(isThere ? next : null, (address) =>
    dispatch(getNotifications(address)),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen comes.
  useEffect(() => load(), []);
  useEachVisit(() => {
    if (state === 'failed') load();
  });

  return { notifications: results, state, load, refresh, isLoadingMore, loadMore };
}
