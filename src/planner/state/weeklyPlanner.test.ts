/*
 * Runs real planner actions through the reducer and checks the state that comes out: which weeks
 * are kept, how today's workouts are derived, and how entries move, hide and come back. The tests
 * share one week that begins on Monday and is stored as the current one, so a change in it also
 * rebuilds today's list.
 */
import type { UserWorkout } from '@/workout/types';
import {
  deleteUserWorkoutLocal,
  guideWorkoutHidden,
  guideWorkoutRecovered,
  storeWeeklyPlanner,
  updateWeeklyPlannerWorkout,
  type WeeklyPlanner,
  weeklyPlannerReducer,
} from './weeklyPlanner';

// Monday is the first of January.
const [monday, tuesday, sunday] = ['2024-01-01', '2024-01-02', '2024-01-07'];
const week = { weekStartDate: monday, weekEndDate: sunday };
const thisWeek = `${monday}#${sunday}`;
const nextWeek = '2024-01-08#2024-01-14';

const entry = (id: number, date: string, order = 0, more: Partial<UserWorkout> = {}) => ({
  id,
  date,
  order,
  workout: { id: 1000 + id },
  ...more,
});

type Action = Parameters<typeof weeklyPlannerReducer>[1];
/**
 * The explicit `undefined` makes the reducer start from its initial state; without it `reduce`
 * would take the first action for the state.
 */
const after = (...actions: Action[]) =>
  actions.reduce<WeeklyPlanner | undefined>(weeklyPlannerReducer, undefined) as WeeklyPlanner;
const stored = (...entries: UserWorkout[]) => storeWeeklyPlanner(monday, sunday, entries, true);
const places = (entries: UserWorkout[] | null | undefined) =>
  entries?.map(({ id, date, order }) => [id, date, order]);

beforeEach(() => {
  // Action creators stamp `at` with the current time, and today's list is filtered by that day.
  // The clock has to stand on Monday before an action is made.
  jest.useFakeTimers({ now: new Date(2024, 0, 1, 9) });
});
afterEach(() => {
  jest.useRealTimers();
});

test('weeks stay while they begin within five weeks of the last one', () => {
  const starts = (planner: WeeklyPlanner) =>
    Object.values(planner.weekDates).map(({ startDate }) => startDate);
  // 5 February is exactly 35 days after 1 January, and only more than 35 is too far.
  const near = [stored(), storeWeeklyPlanner('2024-02-05', '2024-02-11', [], false)];
  expect(starts(after(...near))).toEqual([monday, '2024-02-05']);

  // 12 February is 42 days from the first week but 7 from the second, so only the first goes.
  // `currentWeek` still names it.
  const far = after(...near, storeWeeklyPlanner('2024-02-12', '2024-02-18', [], false));
  expect(starts(far)).toEqual(['2024-02-05', '2024-02-12']);
  expect(Object.keys(far.weeks)).toHaveLength(2);
  expect(far.currentWeek).toBe(thisWeek);
});

test("today's workouts begin with those that are done, and follow every change of their week", () => {
  const done = { completed_at: '2024-01-01T07:00:00Z' };
  const hiddenNow = entry(1, monday);
  const planner = [stored(hiddenNow, entry(2, monday, 1, done), entry(3, tuesday))];
  const today = (...more: Action[]) => after(...planner, ...more).workoutsForToday;

  expect(today()?.map(({ id }) => id)).toEqual([2, 1]);
  expect(today(guideWorkoutHidden({ ...week, id: 1 }))?.[1]).toMatchObject({ hide_workout: true });
  expect(today(deleteUserWorkoutLocal({ ...week, id: 2 }))).toEqual([hiddenNow]);
  const move = updateWeeklyPlannerWorkout({ ...week, id: 3, date: monday, order: 0 });
  // The move gives Monday the order 3, 1, 2; then the completed 2 goes to the front.
  expect(today(move)?.map(({ id }) => id)).toEqual([2, 3, 1]);
  const other = storeWeeklyPlanner('2024-01-08', '2024-01-14', [entry(4, '2024-01-08')], false);
  expect(today(other)?.map(({ id }) => id)).toEqual([2, 1]);
});

test.each([
  ['to the top', 0, [3, 1, 2]],
  ['between two others', 1, [1, 3, 2]],
  ['behind the last', 5, [1, 2, 3]],
])('an entry moves to another day, %s', (_where, order, ids) => {
  // Tuesday's entries are stored against their `order`, so the result shows that a move sorts by
  // `order` before it looks for the place. Place 5 finds no entry at or behind it, and the moved
  // one goes last.
  const planner = after(
    stored(entry(3, monday), entry(2, tuesday, 1), entry(1, tuesday), entry(4, sunday, 7)),
    updateWeeklyPlannerWorkout({ ...week, id: 3, date: tuesday, order }),
  );
  // Days that the move does not reach come first and keep their numbers, here 7; the day it
  // reaches is numbered anew from 0.
  expect(places(planner.weeks[thisWeek])).toEqual([
    [4, sunday, 7],
    ...ids.map((id, place) => [id, tuesday, place]),
  ]);
});

test('a hidden workout comes back in another week', () => {
  const hidden = entry(1, '2024-01-03', 0, { hide_workout: true });
  const recovered = { ...hidden, date: '2024-01-08', hide_workout: false };
  const { weeks } = after(
    stored(hidden, entry(2, tuesday)),
    storeWeeklyPlanner('2024-01-08', '2024-01-14', [entry(3, '2024-01-09')], false),
    guideWorkoutRecovered(recovered, hidden.date),
  );
  expect(weeks[thisWeek]?.map(({ id }) => id)).toEqual([2]);
  expect(weeks[nextWeek]?.at(-1)).toEqual(recovered);
});

test('what happens in a week that is not loaded changes nothing', () => {
  const planner = after(stored(entry(1, monday)));
  const elsewhere = { id: 1, weekStartDate: '2024-01-08', weekEndDate: '2024-01-14' };
  for (const action of [
    deleteUserWorkoutLocal(elsewhere),
    guideWorkoutHidden(elsewhere),
    updateWeeklyPlannerWorkout({ ...elsewhere, date: '2024-01-09', order: 0 }),
  ]) {
    // `toBe` asks for the same object: the reducer returns before it writes, so selectors see no
    // change.
    expect(weeklyPlannerReducer(planner, action)).toBe(planner);
  }
});
