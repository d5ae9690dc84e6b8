/*
 * Folds actions through the real community and comments reducers, with no store, and checks the
 * lists that come out. The tests build their actions with the creators that the slices export and
 * hand them to `stateAfter`, which begins anew on each call, so no state passes from one test to
 * the next. Both slices run together because deleting a comment shows in two places: the comment
 * list and the `num_comments` of its post.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import {
  clearDeletedComment,
  commentsReducer,
  type ForumComment,
  postForumComment,
  resetThreadDetail,
} from './comments';
import {
  communityReducer,
  forumPostDeleted,
  forumPostLiked,
  forumPostPinned,
  forumPostUnpinned,
  storeForumPosts,
  storePostData,
} from './community';
import type { ForumPost } from './ForumPost';

const reducer = combineReducers({ community: communityReducer, comments: commentsReducer });
/**
 * An unknown action makes the reducers give their initial state; the actions then apply from left
 * to right, so their order is part of each case.
 */
const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(reducer, reducer(undefined, { type: 'start' }));

/**
 * The id is also the day, so a higher id is a newer post: 3 gives `2025-03-03`. This holds for ids
 * of one digit.
 */
const aPost = (id: number, fields: Partial<ForumPost> = {}) =>
  ({ id, num_comments: 5, num_likes: 1, created_at: `2025-03-0${id}`, ...fields }) as ForumPost;
const page = (results: ForumPost[], pagination = false) =>
  storeForumPosts({ data: { results, next: null }, pagination });
const ids = (posts: { id: number }[]) => posts.map(({ id }) => id);

test('a next page adds only posts that are not listed, and a first page replaces the list', () => {
  const first = page([aPost(3), aPost(2)]);
  // Post 2 comes twice. The copy already listed wins, so `late copy` must not show up as its
  // title.
  const next = page([aPost(2, { title: 'late copy' }), aPost(1)], true);
  const { forumPosts } = stateAfter(first, next).community;
  expect(ids(forumPosts)).toEqual([3, 2, 1]);
  expect(forumPosts[1]?.title).toBeUndefined();
  expect(ids(stateAfter(first, next, page([aPost(4)])).community.forumPosts)).toEqual([4]);
});

test('a post that was fetched for its thread gets its place with its page', () => {
  const opened = storePostData({ postId: 1, deleted: false, data: aPost(1) });
  const { forumPosts } = stateAfter(
    page([aPost(3)]),
    opened,
    page([aPost(2), aPost(1)], true),
  ).community;
  // Post 1 was stored before its page came, yet it ends after 2 and no longer counts as one
  // without a page. `!!` treats a missing `noPage` like false.
  expect(forumPosts.map(({ id, noPage }) => [id, !!noPage])).toEqual([
    [3, false],
    [2, false],
    [1, false],
  ]);
});

test('a pinned post finds its place by its date, and likes count in both lists', () => {
  // Post 3 is pinned without being in `forumPosts`, post 2 while it is listed. The favourites put
  // the newer one first.
  const pinned = [page([aPost(2)]), forumPostPinned(aPost(3)), forumPostPinned(aPost(2))];
  const { community } = stateAfter(...pinned, forumPostLiked(2));
  expect(ids(community.favouriteForumPosts)).toEqual([3, 2]);
  const liked = { num_likes: 2, liked_by_user: true };
  expect(community.forumPosts).toMatchObject([{ ...liked, pinned_by_user: true }]);
  expect(community.favouriteForumPosts[1]).toMatchObject(liked);

  const unpinned = stateAfter(...pinned, forumPostUnpinned(2)).community;
  expect(unpinned.forumPosts[0]?.pinned_by_user).toBe(false);
  expect(ids(unpinned.favouriteForumPosts)).toEqual([3]);
  expect(stateAfter(...pinned, forumPostDeleted(2)).community.forumPosts).toEqual([]);
});

test.each([
  ['a comment with its replies', { isReply: false, totalReplies: 2 }, 3, []],
  ['a reply', { isReply: true, totalReplies: 0 }, 5, [9]],
])('deleting %s', (_what, deleted, num_comments, left) => {
  const comment = postForumComment({ postId: 1, data: { id: 9 } as ForumComment });
  // The page goes in before the comment, as a first page replaces the list and would bring the
  // count back to 5. Posting and deleting together take 5 to 3 when two replies go too, and leave
  // 5 for a reply, which does not touch the top-level list.
  const deletion = clearDeletedComment({ postId: 1, commentId: 9, ...deleted });
  const { community, comments } = stateAfter(
    resetThreadDetail(1),
    page([aPost(1)]),
    comment,
    deletion,
  );
  expect(community.forumPosts[0]?.num_comments).toBe(num_comments);
  expect(ids(comments.forumPostComments)).toEqual(left);
});

test('a post that is gone is marked, also when it was never listed', () => {
  const gone = storePostData({ postId: 8, deleted: true, data: { id: 8 } });
  expect(stateAfter(gone).community.forumPosts).toEqual([{ id: 8, deleted: true, noPage: true }]);
  // A listed post is marked where it stands: the array must still have exactly one entry.
  expect(stateAfter(page([aPost(8)]), gone).community.forumPosts).toMatchObject([
    { deleted: true },
  ]);
});
