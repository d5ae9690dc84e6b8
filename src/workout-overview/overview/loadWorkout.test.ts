import { configureStore } from '@reduxjs/toolkit';
import { workoutSessionStarted } from '@/store/offlineData/workoutSession';
import { rootReducer } from '@/store/rootReducer';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { circuitComplete } from '@/workout/state/circuitInProgress';
import { workoutStarted } from '@/workout/state/workoutInProgress';
import { closeWorkout, loadWorkout } from './loadWorkout';

jest.mock('@/workout/api/singleWorkout');

/** The answers that are awaited, by the workout's id. */
const answers = new Map<unknown, () => void>();
jest.mocked(getStandardSingleWorkout).mockImplementation(
  (id) =>
    new Promise((resolve) => {
      answers.set(id, () => resolve([null, { data: { id } }] as never));
    }),
);

const id = 2101;
const sessionId = '2025-03-01T10:00:00.000Z';

/** A workout that was interrupted after the first of its two circuits. */
function interrupted() {
  const store = configureStore({ reducer: rootReducer });
  const finish = (group: string, currentActiveCircuit: number) =>
    store.dispatch(
      circuitComplete({
        group,
        currentActiveCircuit,
        workoutId: id,
        uniqueId: 'one',
        groupSetData: {},
        totalTimeOnCircuit: 60,
      }),
    );
  store.dispatch(workoutSessionStarted({ sessionId, workoutId: id, workoutName: 'Circuits' }));
  finish('Circuit 1', 1);
  const kept = () => {
    const { circuitInProgress, offlineData } = store.getState();
    return {
      circuits: Object.keys(circuitInProgress.workoutData.exerciseData ?? {}),
      sessionId: offlineData.workoutSession.running?.sessionId,
    };
  };
  return { store, finish, kept };
}

test.each([
  ['resumed', true, { circuits: ['Circuit 1', 'Circuit 2'], sessionId }],
  ['opened anew', false, { circuits: ['Circuit 2'], sessionId: undefined }],
])('what was done before the app ended, when the workout is %s', async (_how, isResumed, all) => {
  const { store, finish, kept } = interrupted();
  const load = store.dispatch(loadWorkout({ id, isResumed }));
  answers.get(id)?.();
  await load;
  finish('Circuit 2', 2);
  expect(kept()).toEqual(all);

  store.dispatch(closeWorkout({ id }));
  expect(kept()).toEqual({ circuits: [], sessionId: undefined });
});

test('a workout that comes after its overview has closed is not put on show', async () => {
  const { dispatch, getState } = configureStore({ reducer: rootReducer });
  const late = dispatch(loadWorkout({ id }));
  dispatch(closeWorkout({ id }));
  const next = dispatch(loadWorkout({ id: 2001 }));
  answers.get(2001)?.();
  await next;

  answers.get(id)?.();
  expect(await late).toBeUndefined();
  expect(getState().workouts.activeWorkout.raw?.id).toBe(2001);
});

test('a workout that never came can still be resumed after its overview has closed', () => {
  const { store, kept } = interrupted();
  store.dispatch(closeWorkout({ id, isResumed: true }));
  expect(kept()).toEqual({ circuits: ['Circuit 1'], sessionId });
});

test.each([
  ['the one that ran', id, false],
  ['another one', 2001, true],
])('above the overview of a workout a saved one ran; %s closes', (_which, closing, runs) => {
  const { store } = interrupted();
  store.dispatch(loadWorkout({ id: 2002, isResumed: true }));
  store.dispatch(workoutStarted({ value: true }));
  store.dispatch(closeWorkout({ id: closing }));
  expect(store.getState().workoutInProgress.workoutStarted).toBe(runs);
});
