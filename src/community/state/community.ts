import { createReducer } from '@reduxjs/toolkit';
import { uniqBy } from '@/helpers/lists';
import type { Page } from '@/services/api/fetchPage';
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
import type { clearDeletedComment, postForumComment, replyComment } from './comments';
import type { ForumPost, ForumTag } from './ForumPost';

export type Community = {
  forumPosts: ForumPost[];
  nextForumPage: string | null;
  nextFavPostPage: string | null;
  /** The addresses of the pages that came last: see `Page`. */
  lastForumPage: string | null;
  lastFavPostPage: string | null;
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
  /** What she asked for last did not come; a next page or a refresh leaves the list as it was. */
  forumPostsFailed: boolean;
  favPostsFailed: boolean;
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
  lastForumPage: null,
  lastFavPostPage: null,
  forumTags: [],
  selectedForumTags: [],
  refreshForumPosts: false,
  forumSearchInProgress: false,
  initFetchForumtags: true,
  initFetchForumPosts: true,
  favPostSearchInProgress: false,
  forumPostsFailed: false,
  favPostsFailed: false,
  favouriteForumPosts: [],
  fetchingFavPosts: true,
};

export const communityReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_FORUM_POSTS, (state, { payload }: ReturnType<typeof storeForumPosts>) => {
      const { data, pagination } = payload;
      const arrived = new Set(data.results.map(({ id }) => id));
      // One that was fetched alone has its place now.
      const listed = state.forumPosts.filter(({ id, noPage }) => !(noPage && arrived.has(id)));
      state.forumPosts = pagination
        ? uniqBy([...listed, ...data.results], ({ id }) => id)
        : data.results;
      state.nextForumPage = data.next;
      state.lastForumPage = data.address ?? null;
      state.refreshForumPosts = false;
      state.forumSearchInProgress = false;
      state.initFetchForumPosts = false;
      state.forumPostsFailed = false;
    })
    .addCase(
      FETCH_PINNED_FORUM_POSTS,
      (state, { payload }: ReturnType<typeof storePinnedForumPosts>) => {
        const { data, pagination } = payload;
        state.favouriteForumPosts = pagination
          ? [...state.favouriteForumPosts, ...data.results]
          : data.results;
        state.nextFavPostPage = data.next;
        state.lastFavPostPage = data.address ?? null;
        state.fetchingFavPosts = false;
        state.favPostSearchInProgress = false;
        state.favPostsFailed = false;
      },
    )
    .addCase(FETCH_POST_DATA, (state, { payload }: ReturnType<typeof storePostData>) => {
      const { postId, deleted, data } = payload;
      changePost(state, postId, { ...data, deleted });
      if (!state.forumPosts.some(({ id }) => id === postId)) {
        state.forumPosts.push({ ...data, deleted, noPage: true } as ForumPost);
      }
    })
    .addCase(PIN_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostPinned>) => {
      changePost(state, payload.id, { pinned_by_user: true });
      const others = state.favouriteForumPosts.filter(({ id }) => id !== payload.id);
      state.favouriteForumPosts = [payload, ...others].sort(newestFirst);
    })
    .addCase(UNPIN_FORUM_POST, (state, { payload }: ReturnType<typeof forumPostUnpinned>) => {
      changePost(state, payload, { pinned_by_user: false });
      removeFavourite(state, payload);
    })
    .addCase(
      FORUM_POST_CREATE,
      (state, { payload }: ReturnType<typeof onForumPostCreateSuccess>) => {
        state.forumPosts.unshift(payload);
      },
    )
    .addCase(UPDATE_FORUM_POST, (state, { payload }: ReturnType<typeof onForumPostUpdated>) => {
      const { id, title, content, tag, attachments } = payload.post;
      changePost(state, id, {
        title,
        content,
        tag,
        ...(payload.updateAttachment && { attachments }),
      });
    })
    .addCase(
      DELETED_POST_ATTACHMENT,
      (state, { payload }: ReturnType<typeof postAttachmentDeleted>) => {
        for (const post of copiesOf(state, payload.postId)) {
          post.attachments = post.attachments.filter(({ id }) => id !== payload.id);
        }
      },
    )
    .addCase(POST_FORUM_COMMENT, (state, { payload }: ReturnType<typeof postForumComment>) =>
      countComments(state, payload.postId, 1),
    )
    .addCase(REPLY_COMMENT, (state, { payload }: ReturnType<typeof replyComment>) =>
      countComments(state, payload.postId, 1),
    )
    .addCase(DELETE_COMMENT, (state, { payload }: ReturnType<typeof clearDeletedComment>) =>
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
      state.nextForumPage &&= state.lastForumPage;
      removeFavourite(state, payload);
    });
});

/** A favourite stands in both lists. */
const copiesOf = ({ forumPosts, favouriteForumPosts }: Community, postId: number) =>
  [...forumPosts, ...favouriteForumPosts].filter(({ id }) => id === postId);

function changePost(state: Community, postId: number, changes: Partial<ForumPost>) {
  for (const post of copiesOf(state, postId)) Object.assign(post, changes);
}

function removeFavourite(state: Community, postId: number) {
  state.favouriteForumPosts = state.favouriteForumPosts.filter(({ id }) => id !== postId);
  state.nextFavPostPage &&= state.lastFavPostPage;
}

const newestFirst = (a: ForumPost, b: ForumPost) =>
  Date.parse(b.created_at) - Date.parse(a.created_at);

function countComments(state: Community, postId: number, more: number) {
  for (const post of copiesOf(state, postId)) post.num_comments += more;
}

function like(state: Community, postId: number, isLiked: boolean) {
  for (const post of copiesOf(state, postId)) {
    post.liked_by_user = isLiked;
    post.num_likes += isLiked ? 1 : -1;
  }
}
