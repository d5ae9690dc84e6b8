import { createReducer } from '@reduxjs/toolkit';
import { uniqBy } from '@/helpers/lists';
import {
  ADD_SELECTED_FORUM_TAGS,
  COMMUNITY_PROP_CHANGED,
  DELETE_COMMENT,
  DELETE_FORUM_POST,
  DELETED_POST_ATTACHMENT,
  FETCH_FORUM_POSTS,
  FETCH_FORUM_TAGS,
  FETCH_PINNED_FORUM_POSTS,
  FETCH_POST_DATA,
  FORUM_POST_CREATE,
  LIKED_FORUM_POST,
  PIN_FORUM_POST,
  POST_FORUM_COMMENT,
  REFRESH_FORUM_POSTS,
  REMOVE_SELECTED_FORUM_TAGS,
  REPLY_COMMENT,
  SEARCH_FORUM_IN_PROGRESS,
  UNLIKED_FORUM_POST,
  UNPIN_FORUM_POST,
  UPDATE_FORUM_POST,
} from '@/store/actionTypes';
import type { deleteComment, postForumComment, replyComment } from './comments';
import type { ForumPost, ForumTag, Page } from './ForumPost';

export type Community = {
  forumPosts: ForumPost[];
  nextForumPage: string | null;
  nextFavPostPage: string | null;
  forumTags: ForumTag[];
  /** The id of the tag that the posts are limited to, if any. */
  selectedForumTags: number[];
  refreshForumPosts: boolean;
  forumSearchInProgress: boolean;
  /** No tags have arrived yet. */
  initFetchForumtags: boolean;
  /** No posts have arrived yet. */
  initFetchForumPosts: boolean;
  favPostSearchInProgress: boolean;
  /** What the member has pinned. */
  favouriteForumPosts: ForumPost[];
  fetchingFavPosts: boolean;
};

type PostPage = { data: Page<ForumPost>; pagination: boolean };
/** Of a post that is gone only the id is left. */
type FetchedPost = { postId: number; deleted: boolean; data: Partial<ForumPost> & { id: number } };

export const storeForumPosts = (payload: PostPage) =>
  ({ type: FETCH_FORUM_POSTS, payload }) as const;
export const storePinnedForumPosts = (payload: PostPage) =>
  ({ type: FETCH_PINNED_FORUM_POSTS, payload }) as const;
export const storePostData = (payload: FetchedPost) =>
  ({ type: FETCH_POST_DATA, payload }) as const;
export const storeForumTags = (data: ForumTag[]) =>
  ({ type: FETCH_FORUM_TAGS, payload: { data } }) as const;
export const forumPostPinned = (post: ForumPost) =>
  ({ type: PIN_FORUM_POST, payload: post }) as const;
export const forumPostUnpinned = (postId: number) =>
  ({ type: UNPIN_FORUM_POST, payload: postId }) as const;
export const forumPostLiked = (postId: number) =>
  ({ type: LIKED_FORUM_POST, payload: postId }) as const;
export const forumPostUnliked = (postId: number) =>
  ({ type: UNLIKED_FORUM_POST, payload: postId }) as const;
export const forumPostDeleted = (postId: number) =>
  ({ type: DELETE_FORUM_POST, payload: postId }) as const;
export const postAttachmentDeleted = (payload: { id: number; postId: number }) =>
  ({ type: DELETED_POST_ATTACHMENT, payload }) as const;
export const onForumPostCreateSuccess = (post: ForumPost) =>
  ({ type: FORUM_POST_CREATE, payload: post }) as const;
export const onForumPostUpdated = (post: ForumPost, updateAttachment: boolean) =>
  ({ type: UPDATE_FORUM_POST, payload: { post, updateAttachment } }) as const;
export const refreshingForumPosts = (isRunning: boolean) =>
  ({ type: REFRESH_FORUM_POSTS, payload: isRunning }) as const;
export const searchForumPostInProgress = (isRunning: boolean) =>
  ({ type: SEARCH_FORUM_IN_PROGRESS, payload: isRunning }) as const;
export const addSelectedForumTags = (tagId: number) =>
  ({ type: ADD_SELECTED_FORUM_TAGS, payload: tagId }) as const;
export const removeSelectedForumTags = (tagId: number) =>
  ({ type: REMOVE_SELECTED_FORUM_TAGS, payload: tagId }) as const;
export const communityPropChanged = <Prop extends keyof Community>(
  prop: Prop,
  value: Community[Prop],
) => ({ type: COMMUNITY_PROP_CHANGED, payload: { prop, value } }) as const;

const initialState: Community = {
  forumPosts: [],
  nextForumPage: null,
  nextFavPostPage: null,
  forumTags: [],
  selectedForumTags: [],
  refreshForumPosts: false,
  forumSearchInProgress: false,
  initFetchForumtags: true,
  initFetchForumPosts: true,
  favPostSearchInProgress: false,
  favouriteForumPosts: [],
  fetchingFavPosts: true,
};

