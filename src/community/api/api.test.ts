/*
 * Runs the community's thunks against a local back end and the real store, then checks the
 * requests that went out and the state that they left. Each test arranges its own trouble through
 * `backend.answer` and `backend.loseAnswer`: late, lost, failed or odd answers. The back end is
 * reset before each test, but the store is shared, so tests load the lists they need and compare
 * with what was there before.
 */
import { Analytics } from '@/services/analytics/Analytics';
import { saveAuthToken } from '@/services/api/tokens';
import { getUserProfile } from '@/services/profile/profile';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { savePost } from '../editor/savePost';
import { resetThreadDetail } from '../state/comments';
import { communityPropChanged, refreshingForumPosts } from '../state/community';
import { commentOnForumPost, getForumPostComments, likeComment } from './comments';
import {
  createForumPost,
  deletePostOnRemote,
  getForumPosts,
  getPinnedForumPosts,
  likePost,
  unpinForumPost,
} from './forum';
import { getNotifications, markNotifAsRead } from './notifications';

const { dispatch, getState } = store;

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(async () => {
  await backend.reset();
  await saveAuthToken('web-member');
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

/**
 * Leaves out the bodies, so that whole requests can be compared as short lists.
 */
const asked = async () =>
  (await backend.requests()).map(({ method, path, query }) => [method, path, query]);
/**
 * A function, because each dispatch may replace the state: a list that was read earlier would stay
 * as it was.
 */
const titles = () => getState().community.forumPosts.map(({ title }) => title);

test('what she has asked for last is what she sees, however late the first answer comes', async () => {
  // Only the first request is held back, by 300 ms, and it brings an empty list. The second gets
  // the back end's own answer and overtakes it. Had the late one been stored, no titles would be
  // left.
  await backend.answer({ path: '/forum/' }, { delayMs: 300, body: { results: [] }, times: 1 });
  const older = dispatch(getForumPosts({ text: 'sofa' }));
  await dispatch(getForumPosts({ text: 'jam jar' }));
  await older;
  expect(titles()).toEqual(['Opened the jam jar by myself']);
});

// Each row gives a name, the path to hold back, how to load the list, how to change it, and how to
// tell that the change is in the state.
test.each([
  [
    'a comment that she writes',
    '/forum/12/comments/',
    () => dispatch(getForumPostComments(12)),
    () => dispatch(commentOnForumPost(12, { text: 'Wow' })),
    () => getState().comments.forumPostComments.some(({ text }) => text === '<p>Wow</p>'),
  ],
  [
    'a post that she writes',
    '/forum/',
    () => dispatch(getForumPosts()),
    () => dispatch(savePost({ title: 'Sunday', content: 'Rest' }, 4)),
    () => titles().includes('Sunday'),
  ],
  [
    'a favourite that she gives up',
    '/forum/',
    () => dispatch(getPinnedForumPosts()),
    () => dispatch(unpinForumPost(10)),
    () => getState().community.favouriteForumPosts.every(({ id }) => id !== 10),
  ],
  [
    'a notification that she reads',
    '/notifications/',
    () => dispatch(getNotifications()),
    () => dispatch(markNotifAsRead(898)),
    () => getState().notifications.results.find(({ id }) => id === 898)?.read,
  ],
])('the late answer to an older request leaves %s', async (_what, path, load, change, isKept) => {
  // Comments are kept only for the thread that is open, so the first row needs this. The other
  // rows don't depend on it.
  dispatch(resetThreadDetail(12));
  const [, response] = await load();
  // Shows that the change isn't there beforehand; otherwise the later checks would prove nothing.
  expect(isKept()).toBe(false);
  // The answer from before the change is played back 500 ms late, as a server would give it that
  // had read its list too early. Only GET is held back, because a comment or a post is written to
  // the same path as its list.
  await backend.answer({ path, method: 'GET' }, { delayMs: 500, body: response?.data });
  const late = load();
  await change();
  expect(isKept()).toBe(true);
  // Only now has the outdated list arrived, so the check that follows is the one that counts.
  await late;
  expect(isKept()).toBe(true);
});

test('after a post of hers has gone, none is missing between two pages', async () => {
  const [, first] = await dispatch(getForumPosts());
  /** Its address, under the one that the app knows the back end by. */
  const nextPage = () => {
    // The back end names its own address in `next`, which the app wouldn't recognise. The state
    // gets the changed address too, because `fetchPosts` reads `nextForumPage` from there.
    const next = getState().community.nextForumPage?.replace(backend.url, 'http://localhost:4000');
    if (next) dispatch(communityPropChanged('nextForumPage', next));
    return next;
  };
  // The next page is on its way, and will come back empty, while post 12 is deleted. Its answer is
  // older than the deletion.
  await backend.answer({ path: '/forum/', method: 'GET' }, { delayMs: 300, body: { results: [] } });
  const late = dispatch(getForumPosts({ next: nextPage() }));
  await dispatch(deletePostOnRemote(12));
  await late;
  // Each deletion moves the later posts up by one on the server: the post that began page 2 now
  // ends page 1. Simply going on with page 2 would skip it.
  await dispatch(deletePostOnRemote(15));
  for (let next = nextPage(); next; next = nextPage()) await dispatch(getForumPosts({ next }));
  // `count` is the total before the two deletions. A skipped post would make the list shorter, and
  // one stored twice would make it longer.
  expect(titles()).toHaveLength((first?.data.count ?? 0) - 2);
});

describe('although the answer was lost', () => {
  // Undefined once the post has left the list, which is what the row about deleting looks for.
  const post = () => getState().community.forumPosts.find(({ id }) => id === 12);
  beforeEach(async () => {
    // A lost post or comment is recognised by its author, whose id is compared with the one in the
    // profile.
    await dispatch(getUserProfile());
    await dispatch(getForumPosts());
  });

  test.each([
    ['a like counts', '/12/like/', () => dispatch(likePost(12)), () => post()?.liked_by_user],
    ['a post is deleted', '/12/', () => dispatch(deletePostOnRemote(12)), () => !post()],
    [
      'a comment is sent once',
      '/12/comments/',
      () => dispatch(commentOnForumPost(12, { text: 'Wow, @mei.lin !\n\nAgain' })),
      () => post()?.num_comments,
    ],
    [
      'a post is written once',
      '/forum/',
      () => dispatch(savePost({ title: 'Sunday', content: 'Rest & @mei.lin' }, 4)),
      () => titles().filter((title) => title === 'Sunday').length === 1,
    ],
  ])('%s', async (_what, path, change, isDone) => {
    // The request takes effect on the server; only its answer goes missing. Each change must
    // therefore end as if it had been heard.
    backend.loseAnswer(path);
    await change();
    expect(isDone()).toBeTruthy();
  });

  // On the first try both the answer to the POST and the search for the comment fail, so she gets
  // an error. On the second try the comment is found on the server, and the list of requests still
  // holds a single POST.
  test('nothing is written twice when she tries again', async () => {
    const comment = () => dispatch(commentOnForumPost(12, { text: 'Once' }));
    const find = { path: '/forum/12/comments/', method: 'GET' };
    backend.loseAnswer('/12/comments/');
    await backend.answer(find, { drop: true });
    expect((await comment())[0]).not.toBeNull();
    expect((await comment())[0]).toBeNull();
    const sent = (await asked()).filter(([method]) => method === 'POST');
    expect(sent).toHaveLength(1);
  });
});

/**
 * It answers a comment of the first level, so both ids are the same.
 */
const reply = { text: 'Done!', answers: { commentId: 121, parentCommentId: 121 } };
test.each([
  ['comment', '/forum/12/comments/', () => dispatch(commentOnForumPost(12, { text: 'Done!' }))],
  ['reply', '/forum/12/comments/121/reply/', () => dispatch(commentOnForumPost(12, reply))],
  ['post', '/forum/', () => dispatch(createForumPost('Sunday', 'Done!', 4))],
])(
  'a %s that she has written before is not taken for the same one that fails now',
  async (_what, path, write) => {
    await dispatch(getUserProfile());
    // This first one stays on the server with the same author and text. When the second write
    // fails with 500, a search by these alone would find it and report a success that never was.
    expect((await write())[0]).toBeNull();
    await backend.answer({ path, method: 'POST' }, { status: 500 });
    expect((await write())[0]).toMatchObject({ status: 500 });
  },
);

test('a next page keeps to the search, and names it once', async () => {
  // The address names `q` but no tag, so only `tag_id` may be added. A second `q` would show up in
  // the query that is compared below.
  const next = 'http://localhost:4000/api/forum/?page=2&q=squat';
  await dispatch(getForumPosts({ next, text: 'squat', tag: 1 }));
  // The `&` has to be encoded, or the search would end at `tea `. `pinned` has no value and is
  // read as an empty string.
  await dispatch(getPinnedForumPosts({ tag: 3, text: 'tea & cake' }));
  expect(await asked()).toEqual([
    ['GET', '/forum/', { page: '2', q: 'squat', tag_id: '1' }],
    ['GET', '/forum/', { pinned: '', tag_id: '3', q: 'tea & cake' }],
  ]);
});

// The columns after the name: whether she refreshes, what the server answers, and whether the list
// is then marked as failed. The last row has a body without posts, which counts as an error
// although no error status was set.
test.each([
  ['a refresh that fails leaves the list', true, { status: 500 }, false],
  ['a search that fails says so', false, { status: 500 }, true],
  ['an answer without posts is a failure', false, { body: { detail: 'Maintenance' } }, true],
])('%s', async (_what, isRefresh, answer, hasFailed) => {
  await dispatch(getForumPosts());
  // In all three cases the posts that she already had stay, even where the failure is shown.
  const before = titles();
  await backend.answer({ path: '/forum/' }, answer);
  dispatch(refreshingForumPosts(isRefresh));
  const [error] = await dispatch(getForumPosts());
  expect(error).not.toBeNull();
  expect(getState().community).toMatchObject({
    forumPostsFailed: hasFailed,
    refreshForumPosts: false,
    forumSearchInProgress: false,
  });
  expect(titles()).toEqual(before);
});

test('two quick presses on a like count once', async () => {
  await dispatch(getForumPosts());
  const post = () => getState().community.forumPosts.find(({ id }) => id === 12);
  const before = post()?.num_likes ?? 0;
  // Both presses start before either answer is there. The second finds `like post 12` under way,
  // sends nothing and gives undefined, so the count rises by one and not by two.
  const [, second] = await Promise.all([dispatch(likePost(12)), dispatch(likePost(12))]);
  expect(second).toBeUndefined();
  expect(post()).toMatchObject({ num_likes: before + 1, liked_by_user: true });
});

test('a post that is gone is marked, and nothing leads there any more', async () => {
  await dispatch(getNotifications());
  await dispatch(getNotifications('/notifications/?page=2'));
  const named = () => getState().notifications.results.map(({ forum_post }) => forum_post);
  expect(named()).toContain(16);
  // Its thread finds no comments.
  await dispatch(getForumPostComments(16));
  // The comments answer 404, which makes `getForumPostComments` ask for the post itself. That is a
  // 404 too, so an entry with hardly more than the id takes its place, and the notifications let
  // go of it.
  expect(getState().community.forumPosts).toContainEqual({ id: 16, deleted: true, noPage: true });
  expect(named()).not.toContain(16);
});

test('each member that a new post names is in an element of her own', async () => {
  const track = jest.spyOn(Analytics, 'track');
  await dispatch(createForumPost('Sunday', 'With @mei.lin and @greta61 !', 4));
  // Writing the post is the last request that went out.
  const [request] = (await backend.requests()).slice(-1);
  expect(request?.body).toEqual({
    title: 'Sunday',
    content: 'With <TagUser>mei.lin</TagUser> and <TagUser>greta61</TagUser> !',
    tag: 4,
  });
  // One event for the post, although it names two members.
  expect(track.mock.calls.map(([event]) => event)).toEqual(['User Tagged In A New Post']);
});

describe('a thread', () => {
  const comments = () => getState().comments.forumPostComments;

  test('shows nothing that comes for another post, but the post counts it', async () => {
    await dispatch(getForumPosts());
    const countOf = (postId: number) =>
      getState().community.forumPosts.find(({ id }) => id === postId)?.num_comments ?? 0;
    // Read before the thread is opened, as the comment below raises it by one.
    const before = countOf(12);

    dispatch(resetThreadDetail(12));
    const late = [
      dispatch(getForumPostComments(12)),
      dispatch(commentOnForumPost(12, { text: 'Wow' })),
    ];
    // Another thread opens while both requests for post 12 are still on their way. Neither the
    // loaded comments nor her own may then show up, but the count in the list of posts must still
    // follow.
    dispatch(resetThreadDetail(13));
    await Promise.all(late);
    expect(comments()).toEqual([]);
    expect(countOf(12)).toBe(before + 1);
  });

  test('takes a reply to where it belongs', async () => {
    dispatch(resetThreadDetail(13));
    // 131 is itself a reply, so its parent 130 comes first in the list.
    await dispatch(getForumPostComments(13, { notificationCommentId: 131 }));
    expect(comments()[0]).toMatchObject({ id: 130, num_replies: 1 });

    // She answers the reply 131, but it will stand below 130. The request therefore goes to 131,
    // and `num_replies` rises at 130.
    const answers = { commentId: 131, parentCommentId: 130 };
    const [, response] = await dispatch(
      commentOnForumPost(13, { text: 'Thanks @mei.lin', answers }),
    );
    expect(response?.data.text).toBe('<p>Thanks <TagUser>mei.lin</TagUser></p>');
    expect(comments()[0]?.num_replies).toBe(2);
    await dispatch(likeComment({ postId: 13, commentId: 130 }, false));
    expect(comments()[0]).toMatchObject({ liked_by_user: true });
    // The first request only loaded the thread.
    expect((await asked()).slice(1).map(([method, path]) => `${method} ${path}`)).toEqual([
      'POST /forum/13/comments/131/reply/',
      'POST /forum/13/comments/130/like/',
    ]);
  });
});
