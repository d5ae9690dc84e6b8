import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { storeForumPosts } from '../state/community';
import type { ForumPost } from '../state/ForumPost';
import { CommunityThreadDetail } from './CommunityThreadDetail';

const created_at = '2025-03-01T08:00:00Z';
const aPost = (id: number) =>
  ({ id, title: `Post ${id}`, attachments: [] as unknown, created_at }) as ForumPost;
const findPosts = (...ids: number[]) =>
  act(async () =>
    store.dispatch(
      storeForumPosts({ data: { results: ids.map(aPost), next: null }, pagination: false }),
    ),
  );

const asked: string[] = [];
globalThis.fetch = (address) => {
  asked.push(String(address));
  return new Promise(() => {});
};

test('a search that takes the open post out of the list leaves it on the page, which asks for it once', async () => {
  await findPosts(1);
  const { page, leave } = await showScreen(CommunityThreadDetail, { item: { id: '1' } });
  await findPosts(2);
  await findPosts(3);
  expect(page.textContent).toContain('Post 1');
  expect(asked.filter((address) => address.endsWith('/forum/1/'))).toHaveLength(1);
  leave();
});
