import { useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getForumTags } from './api/forum';

/** The forum's tags. What is missing is asked for at each visit, and by `load`. */
export function useForumTags() {
  const dispatch = useAppDispatch();
  const { forumTags, initFetchForumtags } = useAppSelector(({ community }) => community);
  const [isLoading, setLoading] = useState(false);

  const load = async () => {
    if (!initFetchForumtags || isLoading) return;
    setLoading(true);
    await dispatch(getForumTags());
    setLoading(false);
  };

  useEachVisit(load);

  return { forumTags, isLoading, load };
}
