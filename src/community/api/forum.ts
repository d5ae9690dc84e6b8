/*
 * Talks to the server about forum posts, writes what comes of it into the store, and hands the
 * `[error, response]` pair to the caller. Lists go through `newestPage`, so that an overtaken
 * answer is not stored. Single posts go through `asPost`, which makes an error of any body that
 * isn't a post. Creating goes through `writeOnce`, so that a lost answer doesn't lead to a second
 * post, while likes and pins go through `oneAtATime`, where doing and undoing share a key. The
 * state changes only after the server has answered, not in advance.
 */
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiResult, FetchOptions } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { deleteRecord } from '@/services/api/deleteRecord';
import { fetchList } from '@/services/api/fetchList';
import { findOnPage, newestPage } from '@/services/api/fetchPage';
import { insist } from '@/services/api/insist';
import { isRefusal } from '@/services/api/isRefusal';
import { joined } from '@/services/api/joined';
import { path } from '@/services/api/path';
import { type Picture, sendForm } from '@/services/api/sendForm';
import { TimeoutError } from '@/services/api/sendRequest';
import type { AppDispatch, RootState } from '@/store/store';
import { completePost } from '../rules/completePost';
import { isWritten } from '../rules/editableText';
import { checkContentForUsername } from '../rules/forumTexts';
import {
  communityPropChanged,
  forumPostDeleted,
  forumPostLiked,
  forumPostPinned,
  forumPostUnliked,
  forumPostUnpinned,
  postAttachmentDeleted,
  refreshingForumPosts,
  searchForumPostInProgress,
  storeForumPosts,
  storeForumTags,
  storePinnedForumPosts,
  storePostData,
} from '../state/community';
import type { ForumPost, ForumTag } from '../state/ForumPost';
import { openedDeletedPost } from '../state/notifications';
import { oneAtATime } from './oneAtATime';
import { writeOnce } from './writeOnce';

/** What the posts of a list have in common. */
export type ForumSearch = {
  /**
   * Sent as `q`; an empty text is left out.
   */
  text?: string;
  /**
   * Sent as `tag_id`; 0 counts as no tag.
   */
  tag?: number;
  /** The address of a next page. Without it the list begins anew. */
  next?: string | null;
};

/**
 * Each list has a loader of its own, which reads the posts held and the next address from the
 * state. `completePost` is applied to the posts of both.
 */
const fetchPosts = newestPage(
  ({ community }) => ({ held: community.forumPosts, next: community.nextForumPage }),
  completePost,
);
const fetchFavourites = newestPage(
  ({ community }) => ({ held: community.favouriteForumPosts, next: community.nextFavPostPage }),
  completePost,
);

export const getForumPosts =
  (search: ForumSearch = {}) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // When a newer request has overtaken this one, neither branch below runs, and the caller still
    // gets the result.
    const { result, isNewest } = await fetchPosts(
      getState,
      search.next || '/forum/',
      asking(search),
    );
    const [error, response] = result;
    if (isNewest && response) {
      dispatch(storeForumPosts({ data: response.data, pagination: !!search.next }));
    } else if (isNewest && error) {
      // Read after the wait, because she may have begun a search or a refresh in the meantime.
      const { refreshForumPosts, forumSearchInProgress } = getState().community;
      // A next page or a plain refresh that fails leaves the list as it is. With
      // `refreshForumPosts` true and no search under way nothing is marked; with both false, as on
      // a first load, `forumPostsFailed` is set.
      const leavesList = search.next || (refreshForumPosts && !forumSearchInProgress);
      if (!leavesList) dispatch(communityPropChanged('forumPostsFailed', true));
      // Both flags have to be taken back here, since no posts are stored on this path. Otherwise
      // the list would go on looking busy.
      dispatch(refreshingForumPosts(false));
      dispatch(searchForumPostInProgress(false));
    }
    return result;
  };

