import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getForumTags } from './api/forum';

/** The forum's tags. `load` asks for them unless they are there. */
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

  return { forumTags, isLoading, load };
}
