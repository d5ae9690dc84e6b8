import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { readLinkTo } from '@/app/navigation/routes/readLinkTo';
import { onAppUrl } from '@/platform/appUrls';
import { launchNotification } from '@/platform/launchNotification';
import { type LinkClick, onLinkClick } from '@/platform/linkClicks';
import { pushMessages } from '@/platform/pushMessages';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { api } from '@/services/api/clients';
import { NavigationService } from '@/shell/navigation/NavigationService';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setActiveTab } from '@/store/general';
import { store } from '@/store/store';
import { linkGate } from './linkGate';
import { setLinkRules } from './linkTarget';
import { useDeepLinks } from './useDeepLinks';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

jest.mock('@/platform/openExternal');
jest.mock('@/platform/appUrls');
jest.mock('@/platform/linkClicks');
jest.mock('@/platform/launchNotification');
jest.mock('@/platform/pushMessages');

const navigate = jest.fn();
let openUrl: ((url: string) => void) | undefined;
let clickLink: ((click: LinkClick) => void) | undefined;
let openNotification: ((data: Record<string, unknown>) => void) | undefined;

beforeEach(() => {
  navigate.mockReset();
  jest.mocked(launchNotification.take).mockResolvedValue(null);
  jest.mocked(onAppUrl).mockImplementation((listener) => {
    openUrl = listener;
    return () => {
      openUrl = undefined;
    };
  });
  jest.mocked(onLinkClick).mockImplementation((listener) => {
    clickLink = listener;
    return () => {
      clickLink = undefined;
    };
  });
  jest.mocked(pushMessages.onOpened).mockImplementation((listener) => {
    openNotification = listener;
    return () => {
      openNotification = undefined;
    };
  });
  setLinkRules(readLinkTo);
});

function Home() {
  const { startDeeplinkHandler } = useDeepLinks({ navigate } as unknown as Navigation);
  useEffect(() => {
    startDeeplinkHandler();
  }, [startDeeplinkHandler]);
  return null;
}

/** Gives the function that takes the screen away again. */
async function showHome() {
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Home />));
  return () => act(() => root.unmount());
}

const settle = () => new Promise((resolve) => setTimeout(resolve));
const tagged = (tags: unknown, params = {}): LinkClick => ({
  params: { '+clicked_branch_link': true, $custom_meta_tags: JSON.stringify(tags), ...params },
});
const toNutrition = { action: 'navigation', route: 'Nutrition', params: { index: 1 } };

test.each([
  ['Workouts/index=1', [['Workouts', { index: 1 }]]],
  ['Meal/meal=~obj/meal-id=7/meal-name=Soup', [['Nutrition'], ['Meal', { meal: { id: '7' } }]]],
  ['OnDemandOverview', []],
  ['Nowhere', []],
  ['App', []],
  ['Landing', []],
  ['WorkoutComplete', []],
  ['WorkoutOverview/workoutStarted=true', []],
  ['FullscreenWebView/url=javascript:alert(1)', []],
  ['Workouts/workout=~obj/workout-name=Abs/__proto__=1/x-__proto__=1', [['Workouts', {}]]],
  ['LogProgress', []],
  ['__proto__', []],
  ['constructor', []],
])('an address of the app with %s', async (path, screens) => {
  await showHome();
  openUrl?.(`rivazuru://DeepLink/${path}`);
  await settle();
  expect(navigate.mock.calls).toEqual(screens);
});

test.each([
  'https://DeepLink/Workouts',
  'javascript://DeepLink/Workouts',
  'rivazuru://Other/Workouts',
])('%s leads nowhere', async (url) => {
  await showHome();
  openUrl?.(url);
  await settle();
  expect(navigate).not.toHaveBeenCalled();
});

test.each<[string, LinkClick, number]>([
  ['a target', tagged(toNutrition), 1],
  ['another action', tagged({ ...toNutrition, action: 'purchase' }), 0],
  ['a route that may not be opened', tagged({ ...toNutrition, route: 'LogProgress' }), 0],
  ['no route', tagged({ action: 'navigation' }), 0],
  ['nothing', tagged(null), 0],
  ['a broken text', tagged({}, { $custom_meta_tags: '{' }), 0],
  ['an error', { ...tagged(toNutrition), error: 'timeout' }, 0],
  ['an address of another service', tagged(toNutrition, { '+non_branch_link': 'https://a.b' }), 0],
  ['no click', tagged(toNutrition, { '+clicked_branch_link': false }), 0],
])('a link of the link service with %s', async (_what, click, times) => {
  await showHome();
  clickLink?.(click);
  await settle();
  expect(navigate).toHaveBeenCalledTimes(times);
});

