/*
 * Checks the planner rules: where an entry leads, which entries are listed and in what order,
 * which weekdays are marked, and when a competition workout is locked or may be restarted. The
 * cases build their entries from plain values and need no store or screen.
 */
import type { UserWorkout, Workout } from '../types';
import {
  booleanDayMapFromItemDate,
  canRestartUserWorkout,
  filterPlannerWorkoutsToOrder,
  getNavigationDataForUserPlannerWorkout,
  processMarkedDatesForWorkout,
  shouldDisableChallengeInPlanner,
} from './planner';

/**
 * The nested workout is written after the fields, so it has to be changed through the second
 * argument; a workout among the fields would be overwritten.
 */
const planned = (
  fields: Partial<UserWorkout> = {},
  workout: Partial<Workout> = {},
): UserWorkout => ({
  id: 1,
  ...fields,
  workout: { id: 7, ...workout },
});

test.each([
  ['standard', 'WorkoutOverview'],
  ['live_workout', 'OnDemandOverview'],
  ['guide_challenge', 'OnDemandOverview'],
  ['video_workout', 'VideoWorkoutScreen'],
])('a %s workout opens %s', (type_of_workout, route) => {
  const userWorkout = planned({}, { type_of_workout });
  const { workout } = userWorkout;
  expect(getNavigationDataForUserPlannerWorkout(userWorkout)).toEqual({
    route,
    params: { userWorkout, workout },
  });
});

// Two different answers: without an entry the route is the planner itself, while an entry of an
// unknown kind gives a null route that the caller has to handle.
test('what cannot be opened leads to the planner, or nowhere', () => {
  expect(getNavigationDataForUserPlannerWorkout(null)).toEqual({ route: 'Planner', params: {} });
  expect(
    getNavigationDataForUserPlannerWorkout(planned({}, { type_of_workout: 'hologram' })),
  ).toEqual({ route: null, params: {} });
});

test('completed workouts of the program stand first, in their order', () => {
  // Frozen, so that sorting the caller's own list in place would throw and fail the test.
  const entries = Object.freeze([
    planned({ id: 1, is_guide_workout: true, completed_at: '2026-03-02T10:00:00Z' }),
    planned({ id: 2, is_guide_workout: true }),
    planned({ id: 3, is_competition_challenge_workout: true, hide_workout: true }),
    planned({ id: 4, is_guide_workout: true, hide_workout: true }),
    planned({
      id: 5,
      is_guide_workout: true,
      hide_workout: true,
      completed: true,
      completed_at: '2026-03-02T08:00:00Z',
    }),
    planned({ id: 6 }),
  ]);
  // Entry 5 is hidden but completed, and its 08:00 comes before the 10:00 of entry 1. Entries 2
  // and 3 have no completion time, so they tie and keep their order; 3 stays although hidden
  // because it belongs to a competition. Entry 4 is hidden and not done, and 6 belongs to no
  // program.
  expect(filterPlannerWorkoutsToOrder(entries).map(({ id }) => id)).toEqual([5, 1, 2, 3]);
});

test('days with something to do', () => {
  const monday = { date: '2026-03-02' };
  const hidden = { date: '2026-03-03', hide_workout: true };
  // Two entries on one Monday give one key, and the hidden Tuesday gives no key at all rather than
  // false.
  expect(booleanDayMapFromItemDate([monday, monday, hidden])).toEqual({ Mon: true });
});

test('a workout goes to the days that were marked for it', () => {
  const workout = 7;
  const marks = { '2026-03-02': {}, '2026-03-03': { locked: true }, '2026-03-04': {} };
  expect(processMarkedDatesForWorkout(marks, workout)).toEqual([
    { date: '2026-03-02', workout },
    { date: '2026-03-04', workout },
  ]);
  // Without any marks the result is an empty list, not undefined.
  expect(processMarkedDatesForWorkout(undefined, workout)).toEqual([]);
});

// The last day is 8 March and the open group is Week 1. A workout on the last day itself stays
// open, whatever its group; from the next day on the group decides, and having no group counts as
// not being in the open one.
test.each([
  ['2026-03-08', 'Week 2', false],
  ['2026-03-09', 'Week 1', false],
  ['2026-03-09', 'Week 2', true],
  ['2026-03-09', undefined, true],
])('on %s a competition workout of %s is locked: %s', (date, name, isLocked) => {
  const entry = planned({ date }, { competition_challenge_workout_group: name ? { name } : null });
  expect(shouldDisableChallengeInPlanner(entry, { date: '2026-03-08' }, 'Week 1')).toBe(isLocked);
});

// It takes both flags together to forbid a restart; either one alone allows it.
test('a competition workout is completed once', () => {
  expect(canRestartUserWorkout({ completed: true })).toBe(true);
  expect(canRestartUserWorkout({ is_competition_challenge_workout: true })).toBe(true);
  expect(canRestartUserWorkout({ is_competition_challenge_workout: true, completed: true })).toBe(
    false,
  );
});