export const communityReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_FORUM_POSTS, (state, { payload }: ReturnType<typeof storeForumPosts>) => {
      const { data, pagination } = payload;
      state.forumPosts = pagination
        ? uniqBy([...state.forumPosts, ...data.results], ({ id }) => id)
        : data.results;
      state.nextForumPage = data.next;
      state.refreshForumPosts = false;
      state.forumSearchInProgress = false;
      state.initFetchForumPosts = false;
    })
    .addCase(
      FETCH_PINNED_FORUM_POSTS,
      (state, { payload }: ReturnType<typeof storePinnedForumPosts>) => {
        const { data, pagination } = payload;
        state.favouriteForumPosts = pagination
          ? [...state.favouriteForumPosts, ...data.results]
          : data.results;
        state.nextFavPostPage = data.next;
        state.fetchingFavPosts = false;
        state.favPostSearchInProgress = false;
      },
    )
    .addCase(FETCH_POST_DATA, (state, { payload }: ReturnType<typeof storePostData>) => {
      const { postId, deleted, data } = payload;
      const post = findPost(state, postId);
      if (post) {
        const { num_comments, num_likes } = data;
        Object.assign(post, { deleted, num_comments, num_likes });
      } else {
        state.forumPosts.push({ ...data, deleted, noPage: true } as ForumPost);
      }
    })
    .addCase(PIN_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostPinned>) => {
      const post = findPost(state, payload.id);
      if (post) post.pinned_by_user = true;
      state.favouriteForumPosts = [payload, ...state.favouriteForumPosts].sort(newestFirst);
    })
    .addCase(UNPIN_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostUnpinned>) => {
      const post = findPost(state, payload);
      if (post) post.pinned_by_user = false;
      state.favouriteForumPosts = state.favouriteForumPosts.filter(({ id }) => id !== payload);
    })
    .addCase(
      FORUM_POST_CREATE,
      (state, { payload }: ReturnType<typeof onForumPostCreateSuccess>) => {
        state.forumPosts.unshift(payload);
      },
    )
    .addCase(UPDATE_FORUM_POST, (state, { payload }: ReturnType<typeof onForumPostUpdated>) => {
      const { title, content, tag, attachments } = payload.post;
      const post = findPost(state, payload.post.id);
      if (post) Object.assign(post, { title, content, tag });
      if (post && payload.updateAttachment) post.attachments = attachments;
    })
    .addCase(
      DELETED_POST_ATTACHMENT,
      (state, { payload }: ReturnType<typeof postAttachmentDeleted>) => {
        const post = findPost(state, payload.postId);
        if (post) post.attachments = post.attachments.filter(({ id }) => id !== payload.id);
      },
    )
    .addCase(POST_FORUM_COMMENT, (state, { payload }: ReturnType<typeof postForumComment>) =>
      countComments(state, payload.postId, 1),
    )
    .addCase(REPLY_COMMENT, (state, { payload }: ReturnType<typeof replyComment>) =>
      countComments(state, payload.postId, 1),
    )
    .addCase(DELETE_COMMENT, (state, { payload }: ReturnType<typeof deleteComment>) =>
      countComments(state, payload.postId, -1 - payload.totalReplies),
    )
    .addCase(FETCH_FORUM_TAGS, (state, { payload }: ReturnType<typeof storeForumTags>) => {
      state.forumTags = payload.data;
      state.initFetchForumtags = false;
    })
    .addCase(
      ADD_SELECTED_FORUM_TAGS,
      (state, { payload }: ReturnType<typeof addSelectedForumTags>) => {
        state.selectedForumTags = [payload];
      },
    )
    .addCase(
      REMOVE_SELECTED_FORUM_TAGS,
      (state, { payload }: ReturnType<typeof removeSelectedForumTags>) => {
        state.selectedForumTags = state.selectedForumTags.filter((tagId) => tagId !== payload);
      },
    )
    .addCase(REFRESH_FORUM_POSTS, (state, { payload }: ReturnType<typeof refreshingForumPosts>) => {
      state.refreshForumPosts = payload;
    })
    .addCase(
      SEARCH_FORUM_IN_PROGRESS,
      (state, { payload }: ReturnType<typeof searchForumPostInProgress>) => {
        state.forumSearchInProgress = payload;
      },
    )
    .addCase(
      COMMUNITY_PROP_CHANGED,
      (state, { payload }: ReturnType<typeof communityPropChanged>) => {
        Object.assign(state, { [payload.prop]: payload.value });
      },
    )
    .addCase(LIKED_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostLiked>) =>
      like(state, payload, true),
    )
    .addCase(UNLIKED_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostUnliked>) =>
      like(state, payload, false),
    )
    .addCase(DELETE_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostDeleted>) => {
      state.forumPosts = state.forumPosts.filter(({ id }) => id !== payload);
      state.favouriteForumPosts = state.favouriteForumPosts.filter(({ id }) => id !== payload);
    });
});

const findPost = ({ forumPosts }: Community, postId: number) =>
  forumPosts.find(({ id }) => id === postId);

const newestFirst = (a: ForumPost, b: ForumPost) =>
  Date.parse(b.created_at) - Date.parse(a.created_at);

function countComments(state: Community, postId: number, more: number) {
  const post = findPost(state, postId);
  if (post) post.num_comments += more;
}

function like({ forumPosts, favouriteForumPosts }: Community, postId: number, isLiked: boolean) {
  for (const post of [...forumPosts, ...favouriteForumPosts]) {
    if (post.id !== postId) continue;
    post.liked_by_user = isLiked;
    post.num_likes += isLiked ? 1 : -1;
  }
}
