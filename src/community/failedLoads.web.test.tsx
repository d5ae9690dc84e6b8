/*
 * Shows each screen while every request fails, then switches the connection off and on in the
 * store and checks that the missing data is asked for again. The requests are recorded by path,
 * and nothing is ever answered.
 */
import { act, type ComponentType } from 'react';
import { onAppConnectivityChange } from '@/store/general';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { CommunityScreen } from './forum/CommunityScreen';
import { NotificationCentre } from './notifications/NotificationCentre';
import { storeForumPosts } from './state/community';
import type { ForumPost } from './state/ForumPost';
import { CommunityThreadDetail } from './thread/CommunityThreadDetail';

const asked: string[] = [];
globalThis.fetch = async (address) => {
  asked.push(new URL(String(address)).pathname.replace('/api', ''));
  throw new Error('No connection');
};

test.each<[string, ComponentType<never>, object | undefined, string[]]>([
  ['the forum', CommunityScreen, undefined, ['/forum/', '/forum/tags/']],
  ['the notifications', NotificationCentre, undefined, ['/notifications/']],
  ['a thread', CommunityThreadDetail, { item: { id: 1 } }, ['/forum/1/comments/']],
])(
  '%s: what did not come is asked for again once the connection is back',
  async (_what, Screen, params, missing) => {
    // A thread looks up its post in the store, so only that case, the one with params, puts post 1
    // there first.
    const results = [{ id: 1, title: 'Post', attachments: [] as unknown } as ForumPost];
    if (params)
      store.dispatch(storeForumPosts({ data: { results, next: null }, pagination: false }));
    const { leave } = await showScreen(Screen as never, params as never);
    expect(asked).toEqual(expect.arrayContaining(missing));

    await act(async () => store.dispatch(onAppConnectivityChange(false)));
    // Emptied after going offline, so that only what the returning connection sets off is counted.
    asked.length = 0;
    await act(async () => store.dispatch(onAppConnectivityChange(true)));
    // Other requests are ignored, but repeated ones are not: asking twice for the same path fails
    // the test. The paths are sorted, so those in the table must be in sorted order too.
    expect(asked.filter((path) => missing.includes(path)).sort()).toEqual(missing);
    leave();
  },
);
