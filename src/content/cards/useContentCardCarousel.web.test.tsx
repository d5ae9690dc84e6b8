/*
 * Runs the carousel hook in a real React tree with the app's store, and checks paging, late
 * answers, repeated calls, programs and the shared request for cards. `Place` copies what the hook
 * returns into `carousel`, which `shown` and `reachEnd` read. `bring` puts cards into the store,
 * and the mocked workout call decides which records come. The cases share one store, so what one
 * leaves there is still present when the next one draws.
 */
import { act, memo, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import type { ContentCard } from '@/platform/contentCard';
import { messagingService } from '@/platform/messagingService';
import { storeGuides } from '@/programs/state/guides';
import type { Guide } from '@/programs/types';
import { LOGOUT } from '@/store/actionTypes';
import { onAppConnectivityChange, saveContentCardData } from '@/store/general';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { useContentCardCarousel } from './useContentCardCarousel';

// Tells React that updates run under `act`; without it React warns about them.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/workout/api/singleWorkout');
// Time stands still until a case moves it on, as the last one does for the refresh that
// `followContentCards` puts off.
jest.useFakeTimers();

const card = (id: number, type = 'workout'): ContentCard => ({
  id: `${type}-${id}`,
  extras: { id: String(id), type, location: 'here' },
});
const workouts = (count: number) => Array.from({ length: count }, (_, place) => card(place + 1));

let carousel = {} as ReturnType<typeof useContentCardCarousel>;
/**
 * Memoised and without props, so it draws again only for changes that its hooks see. New cards
 * have to get through even then.
 */
const Place = memo(function Place() {
  const used = useContentCardCarousel('here');
  // Without a dependency list this runs after every render of `Place`, so the handlers in
  // `carousel` see the latest state.
  useEffect(() => {
    carousel = used;
  });
  return null;
});
const draw = (places = <Place />) => {
  const root = createRoot(document.createElement('div'));
  act(() => root.render(<Provider store={store}>{places}</Provider>));
  return () => act(() => root.unmount());
};
const shown = () => carousel.featuredAppContentCardData.map(({ contentCard }) => contentCard.id);
/**
 * The async `act` lets answers that are ready, and the updates they cause, come through before the
 * case goes on.
 */
const bring = (cards: ContentCard[]) => act(async () => store.dispatch(saveContentCardData(cards)));
const reachEnd = () => act(async () => carousel.onEndReached());

/** The workout of that id, or a failure for the ids of which there is none. */
const answers = (id: number | string, missing: number[]) =>
  (missing.includes(Number(id)) ? [new Error(), null] : [null, { data: { id } }]) as never;

test('a fling brings one more page, and what leads nowhere is left out', async () => {
  jest.mocked(getStandardSingleWorkout).mockImplementation(async (id) => answers(id, [2]));
  const leave = draw();
  await bring(workouts(12));
  // The first page asks for cards 1 to 5, and 2 has no record.
  expect(shown()).toEqual([1, 3, 4, 5].map((id) => `workout-${id}`));

  await reachEnd();
  // There was no fling yet, so reaching the end asks for nothing.
  expect(shown()).toHaveLength(4);
  carousel.onMomentumScrollBegin();
  await reachEnd();
  // The call before has used up the fling, so this one does nothing. Cards 6 to 10 make 4 + 5 = 9
  // items.
  await reachEnd();
  expect(shown()).toHaveLength(9);
  carousel.onMomentumScrollBegin();
  await reachEnd();
  // The third page had only 11 and 12. All 12 cards have now been asked for, so one more fling
  // brings no further call.
  carousel.onMomentumScrollBegin();
  await reachEnd();
  // A set, so that a card shown twice would make the number too small.
  expect(new Set(shown()).size).toBe(11);
  expect(getStandardSingleWorkout).toHaveBeenCalledTimes(12);
  leave();
});

test('what was asked for an earlier list does not come into the new one', async () => {
  // Keeps the answers back, so that the case can give them in an order of its own.
  const late: (() => void)[] = [];
  jest
    .mocked(getStandardSingleWorkout)
    .mockImplementation(
      (id) => new Promise((resolve) => late.push(() => resolve(answers(id, [])))),
    );
  const leave = draw();
  await bring(workouts(1));
  expect(carousel.initialFetchInProgress).toBe(true);
  await bring([card(7)]);
  await act(async () => {
    // Turned round, so card 7 is answered first and card 1 last. The late answer belongs to an
    // earlier list and is dropped; otherwise it would replace the newer items.
    for (const answer of late.reverse()) answer();
  });
  expect(shown()).toEqual(['workout-7']);

  // What is there stays while newer cards are on their way, and when there is nothing for this place any more.
  await bring([card(8)]);
  // The call for card 8 stays unanswered, so loading goes on; it is the item still held that makes
  // this false.
  expect(carousel.initialFetchInProgress).toBe(false);
  expect(shown()).toEqual(['workout-7']);
  // An empty list starts no load, so nothing replaces the items.
  await bring([]);
  expect(shown()).toEqual(['workout-7']);
  leave();
});

test('what a card points to is asked for again when the connection returns', async () => {
  jest.mocked(getStandardSingleWorkout).mockImplementation(async (id) => answers(id, [1]));
  const leave = draw();
  await bring(workouts(2));
  // One of two records came, which leaves a gap. Without a gap the returning connection would ask
  // for nothing.
  expect(shown()).toEqual(['workout-2']);
  jest.mocked(getStandardSingleWorkout).mockImplementation(async (id) => answers(id, []));
  for (const isConnected of [false, true]) {
    await act(async () => void store.dispatch(onAppConnectivityChange(isConnected)));
  }
  // Everything is asked for again from the first card, so the order is right and card 2 does not
  // appear twice.
  expect(shown()).toEqual(['workout-1', 'workout-2']);
  leave();
});

test('a program shows once the list of programs is there', async () => {
  const leave = draw();
  // Neither kind is fetched: the page needs no record, and the guide waits for its program.
  await bring([card(11, 'guide'), card(1, 'cms_html_page')]);
  expect(shown()).toEqual(['cms_html_page-1']);
  await act(async () => store.dispatch(storeGuides([{ id: 11 } as Guide])));
  // The guide takes its place in the order of the cards, not at the end.
  expect(shown()).toEqual(['guide-11', 'cms_html_page-1']);
  leave();
});

test('all places share one request, and who signs in next gets her own cards', async () => {
  // The card carries the id of whoever is signed in at the time of the call, which shows whose
  // cards arrive.
  const fetched = jest
    .spyOn(messagingService, 'getContentCards')
    .mockImplementation(async () => [card(store.getState().offlineData.profileData.id ?? 0)]);
  const cards = () => store.getState().general.contentCardData?.map(({ id }) => id);

  for (const id of [1204, 5731]) {
    await act(async () => store.dispatch({ type: LOGOUT }));
    await act(async () => messagingService.refreshContentCards());
    // Nobody is signed in, so the update from the service must not put any cards into the store.
    expect(cards()).toBeUndefined();

    await act(async () => store.dispatch(storeProfileData({ id } as never)));
    const leave = draw(
      <>
        <Place />
        <Place />
      </>,
    );
    // Both places have asked while being drawn; moving the clock lets their joined refresh run.
    await act(async () => jest.advanceTimersByTimeAsync(1));
    expect(cards()).toEqual([`workout-${id}`]);
    leave();
  }
  // Once for each member: the second place adds no call, and neither does the refresh while signed
  // out.
  expect(fetched).toHaveBeenCalledTimes(2);
});
