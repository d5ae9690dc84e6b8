import type { State } from '@/shell/navigation/findRoute';
import { hasTurned } from './hasTurned';

const stack = (...keys: string[]): State => ({
  type: 'stack',
  routes: keys.map((key) => ({ key, name: key })),
});
const app = (index: number, ...tabs: State[]): State => ({
  type: 'stack',
  routes: [
    {
      key: 'main',
      name: 'Main',
      state: {
        type: 'tab',
        index,
        routes: tabs.map((state, place) => ({ key: `${place}`, name: `${place}`, state })),
      },
    },
  ],
});

const home = app(0, stack('home'), stack('workouts'));

test.each([
  ['a screen that opens', home, app(0, stack('home', 'plan'), stack('workouts')), true],
  ['the way back', app(0, stack('home', 'plan')), app(0, stack('home')), true],
  ['another tab', home, app(1, stack('home'), stack('workouts')), false],
  ['new parameters', home, app(0, stack('home'), stack('workouts')), false],
])('%s', (_what, before, now, expected) => {
  expect(hasTurned(before, now)).toBe(expected);
});
