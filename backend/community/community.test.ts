/*
 * Runs the forum through the whole app, from request to JSON, without opening a port. Each test
 * starts from a new app, since they write comments and block members and would otherwise disturb
 * one another. ask sends as the first member unless told otherwise, and asSecond as another one,
 * which is how ownership and blocking are tried out. The expected numbers rest on the first posts
 * and comments, so edits to that data can break these tests.
 */
import { createApp } from '../app';

let app: ReturnType<typeof createApp>;
beforeEach(() => {
  app = createApp();
});

const ask = async (path: string, method = 'GET', body?: object, member = 'web-member') => {
  const isForm = body instanceof FormData;
  // A form must go without a content type of ours, because the request adds one with the boundary
  // that separates its parts.
  const headers = {
    Authorization: `Token ${member}`,
    ...(!isForm && { 'Content-Type': 'application/json' }),
  };
  const sent = isForm ? body : body && JSON.stringify(body);
  // Links to a further page come back as full addresses and are used as they are.
  const address = path.startsWith('http') ? path : `/api${path}`;
  const answer = await app.request(address, { method, headers, body: sent });
  const text = await answer.text();
  // An empty body, as after a deletion with 204, stays an empty string; JSON.parse would throw on
  // it.
  return { status: answer.status, body: text && JSON.parse(text) };
};
const asSecond = (path: string, method?: string, body?: object) =>
  ask(path, method, body, 'web-second');

const comment = (path: string, text: string) => {
  const form = new FormData();
  form.append('text', text);
  return ask(path, 'POST', form);
};

/**
 * Hides the built-in Record within this module. A post names its writer in author, a comment in
 * user.
 */
type Record = { id: number; author: { username: string }; user: { username: string } };
const ids = ({ results }: { results: Record[] }) => results.map(({ id }) => id);

test('what notifications name is there, but for the post that is gone', async () => {
  const { results } = (await ask('/notifications/')).body;
  for (const { forum_post, forum_comment } of results) {
    expect((await ask(`/forum/${forum_post}/`)).status).toBe(200);
    if (!forum_comment) continue;
    const named = `/forum/${forum_post}/comments/?notification_comment_id=${forum_comment}`;
    const [first] = (await ask(named)).body.results;
    const replies = await ask(`/forum/${forum_post}/comments/?parent=${first.id}`);
    // A named reply is not listed itself: its parent comes first, and it has to be among the
    // replies to that.
    expect([first.id, ...ids(replies.body)]).toContain(forum_comment);
  }
  expect((await ask('/forum/16/')).status).toBe(404);
});

test('replies are read downwards, and a further page belongs above', async () => {
  const [first] = (await ask('/forum/10/comments/')).body.results;
  const replied = await comment(`/forum/10/comments/${first.id}/reply/`, 'Me too');
  const newest = (await ask(`/forum/10/comments/?parent=${first.id}&page_size=3`)).body;
  const before = (await ask(newest.next)).body;
  const shown = [...ids(before), ...ids(newest)];
  // The first thread under post 10 has five replies and gets a sixth here, so two pages of three
  // show it whole.
  expect(shown).toHaveLength(6);
  expect(shown.at(-1)).toBe(replied.body.id);
  // Ids grow with age turned round, so ascending means oldest first. The copy is needed because
  // sort works in place, and the comparison because numbers would be sorted as text.
  expect(shown).toEqual([...shown].sort((a, b) => a - b));
});

test('markup is kept as text, and a mention as an element', async () => {
  const text = 'Hi <TagUser>mei.lin</TagUser>, 5 < 6\n\n<img src=x>';
  const { body } = await comment('/forum/10/comments/', text);
  expect(body.text).toBe('<p>Hi <TagUser>mei.lin</TagUser>, 5 &lt; 6</p><p>&lt;img src=x&gt;</p>');
});

test("nobody changes what is another's", async () => {
  const wish = { title: 'Mine', content: 'Mine', tag: 1 };
  for (const [method, path, body] of [
    ['PATCH', '/forum/12/', wish],
    ['DELETE', '/forum/12/'],
    ['DELETE', '/forum/13/comments/130/'],
  ] as const) {
    // Post 12, post 13's comment 130 and the wish are all valid, so the refusal is about who asks.
    expect((await asSecond(path, method, body)).status).toBe(403);
  }
  // The same wish from the owner goes through.
  expect((await ask('/forum/12/', 'PATCH', wish)).body).toMatchObject({ content: '<p>Mine</p>' });
});

test('of a blocked member nothing is left, for her who has blocked', async () => {
  const authors = async (member: string) => {
    const posts = (await ask('/forum/?q=squat', 'GET', undefined, member)).body.results;
    const comments = (await ask('/forum/12/comments/', 'GET', undefined, member)).body.results;
    return [
      ...posts.map((post: Record) => post.author),
      ...comments.map((one: Record) => one.user),
    ];
  };
  const greta = expect.objectContaining({ username: 'greta61' });
  // Without this check the absence after blocking would prove nothing.
  expect(await authors('web-member')).toContainEqual(greta);
  await ask('/forum/block', 'POST', { user_id: 304 });
  expect(await authors('web-member')).not.toContainEqual(greta);
  // The block holds for her who set it, not for others.
  expect(await authors('web-second')).toContainEqual(greta);
});
