import { saveCognitoToken } from '@/services/api/tokens';
import { store } from '@/store/store';
import type { WorkoutCompletionFlow } from '../enums';
import { fakeClock } from '../sync/stories/clock';
import { Server } from '../sync/stories/Server';
import { OTHER } from '../sync/stories/tellStory';
import type { Workout } from '../types';
import { getActiveWorkout } from './activeWorkout';
import { getWorkoutGroupDescriptions } from './descriptions';
import { fetchHistoryRequest, fetchMoreHistoryRequest } from './exerciseHistory';
import {
  addWorkoutToFavourite,
  getUserFavouriteWorkouts,
  removeWorkoutFromFavourite,
} from './favourites';
import { normaliseWorkout } from './normaliseWorkout';
import {
  assignMultiDayChallenge,
  restartUserWorkout,
  updateUserWorkoutsPlan,
} from './plannedWorkouts';
import { getStandardSingleWorkout } from './singleWorkout';

let server: Server;
const { dispatch, getState } = store;

beforeEach(async () => {
  fakeClock('2025-03-03T18:00Z');
  server = new Server();
  await saveCognitoToken(OTHER.token);
});

const slot = (name: string, grouping_type?: string) => ({
  id: 1,
  exercise: { id: 1 },
  exercise_group: 'OLD',
  workout_group: { name, grouping_type },
});

test.each<[string, Partial<Workout>, string | undefined, WorkoutCompletionFlow]>([
  ['a circuit', { exercises: [slot('Circuit 2', 'CIRCUIT')] }, 'CIRCUIT_TWO', 2],
  [
    'a circuit of a competition',
    { exercises: [slot('Circuit 2', 'CIRCUIT')], workout_colour: 'COMPETITION_CHALLENGE' },
    'CIRCUIT_TWO',
    1,
  ],
  ['another group', { exercises: [slot('Warm Up')] }, 'WARM_UP', 0],
  ['a group without a name', { exercises: [slot('')] }, 'OLD', 0],
  ['a workout that is not ready', { exercises: null as never }, undefined, 0],
])('%s gets its key, and the workout its end', (_what, workout, group, completionFlow) => {
  const ready = normaliseWorkout({ id: 1, ...workout });
  expect(ready.exercises?.[0]?.exercise_group).toBe(group);
  expect(ready.completionFlow).toBe(completionFlow);
});

test.each([null, {}, { id: 2002 }])(
  '%j is no answer to whoever asks for another workout',
  async (answer) => {
    globalThis.fetch = async () => Response.json(answer);
    expect(await getStandardSingleWorkout(2001)).toEqual([expect.any(Error), null]);
  },
);

test('a workout of which one exercise has gone shows the others, as planned and as done', async () => {
  const exercise = { id: 102, exercise_assets: [null], alternative_exercises: [null] };
  const slots = [
    { id: 1, exercise: null },
    { id: 2, exercise, sets: [null] },
    { id: 3, exercise },
    null,
  ];
  const done = [
    { workout_exercise: null, exercise },
    { workout_exercise: { id: 3 }, exercise },
  ];
  globalThis.fetch = async (address) =>
    Response.json(
      String(address).includes('/users/')
        ? { user_exercise_data: done }
        : { id: 2001, completed: true, trainer: { id: 1 }, exercises: slots },
    );
  const shown = () =>
    getState()
      .workouts.activeWorkout.grouped.flat()
      .map(({ id }) => id);
  await dispatch(getActiveWorkout(2001));
  expect(shown()).toEqual([2, 3]);
  expect(getState().workouts.activeWorkout.grouped[0]?.[0]?.sets).toEqual([]);
  await dispatch(getActiveWorkout(2001, undefined, { id: 1 }));
  expect(shown()).toEqual([3]);
});

test('a page in place of the explanations leaves those that are on the device', async () => {
  await dispatch(getWorkoutGroupDescriptions());
  const { workoutGroupDescriptions } = getState().offlineData;
  expect(workoutGroupDescriptions.length).toBeGreaterThan(0);
  server.fateOf = () => 'page';
  await dispatch(getWorkoutGroupDescriptions());
  expect(getState().offlineData).toMatchObject({ workoutGroupDescriptions });
});

test('a completed workout shows the exercises that were done, in the order of the workout', async () => {
  const { planner } = await server.training(OTHER.email);
  const done = planner.find(({ completed }) => completed);
  await dispatch(getActiveWorkout(done?.workoutId ?? 0, undefined, done));
  const ids = getState().workouts.activeWorkout.raw?.exercises?.map(({ id }) => id) ?? [];
  expect(ids.length).toBeGreaterThan(3);
  expect(ids).toEqual([...ids].sort((a, b) => a - b));
});

