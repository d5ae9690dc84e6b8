/*
 * Drives usePagedList and useDebouncedSearch through small host components rendered into a
 * detached element. After a render the host copies its hook's result into a module variable, which
 * the tests read and call within act. Page requests queue in `waiting` until a test answers the
 * oldest, so a test decides when a page arrives or fails.
 */
import { act, type ComponentType, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { useDebouncedSearch } from './useDebouncedSearch';
import { type ListPage, usePagedList } from './usePagedList';

// React warns about act in an environment that does not declare its support for it.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** Shows a component that hands over what its hook gives. */
async function show<Props extends object>(Host: ComponentType<Props>, props: Props) {
  const root = createRoot(document.createElement('div'));
  // Rendering again into the same root keeps the hook's state, so `change` tests new props and not
  // a new mount. The async act also lets settled promises take effect.
  const change = (changed: Props) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <Host {...changed} />
        </Provider>,
      ),
    );
  await change(props);
  return { change, leave: () => act(() => root.unmount()) };
}

type Answer = (page: ListPage<string> | null) => void;
const waiting: [asked: string, answer: Answer][] = [];
const fetchWorkouts = (trainer: number, next?: string) =>
  new Promise<readonly [Error, null] | readonly [null, { data: ListPage<string> }]>((resolve) => {
    // Null stands for a request that failed: the pair then holds an error and no data.
    const answer: Answer = (data) => resolve(data ? [null, { data }] : [new Error('500'), null]);
    waiting.push([`${trainer} ${next ?? 'first'}`, answer]);
  });

const useWorkouts = (trainer: number) => usePagedList(fetchWorkouts, trainer);
let list = {} as ReturnType<typeof useWorkouts>;
function Workouts({ trainer }: { trainer: number }) {
  const workouts = useWorkouts(trainer);
  // No dependency list, so this runs after each commit. Read `list` anew after an act, as an
  // object kept from before holds old closures.
  useEffect(() => {
    list = workouts;
  });
  return null;
}

const onSearch = jest.fn();
let field = {} as ReturnType<typeof useDebouncedSearch<[text: string]>>;
function Field() {
  const search = useDebouncedSearch<[text: string]>(onSearch, 500);
  useEffect(() => {
    field = search;
  });
  return null;
}

describe('a list that comes page by page', () => {
  const asked = () => waiting.map(([what]) => what);
  // Takes the oldest request off the queue and settles it; with an empty queue it does nothing.
  const answer = (page: ListPage<string> | null) => act(async () => waiting.shift()?.[1](page));
  // Empties the array in place, since fetchWorkouts pushes to this same one.
  beforeEach(() => waiting.splice(0));

  test('one page is on its way, an empty one is passed, and the last one ends it', async () => {
    await show(Workouts, { trainer: 7 });
    const reachEnd = () => act(async () => list.listProps.onEndReached());
    expect(list).toMatchObject({ items: undefined, isLoading: true });

    await answer({ results: ['Squat'], next: 'b', count: 3 });
    await reachEnd();
    // The item count is still 1, so this end was already told and no second request goes out.
    await reachEnd();
    expect(asked()).toEqual(['7 b']);
    expect(list).toMatchObject({ items: ['Squat'], count: 3, isLoading: true });

    // No end is reached here: the hook itself asks for 'c' once it sees a page without items.
    await answer({ results: [], next: 'c' });
    expect(asked()).toEqual(['7 c']);
    await answer({ results: ['Lunge', 'Plank'], next: null });
    await reachEnd();
    expect(asked()).toEqual([]);
    expect(list.items).toEqual(['Squat', 'Lunge', 'Plank']);
  });

  test('a page that fails waits for her to scroll on', async () => {
    await show(Workouts, { trainer: 7 });
    const scrollTo = (y: number, height = 2000) =>
      list.listProps.onScroll({
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height },
          layoutMeasurement: { height: 800 },
        },
      } as never);
    const reachEnd = () => act(async () => list.listProps.onEndReached());
    await answer({ results: ['Squat'], next: 'b' });
    // Only records the offset and the content height. The height was 0 before, so this does not
    // yet count as scrolling on.
    scrollTo(100);
    await reachEnd();
    await answer(null);
    expect(list).toMatchObject({ items: ['Squat'], failure: new Error('500') });

    // The loading spinner under the list has gone, which shortens it.
    scrollTo(60);
    // Going from 100 to 60 is a move back, so the same end stays told and the failed page is not
    // asked for.
    await reachEnd();
    expect(asked()).toEqual([]);
    // From 60 to 90 at an unchanged height is scrolling on, which makes the end count again. With
    // 1110 still left below, the request waits for reachEnd.
    scrollTo(90);
    await reachEnd();
    expect(asked()).toEqual(['7 b']);
    await answer(null);

    // A list that hardly fills the screen never leaves its end, and does not tell of it again.
    await act(async () => scrollTo(10, 830));
    // 830 - 800 - 30 leaves 0, within the threshold of 80, so the scroll itself asks again without
    // onEndReached.
    await act(async () => scrollTo(30, 830));
    expect(asked()).toEqual(['7 b']);
  });

  test('the list of another trainer begins anew, whatever still comes for the former one', async () => {
    const { change } = await show(Workouts, { trainer: 7 });
    await answer({ results: ['Squat'], next: 'b' });
    await act(async () => list.loadMore());
    await change({ trainer: 8 });
    expect(list.items).toBeUndefined();
    // Settles '7 b', which was queued before '8 first'. Its answer must not show up in the list of
    // trainer 8.
    await answer({ results: ['Lunge'] });
    expect(asked()).toEqual(['8 first']);
    expect(list.items).toBeUndefined();
    await answer({ results: ['Row'] });
    expect(list.items).toEqual(['Row']);
  });
});

test('a search waits until she pauses; clearing or leaving takes it back', async () => {
  jest.useFakeTimers();
  const { leave } = await show(Field, {});
  const type = (text: string) => act(async () => field.search(text));
  const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

  await type('a');
  await wait(400);
  await type('ab');
  await wait(400);
  // 800 ms have passed since 'a' but only 400 since 'ab', whose arrival started the delay of 500
  // afresh.
  expect(onSearch).not.toHaveBeenCalled();
  await wait(100);
  expect(onSearch.mock.calls).toEqual([['ab']]);

  await type('abc');
  await act(async () => field.cancel());
  await wait(1000);
  await type('abcd');
  await leave();
  await wait(1000);
  // Still the one call for 'ab': 'abc' was cancelled and 'abcd' was dropped on unmount.
  expect(onSearch).toHaveBeenCalledTimes(1);
});