test('a tab finds in the store what the link wants of it, and is not opened twice', async () => {
  await showHome();
  clickLink?.(tagged({ ...toNutrition, params: { index: 1, plan: { id: 2 } } }));
  store.dispatch(setActiveTab('Community'));
  const toCommunity = tagged({ action: 'navigation', route: 'Community', params: { index: 2 } });
  const onScreen = jest.spyOn(NavigationService, 'currentRoute').mockReturnValue('Community');
  clickLink?.(toCommunity);
  await settle();

  const params = { index: 1 };
  expect(navigate.mock.calls).toEqual([['Nutrition', params]]);
  expect(store.getState().general.branchLinkData).toEqual(params);

  onScreen.mockReturnValue('Planner');
  clickLink?.(toCommunity);
  await settle();
  expect(navigate).toHaveBeenLastCalledWith('Community', {});
});

test('while a workout runs a link waits, and the last one counts', async () => {
  let isRunning = true;
  linkGate.setRule(() => isRunning);
  await showHome();
  openUrl?.('rivazuru://DeepLink/Workouts');
  openUrl?.('rivazuru://DeepLink/Community');
  linkGate.release();
  expect(navigate).not.toHaveBeenCalled();

  isRunning = false;
  linkGate.release();
  linkGate.release();
  await settle();
  expect(navigate.mock.calls).toEqual([['Community', {}]]);
});

test('the next planned workout is not opened over one that she has begun in the meantime', async () => {
  let isRunning = false;
  linkGate.setRule(() => isRunning);
  jest.spyOn(api, 'fetch').mockImplementation(async () => {
    isRunning = true;
    return [null, { data: null }] as never;
  });
  await showHome();
  openUrl?.('rivazuru://DeepLink/NextWorkoutInThePlanner');
  await settle();
  expect(navigate).not.toHaveBeenCalled();

  isRunning = false;
  linkGate.release();
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a link can ask for a review of the app', async () => {
  const heard = hearOutsideCalls('store review');
  await showHome();
  openUrl?.('rivazuru://DeepLink/InAppReview');
  await settle();
  expect(heard).toHaveLength(1);
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  [
    { forum_post_id: '42', forum_comment_id: '7', notification_type: 'LIKED_COMMENT', x: 1 },
    { id: '42', forum_comment: '7', notification_type: 'LIKED_COMMENT' },
  ],
  [{ forum_post_id: '../users' }, null],
  [{}, null],
])('the notification %j starts the app', async (data, item) => {
  clickLink = undefined;
  jest.mocked(launchNotification.take).mockResolvedValue(data);
  await showHome();
  expect(navigate.mock.calls).toEqual(
    item ? [['CommunityThreadDetail', { item, routeOrigin: 'notification', deepLink: true }]] : [],
  );
  expect(clickLink).toBeUndefined();
});

test.each([
  ['starts the app', true],
  ['comes back to the running app', false],
])('a notification by which she %s leads to its post, after the workout', async (_what, starts) => {
  let isRunning = true;
  linkGate.setRule(() => isRunning);
  const data = { forum_post_id: '42' };
  if (starts) jest.mocked(launchNotification.take).mockResolvedValue(data);
  await showHome();
  if (!starts) openNotification?.(data);
  expect(navigate).not.toHaveBeenCalled();

  isRunning = false;
  linkGate.release();
  expect(navigate.mock.calls).toMatchObject([['CommunityThreadDetail', { item: { id: '42' } }]]);
});

test('links are followed until the screen goes', async () => {
  const leave = await showHome();
  expect([openUrl, clickLink, openNotification]).not.toContain(undefined);
  leave();
  expect([openUrl, clickLink, openNotification]).toEqual([undefined, undefined, undefined]);
});

test('when the home screen goes during a workout, its link is forgotten, but not that her session has ended', async () => {
  let isRunning = true;
  linkGate.setRule(() => isRunning);
  const leave = await showHome();
  const leadOut = jest.fn();
  linkGate.passSessionEnd(leadOut);
  openUrl?.('rivazuru://DeepLink/Community');
  leave();

  isRunning = false;
  linkGate.release();
  linkGate.release();
  expect(leadOut).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});
