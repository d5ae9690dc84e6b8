/*
 * Counts which rows of the post list are drawn again after a change. The mocked row notes its
 * item's id and then draws as the real one does, so the test empties that record before each step
 * and compares it afterwards.
 */
import { act } from 'react';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { forumPostLiked, storeForumPosts } from '../state/community';
import type { ForumPost } from '../state/ForumPost';
import { CommunityScreen } from './CommunityScreen';

const mockDrawn: number[] = [];
jest.mock('../rows/ListItemThread', () => {
  const { ListItemThread: Row } = jest.requireActual('../rows/ListItemThread');
  // A memo component is an object with the inner function under `type`. Only that function is
  // replaced, so React still skips a row whose props have not changed, and a skipped row leaves no
  // id.
  const type = (props: { item: { id: number } }) => {
    mockDrawn.push(props.item.id);
    return Row.type(props);
  };
  return { ListItemThread: { ...Row, type } };
});

// Nothing is answered here.
globalThis.fetch = () => new Promise(() => {});

const typeInto = (field: HTMLInputElement, text: string) => {
  // React puts its own `value` setter on the element. Going through the prototype's setter passes
  // it by, so React sees a changed value on the event and calls the change handler.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
};

test('of 300 posts a like draws one again, and a letter in the search field none', async () => {
  store.dispatch(storeProfileData({ id: 1, username: 'maya.lifts' } as never));
  const { page, leave } = await showScreen(CommunityScreen, undefined);
  const results = Array.from({ length: 300 }, (_, id) => {
    const created_at = '2025-03-01T08:00:00Z';
    return { id: id + 1, title: `Post ${id + 1}`, num_likes: 0, created_at } as ForumPost;
  });
  await act(async () =>
    store.dispatch(storeForumPosts({ data: { results, next: null }, pagination: false })),
  );
  expect(page.textContent).toContain('Post 10');

  // Filling the list has drawn rows already. Setting the length empties the same array that the
  // mock writes to.
  mockDrawn.length = 0;
  await act(async () => store.dispatch(forumPostLiked(3)));
  expect(mockDrawn).toEqual([3]);

  mockDrawn.length = 0;
  const field = page.querySelector('input[placeholder="Search Forum"]') as HTMLInputElement;
  await act(async () => typeInto(field, 's'));
  expect(field.value).toBe('s');
  expect(mockDrawn).toEqual([]);
  leave();
});
