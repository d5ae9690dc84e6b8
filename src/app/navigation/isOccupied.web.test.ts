import { isOccupied } from './isAnyBusy';

const stack = (...routes: { name: string; params?: object }[]) => ({
  type: 'stack',
  routes: [
    {
      name: 'Main',
      state: {
        type: 'tab',
        index: 0,
        routes: [
          { name: 'Dashboard' },
          {
            name: 'Nutrition',
            state: { routes: [{ name: 'CyorScreen', params: { isEdited: true } }] },
          },
        ],
      },
    },
    ...routes,
  ],
});
const running = { name: 'WorkoutOverview', params: { workoutStarted: true } };
const finished = { name: 'WorkoutComplete', params: { isReported: true } };

test.each([
  ['at home, while a recipe waits in another tab', stack(), false],
  ['during a workout', stack(running), true],
  ['while she swaps one of its exercises', stack(running, { name: 'WorkoutSwapExercise' }), true],
  ['when it is done', stack(running, finished), false],
])('she is occupied %s', (_when, state, expected) => {
  expect(!!isOccupied(state)).toBe(expected);
});
