/*
 * Shows the thread page in a DOM, with the real store and a `fetch` that stays open until the test
 * answers it. That lets a test act while a request is under way, which is where these cases lie.
 * The store is one for all tests, while the list of requests starts empty each time.
 */
import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { resetThreadDetail } from '../state/comments';
import { storeForumPosts } from '../state/community';
import type { ForumPost } from '../state/ForumPost';
import { CommunityThreadDetail } from './CommunityThreadDetail';

const created_at = '2025-03-01T08:00:00Z';
const aPost = (id: number) =>
  ({ id, title: `Post ${id}`, attachments: [] as unknown, created_at }) as ForumPost;
/**
 * Stands for a new search: a first page replaces the list, so `findPosts(2)` takes post 1 out of
 * it.
 */
const findPosts = (...ids: number[]) =>
  act(async () =>
    store.dispatch(
      storeForumPosts({ data: { results: ids.map(aPost), next: null }, pagination: false }),
    ),
  );

/** The requests so far; each waits for `answer`. */
let asked: { address: string; method?: string; answer: (body: object) => Promise<void> }[];
beforeEach(() => {
  asked = [];
});
globalThis.fetch = (address, options) =>
  new Promise((resolve) => {
    // Resolving inside `act` lets the updates that follow reach the page before the next
    // expectation.
    const answer = (body: object) =>
      act(async () =>
        resolve({
          status: 200,
          ok: true,
          text: async () => JSON.stringify(body),
          headers: new Headers(),
        } as Response),
      );
    asked.push({ address: String(address), method: options?.method, answer });
  });
/**
 * Matches the end of the address, so `/forum/1/` doesn't also count `/forum/1/comments/`, whatever
 * the host.
 */
const requestsFor = (path: string, method = 'GET') =>
  asked.filter((one) => one.address.endsWith(path) && one.method === method);

test('a search that takes the open post out of the list leaves it on the page, which asks for it once', async () => {
  await findPosts(1);
  // The id is a text here, as in a push message, and must still find post 1. No request is
  // answered in this test, so the title can only come from the list.
  const { page, leave } = await showScreen(CommunityThreadDetail, { item: { id: '1' } });
  await findPosts(2);
  await findPosts(3);
  expect(page.textContent).toContain('Post 1');
  expect(requestsFor('/forum/1/')).toHaveLength(1);
  leave();
});

test('a post without pictures, and a comment without a date, show all the same', async () => {
  const { page, leave } = await showScreen(CommunityThreadDetail, { item: { id: 4 } });
  await requestsFor('/forum/4/')[0]?.answer({ id: 4, title: 'Post 4', attachments: null });
  const comment = { id: 40, text: 'Comment 40', created_at: null };
  await requestsFor('/forum/4/comments/')[0]?.answer({ results: [comment] });
  // The order counts: the post, then its comment. A null date turned into a `Date` would be the
  // start of 1970.
  expect(page.textContent).toMatch(/Post 4.*Comment 40/);
  expect(page.textContent).not.toContain('1970');
  leave();
});

test('what she begins to write while a comment is on its way stays, and comes back with its thread', async () => {
  await findPosts(1);
  const { page, leave } = await showScreen(CommunityThreadDetail, { item: { id: 1 } });
  const field = page.querySelector('textarea') as HTMLTextAreaElement;
  const type = (text: string) =>
    act(async () => {
      // React puts its own `value` setter on the element to track changes. Calling the prototype's
      // setter goes around it, so React takes the input event for a real change.
      Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')?.set?.call(
        field,
        text,
      );
      field.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const send = () =>
    act(async () => (page.querySelector('[aria-label="Send"]') as HTMLElement).click());

  await type('First');
  await send();
  await type('Second');
  await requestsFor('/forum/1/comments/', 'POST')[0]?.answer({ id: 10, text: 'First' });
  // The answer to the first comment must not clear the field, as it no longer holds what was sent.
  expect(field.value).toBe('Second');
  // Resetting for thread 2 while this page is still shown must not lose the text of thread 1.
  await act(async () => store.dispatch(resetThreadDetail(2)));
  expect(field.value).toBe('Second');

  await send();
  // Index 1, because answered requests stay in `asked`. This time the text is still the one sent,
  // so the field empties.
  await requestsFor('/forum/1/comments/', 'POST')[1]?.answer({ id: 11, text: 'Second' });
  expect(field.value).toBe('');
  leave();
});