/** The posts that she has pinned: her favourites. */
export const getPinnedForumPosts =
  (search: ForumSearch = {}) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const address = search.next || '/forum/?pinned';
    const { result, isNewest } = await fetchFavourites(getState, address, asking(search));
    const [error, response] = result;
    if (isNewest && response) {
      dispatch(storePinnedForumPosts({ data: response.data, pagination: !!search.next }));
    } else if (isNewest && error) {
      // A next page that fails keeps the favourites already shown, so only a failed beginning is
      // marked.
      if (!search.next) dispatch(communityPropChanged('favPostsFailed', true));
      dispatch(communityPropChanged('fetchingFavPosts', false));
    }
    return result;
  };

/** The address of a next page may hold the search already. */
function asking({ text, tag, next }: ForumSearch) {
  // The `[?&]` in front makes sure that a whole name is meant. For `/api/forum/?page=2&q=squat`,
  // `q` is taken and `tag_id` is still open, so only the tag is added. Without it, a name that
  // merely ends in `q` would count as well.
  const isOpen = (name: string) => !next || !new RegExp(`[?&]${name}=`).test(next);
  return {
    ...(tag && isOpen('tag_id') && { tag_id: tag }),
    ...(text && isOpen('q') && { q: text }),
  };
}

const fetchTags = joined(() => fetchList<ForumTag>('/forum/tags/'));

export const getForumTags = () => async (dispatch: AppDispatch) => {
  const result = await fetchTags();
  const [, response] = result;
  // After a failure the tags held so far stay in the state.
  if (response) dispatch(storeForumTags(response.data));
  return result;
};

/** One post, wherever it was opened from. */
export const fetchActivePostData = (postId: number) => async (dispatch: AppDispatch) => {
  const result = await sendPost('get', path`/forum/${postId}/`);
  const [error, response] = result;
  if (response) {
    dispatch(storePostData({ data: response.data, deleted: false, postId }));
  } else if (error?.status === HTTP_STATUS_CODE_NOT_FOUND) {
    // Only a 404 means that the post has gone. What is kept is its bare id, marked as deleted, and
    // the notifications are told so that they no longer lead there. After any other error the
    // state stays untouched.
    dispatch(storePostData({ data: { id: postId }, deleted: true, postId }));
    dispatch(openedDeletedPost(postId));
  }
  return result;
};

// The new post, or what became of it, goes into the lists once its picture is there too:
// see `onForumPostCreateSuccess` and `onForumPostUpdated`.

export const createForumPost =
  (title: string, text: string, tag: number) =>
  async (_dispatch: AppDispatch, getState: () => RootState) => {
    // Taken before anything is sent, so `community.forumPosts` below holds the posts from before
    // this one.
    const { offlineData, community } = getState();
    const { id } = offlineData.profileData;
    const content = checkContentForUsername(text);
    if (content !== text) Analytics.track('User Tagged In A New Post');
    // Recognises her post in the list when the answer was lost. The content goes through
    // `isWritten` and not through `===`, because it was sent with tags in place of the names.
    const isIt = (post: ForumPost) =>
      post.author?.id === id && post.title === title && isWritten(post.content, text);
    // `isIt` alone would also match an earlier post with the same title and text. `isNew` keeps
    // that one from being taken for a post that has just failed.
    return writeOnce(
      `post ${title}: ${text}`,
      () => sendPost('post', '/forum/', { title, content, tag }),
      (isNew) => findOnPage('/forum/', (post) => isNew(post) && isIt(post), completePost),
      community.forumPosts,
    );
  };

/**
 * Sending the same change twice leaves the same post, so `insist` is enough here and nothing has
 * to be looked for. The store is left to the caller.
 */
export const updateForumPost = (title: string, text: string, tag: number, postId: number) => () =>
  insist(() =>
    sendPost('patch', path`/forum/${postId}/`, {
      title,
      content: checkContentForUsername(text),
      tag,
    }),
  );

