/*
 * Runs `TabPager` in a DOM with fake timers, because the pager learns only from a timer that a
 * scroll has ended. `openPager` starts at the first page and hands back the means to change the
 * index and to send scroll events. Each test thereby decides in which order scroll, new index and
 * timeout come.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated, Text } from 'react-native';
import { TabPager } from './TabPager';

// React looks for this flag and warns about `act` without it.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();
// The pager takes this as its first width, so the second page begins at 390.
jest.mock('@/platform/window', () => ({ startWindow: { width: 390 } }));

const routes = [
  { key: 'workouts', title: 'Workouts' },
  { key: 'programs', title: 'Programs' },
];
const onIndexChange = jest.fn();

function openPager() {
  const page = document.createElement('div');
  document.body.replaceChildren(page);
  const root = createRoot(page);
  const show = (index: number) =>
    act(() =>
      root.render(
        <TabPager
          navigationState={{ index, routes }}
          renderScene={({ title }) => <Text>{title}</Text>}
          onIndexChange={onIndexChange}
          position={new Animated.Value(0)}
        />,
      ),
    );
  show(0);
  const pager = page.firstElementChild as Element;
  const scroll = () => act(() => void pager.dispatchEvent(new Event('scroll')));
  return { pager, show, scroll };
}

test('only the page on show can be reached, and while the pages move each of them', () => {
  const { scroll } = openPager();
  const covered = () => [...document.querySelectorAll('[inert]')].map((page) => page.textContent);
  expect(covered()).toEqual(['Programs']);
  scroll();
  expect(covered()).toEqual([]);
  // The pages count as moving until the rest timer has run out; then the neighbour is covered
  // again.
  act(() => jest.runAllTimers());
  expect(covered()).toEqual(['Programs']);
});

test('a page that a link has opened while the pager came to rest is not taken for her choice', () => {
  const { pager, show, scroll } = openPager();
  scroll();
  // The end of the scroll is told after 100 ms, and the pager waits as long again.
  act(() => jest.advanceTimersByTime(150));
  // The index changes while the rest timer is still running. The newest callback compares page 1
  // with index 1 and stays quiet; an older one would still hold index 0 and report a choice.
  show(1);
  pager.scrollLeft = 390;
  act(() => jest.runAllTimers());
  expect(onIndexChange).not.toHaveBeenCalled();
});
