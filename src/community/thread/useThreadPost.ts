import { useFetched } from '@/components/hooks/useFetched';
import { useLastShown } from '@/components/popups/useLastShown';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchActivePostData } from '../api/forum';

/** The post of a thread as the forum's list has it. What the list lacks is asked for, unless she is deleting it. */
export function useThreadPost(id: number, isDeleting: boolean) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ community }) => community.forumPosts.find((one) => one.id === id));
  const post = held?.deleted ? undefined : held;

  const fetchMissing = async (postId: number, isMissing: boolean) =>
    isMissing ? dispatch(fetchActivePostData(postId)) : ([null, { data: undefined }] as const);
  const { failure, reload } = useFetched(fetchMissing, id, !post && !isDeleting);
  const isGone = failure?.status === HTTP_STATUS_CODE_NOT_FOUND;

  // A search that ends late can take an open post out of the forum's list.
  const lastShown = useLastShown(post);
  return { post: isGone ? post : lastShown, failure, isGone, reload };
}