/** Gives the post with its picture. */
export const attachFileToForumPost = (postId: number, picture: Picture) => async () => {
  const parts = { file: picture };
  const result = asPost(await sendForm<ForumPost>(api, path`/forum/${postId}/attach/`, parts));
  const [error] = result;
  // A refusal is final and a timeout is reported as it is. Only after other errors is the post
  // fetched to see whether the picture got there.
  if (!error || isRefusal(error) || error instanceof TimeoutError) return result;
  // The picture may have arrived although the answer was lost.
  const found = await sendPost('get', path`/forum/${postId}/`);
  // Any attachment counts as the picture, so this relies on the post having had none before. If
  // the post can't be fetched or has none, the first error goes back.
  return found[1]?.data.attachments.length ? found : result;
};

export const deletePostAttachment =
  (attachmentId: number, postId: number) => async (dispatch: AppDispatch) => {
    const result = await deleteRecord(path`/forum/attachments/${attachmentId}/`);
    const [error] = result;
    // `postId` isn't part of the request; it tells the state which post the attachment belonged
    // to.
    if (!error) dispatch(postAttachmentDeleted({ id: attachmentId, postId }));
    return result;
  };

export const deletePostOnRemote = (postId: number) => async (dispatch: AppDispatch) => {
  const result = await deleteRecord(path`/forum/${postId}/`);
  const [error] = result;
  // The post leaves the lists only when the server has confirmed it; after an error it stays
  // visible.
  if (!error) dispatch(forumPostDeleted(postId));
  return result;
};

/** A refusal names its reason in `detail`. */
export const reportPost = (postId: number) => () =>
  api.fetch<{ detail?: string } | null>(path`/forum/${postId}/report/`, { method: 'post' });

// A second press while one of these is on its way sends nothing, and has no result.

export const pinForumPost = (postId: number) => (dispatch: AppDispatch) =>
  oneAtATime(`pin post ${postId}`, async () => {
    const result = await insist(() => sendPost('post', path`/forum/${postId}/pin/`));
    const [, response] = result;
    // The answer is the post itself, and the state takes it from there. To unpin, the id is
    // enough.
    if (response) dispatch(forumPostPinned(response.data));
    return result;
  });

/**
 * The same key as in `pinForumPost`: while post 10 is being pinned, a press that would unpin it
 * does nothing.
 */
export const unpinForumPost = (postId: number) => (dispatch: AppDispatch) =>
  oneAtATime(`pin post ${postId}`, async () => {
    const result = await insist(() => api.fetch(path`/forum/${postId}/unpin/`, { method: 'post' }));
    const [error] = result;
    if (!error) dispatch(forumPostUnpinned(postId));
    return result;
  });

export const likePost = (postId: number) => (dispatch: AppDispatch) =>
  oneAtATime(`like post ${postId}`, async () => {
    const result = await insist(() => api.fetch(path`/forum/${postId}/like/`, { method: 'post' }));
    const [error] = result;
    // Counted only after success, so a like that fails needs no taking back.
    if (!error) dispatch(forumPostLiked(postId));
    return result;
  });

/**
 * Shares its key with `likePost`, so the two can't overtake each other for the same post.
 */
export const unlikePost = (postId: number) => (dispatch: AppDispatch) =>
  oneAtATime(`like post ${postId}`, async () => {
    const result = await insist(() =>
      api.fetch(path`/forum/${postId}/unlike/`, { method: 'post' }),
    );
    const [error] = result;
    if (!error) dispatch(forumPostUnliked(postId));
    return result;
  });

/**
 * The body is typed as possibly null until `asPost` has looked at it.
 */
const sendPost = async (method: FetchOptions['method'], address: string, payload?: object) =>
  asPost(await api.fetch<ForumPost | null>(address, { method, payload }));

/** A server in trouble may answer anything but a post. */
function asPost([error, response]: ApiResult<ForumPost | null>): ApiResult<ForumPost> {
  // An error passes through unchanged. A null body, or one without an `id`, becomes a plain
  // `Error` without a status, so `fetchActivePostData` doesn't take it for a 404 and mark the post
  // as deleted.
  if (error) return [error, null];
  const { data } = response;
  return data?.id
    ? [null, { ...response, data: completePost(data) }]
    : [new Error('No post'), null];
}
