import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated, Text } from 'react-native';
import { TabPager } from './TabPager';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

test('only the page on show can be reached, and while the pages move each of them', () => {
  const routes = [
    { key: 'workouts', title: 'Workouts' },
    { key: 'programs', title: 'Programs' },
  ];
  act(() =>
    createRoot(document.body).render(
      <TabPager
        navigationState={{ index: 0, routes }}
        renderScene={({ title }) => <Text>{title}</Text>}
        onIndexChange={() => {}}
        position={new Animated.Value(0)}
      />,
    ),
  );
  const covered = () => [...document.querySelectorAll('[inert]')].map((page) => page.textContent);
  expect(covered()).toEqual(['Programs']);
  const pager = document.body.firstElementChild as Element;
  act(() => void pager.dispatchEvent(new Event('scroll')));
  expect(covered()).toEqual([]);
  act(() => jest.runAllTimers());
  expect(covered()).toEqual(['Programs']);
});