test('a change of favourites that the server refuses is taken back', async () => {
  const favourites = () => getState().userWorkouts.favourites.map(({ id }) => id);
  await dispatch(addWorkoutToFavourite({ workout: { id: 2001 } }));
  server.fateOf = () => 'refused';
  await dispatch(removeWorkoutFromFavourite({ workout: { id: 2001 } }));
  const adding = dispatch(addWorkoutToFavourite({ workout: { id: 2002 } }));
  expect(favourites()).toEqual([2002, 2001]);
  await adding;
  expect(favourites()).toEqual([2001]);
});

test('the second press of a heart waits for the answer to the first, which may be late', async () => {
  const workout = { id: 2003 };
  server.fateOf = ({ path }) => (path.includes('/favourite/') ? 'slow' : 'answered');
  const presses = [addWorkoutToFavourite, removeWorkoutFromFavourite].map((press) =>
    dispatch(press({ workout })),
  );
  await server.settle();
  expect(server.requests).toHaveLength(1);
  server.deliver();
  await Promise.all(presses);
  expect(server.requests).toHaveLength(2);
});

test('two quick presses of a heart without a connection leave it as it was', async () => {
  const workout = { id: 2004 };
  server.isReachable = false;
  const presses = [addWorkoutToFavourite, removeWorkoutFromFavourite].map((press) =>
    dispatch(press({ workout })),
  );
  expect(await Promise.all(presses)).toEqual([[null], [null]]);
  expect(getState().offlineData.profileData.favourite_workouts).not.toContain(2004);
});

test('a heart that is given where little is known of the workout lists it with its trainer and type', async () => {
  await dispatch(getUserFavouriteWorkouts());
  await dispatch(addWorkoutToFavourite({ workout: { id: 2005, trainer_id: 1 } }));
  expect(getState().userWorkouts.favourites[0]).toMatchObject({
    id: 2005,
    trainer: { first_name: expect.any(String) },
    workout_colour: expect.any(String),
  });
});

test('the pages of a history follow one another up to the last, which asks for nothing more', async () => {
  const { sessions } = await server.training(OTHER.email);
  const all = sessions.flatMap(({ exercises }) => exercises.map(({ exerciseId }) => exerciseId));
  const count = (id?: string) => all.filter((other) => other === id).length;
  const most = [...all].sort((a, b) => count(b) - count(a))[0] ?? '';
  const exercise = Number(most.replace('exercise::', ''));

  await dispatch(fetchHistoryRequest(exercise));
  const pages = Math.ceil(count(most) / 10);
  for (let page = 0; page < pages + 1; page++) await dispatch(fetchMoreHistoryRequest(exercise));
  expect(getState().exercises.history.data[exercise]?.history).toHaveLength(count(most));
  expect(server.requests).toHaveLength(pages);
});

const PLAN = [
  { date: '2025-03-05', workout: 2621 },
  { date: '2025-03-06', workout: 2622 },
];

test.each([
  ['of some workouts', () => updateUserWorkoutsPlan(PLAN), 2],
  ['of a challenge', () => assignMultiDayChallenge('2025-03-05', 2620, PLAN), 7],
])('a plan %s stands there once when answers are lost', async (_what, plan, length) => {
  const planned = async () => (await server.training(OTHER.email)).planner.length;
  const before = await planned();
  server.fateOf = ({ method }) => {
    // From now on nothing tells her what has arrived.
    server.isReachable = method !== 'POST';
    return method === 'POST' ? 'answer lost' : 'answered';
  };
  expect((await plan())[0]).not.toBeNull();
  server.isReachable = true;
  expect((await plan())[0]).toBeNull();
  expect(await planned()).toBe(before + length);
  // She can want it twice.
  server.fateOf = () => 'answered';
  await plan();
  expect(await planned()).toBe(before + 2 * length);
});

test.each([
  ['a workout is planned', () => updateUserWorkoutsPlan(PLAN)],
  ['a workout is begun anew', (entry: number) => dispatch(restartUserWorkout(entry))],
  ['a heart stays', () => dispatch(addWorkoutToFavourite({ workout: { id: 2003 } }))],
])('%s although the answer is lost', async (_what, change) => {
  const [entry] = await server.plan(OTHER.token, [2001]);
  server.fateOf = () => {
    server.fateOf = () => 'answered';
    return 'answer lost';
  };
  expect((await change(entry?.id ?? 0))[0]).toBeNull();
});
