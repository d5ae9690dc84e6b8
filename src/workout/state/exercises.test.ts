import { Analytics } from '@/services/analytics/Analytics';
import { LOGOUT, REHYDRATE_COMPLETE } from '@/store/actionTypes';
import { type ExerciseLogRecord, saveOfflineNotesAndSets } from '@/store/offlineData/exerciseLog';
import { restoreSlices } from '@/store/rootReducer';
import { createStore } from '@/store/store';
import { aSlot } from '../testing/aSlot';
import type { TrackedSet } from '../types';
import { storeBenchmarkHistory } from './benchmarkHistory';
import {
  clearHistory,
  fetchHistory,
  fetchHistorySuccess,
  fetchWorkoutHistorySuccess,
  removeSavedNote,
} from './exerciseHistory';
import type { Exercises } from './exercises';
import { addNote, removeNote, updateNote } from './loggedNotes';
import {
  addSet,
  removeSet,
  updateSetMetric,
  updateSetReps,
  updateSetTime,
  updateSetWeight,
} from './loggedSets';
import { toggleExerciseCompletion } from './toggleExerciseCompletion';
import { clearWorkoutInProgress, workoutStarted } from './workoutInProgress';
import { completeWorkout, restartWorkout, saveWorkoutData } from './workoutLogs';

const slot = {
  workoutId: 7,
  exerciseId: 12,
  exerciseGroup: 'WORKOUT',
  exerciseType: 'SINGLE',
  workoutExerciseId: 70,
};
const planned: TrackedSet[] = [8, 10, 12].map((reps, i) => ({
  reps,
  order: i + 1,
  metric: 'kg',
}));

function start() {
  const { store } = createStore();
  const log = (workoutId = 7) => store.getState().exercises.exercises[workoutId]?.[0];
  return { ...store, log, entry: () => log()?.exercises[0] };
}

beforeEach(() => jest.useFakeTimers({ now: 1000 }));
afterEach(() => jest.useRealTimers());

type Edit = (...store: Parameters<ReturnType<typeof addSet>>) => unknown;

test.each<[string, Edit, unknown[]]>([
  [
    'a new set repeats the last one',
    addSet({ ...slot, sets: planned }),
    [...planned, { reps: 12, order: 4, metric: 'kg', savedToDB: false }],
  ],
  [
    'the first set of all is empty',
    addSet({ ...slot, sets: [] }),
    [{ order: 1, savedToDB: false }],
  ],
  [
    'the sets after a removed one keep their order',
    removeSet({ ...slot, sets: planned, index: 0 }),
    planned.slice(1),
  ],
  [
    'reps are of one set',
    updateSetReps({ ...slot, sets: planned, index: 1, reps: null }),
    [planned[0], { reps: null, order: 2, metric: 'kg', savedToDB: false }, planned[2]],
  ],
  [
    'the unit is of all sets',
    updateSetMetric({ ...slot, sets: planned, index: 1, metric: 'lbs' }),
    [
      { reps: 8, order: 1, metric: 'lbs', savedToDB: false },
      { reps: 10, order: 2, metric: 'lbs', savedToDB: false },
      { reps: 12, order: 3, metric: 'lbs', savedToDB: false },
    ],
  ],
])('%s', (_rule, action, sets) => {
  const app = start();
  app.dispatch(action);
  expect(app.entry()?.sets).toEqual(sets);
});

test('the time of the log is that of the last edit of a value', () => {
  const app = start();
  app.dispatch(updateSetTime({ ...slot, sets: planned, index: 0, time: 30 }));
  jest.setSystemTime(2000);
  app.dispatch(addSet({ ...slot, sets: planned }));
  expect(app.entry()?.setsMeta).toEqual({ created_at: 1000 });
  app.dispatch(updateSetWeight({ ...slot, sets: planned, index: 0, weight: '12,5' }));
  expect(app.entry()?.setsMeta).toEqual({ created_at: 2000 });
});

test('an exercise has a log for each of its places, and a workout its own', () => {
  const app = start();
  const places = [
    slot,
    { ...slot, exerciseId: 13 },
    { ...slot, exerciseGroup: 'WARM_UP' },
    { ...slot, exerciseType: null },
    { ...slot, workoutExerciseId: 71 },
  ];
  for (const [reps, place] of places.entries()) {
    app.dispatch(updateSetReps({ ...place, sets: [{}], index: 0, reps }));
  }
  app.dispatch(updateSetReps({ ...slot, workoutId: 8, sets: [{}], index: 0, reps: 20 }));
  expect(app.log()?.exercises.map(({ sets }) => sets[0]?.reps)).toEqual([0, 1, 2, 3, 4]);
  expect(app.log(8)?.exercises).toHaveLength(1);
});

test('a note is written, edited, saved and thrown away', () => {
  const app = start();
  const notes = () => app.entry()?.notes;
  app.dispatch(addNote({ ...slot, note: { content: 'Heavy', created_at: 900 } }));
  app.dispatch(addNote({ ...slot, notes: notes(), note: { content: 'Slow' } }));
  const [first, second] = notes() ?? [];
  if (!first?.tempId || !second?.tempId) throw new Error('A note has no id');
  expect(first).toMatchObject({ content: 'Heavy', created_at: 900, savedToDB: false });

  app.dispatch(saveWorkoutData({ ...slot, exerciseName: 'Squat' }));
  expect(notes()?.map(({ savedToDB }) => savedToDB)).toEqual([true, true]);

  jest.setSystemTime(2000);
  const edit = { tempId: first.tempId, note: { content: 'Light' } };
  app.dispatch(updateNote({ ...slot, notes: notes(), ...edit }));
  const edited = { content: 'Light', created_at: 2000, updated_at: 2000, savedToDB: false };
  expect(notes()).toEqual([
    { ...first, ...edited },
    { ...second, savedToDB: true },
  ]);

  app.dispatch(removeNote({ ...slot, notes: notes(), tempId: second.tempId }));
  expect(notes()).toHaveLength(1);
});

test('a log that is saved before anything was edited holds what the member saw', () => {
  const app = start();
  const record: ExerciseLogRecord = { ...slot, exerciseName: 'Squat', sets: planned, notes: '' };
  app.dispatch(saveWorkoutData({ ...record, workoutId: 7 }));
  expect(app.entry()).toMatchObject({ exerciseName: 'Squat', notes: [] });
  expect(app.entry()?.sets).toEqual(planned.map((set) => ({ ...set, savedToDB: true })));
});

test('a change is to be sent until it waits for its turn, or another workout begins', () => {
  const app = start();
  const edit = removeSet({ ...slot, sets: planned, index: 0 });
  app.dispatch(edit);
  expect(app.entry()?.isUnsent).toBe(true);
  app.dispatch(saveOfflineNotesAndSets(slot));
  expect(app.entry()?.isUnsent).toBe(false);
  app.dispatch(edit);
  app.dispatch(workoutStarted({ value: true }));
  expect(app.entry()?.isUnsent).toBe(false);
});

test('done exercises and workouts are marked, and analytics hear of the exercises', () => {
  const app = start();
  const track = jest.spyOn(Analytics, 'track').mockReturnValue();
  const { workoutId: workout_id, ...place } = slot;
  const toggle = (exerciseGroup: string, frequency?: number) =>
    app.dispatch(
      toggleExerciseCompletion({ ...place, workout_id, exerciseGroup, frequency, round: 2 }),
    );
  toggle('WORKOUT', 4);
  toggle('WORKOUT');
  toggle('THREE_ROUNDS', 5);
  toggle('ROUND_2', 0);
  expect(track.mock.calls.map(([, props]) => props)).toEqual([
    expect.objectContaining({ Completed: true, Frequency: '3 times a week' }),
    expect.not.objectContaining({ Frequency: expect.anything(), Round: expect.anything() }),
    expect.objectContaining({ Completed: true, Frequency: '5 times a week', Round: 2 }),
    expect.objectContaining({ 'Exercise Group': 'ROUND_2', Round: 2 }),
  ]);
  expect(track.mock.calls[1]?.[1]).toMatchObject({ Completed: false });

  const marks = () => [
    app.log()?.completed,
    ...(app.log()?.exercises ?? []).map((e) => e.completed),
  ];
  app.dispatch(completeWorkout({ workoutId: 7 }));
  expect(marks()).toEqual([true, false, true, true]);
  app.dispatch(restartWorkout({ workoutId: 7 }));
  expect(marks()).toEqual([false, false, false, false]);
  app.dispatch(completeWorkout({ workoutId: 99 }));
  expect(app.log(99)).toBeUndefined();
});

describe('the history of an exercise', () => {
  const best = { sets: [{ personalBest: false }, { personalBest: true }] };

  test('marks the first personal best, also when more pages come', () => {
    const app = start();
    const history = () => app.getState().exercises.history.data[12]?.history ?? [];
    const marked = () => history().flatMap(({ id, personalBest }) => (personalBest ? [id] : []));
    const page = [{ id: 'a' }, { id: 'b', ...best }, { id: 'c', sets: [] }, { id: 'd', ...best }];
    app.dispatch(fetchHistorySuccess({ exerciseId: 12, history: page, next: 'more' }));
    expect(marked()).toEqual(['b']);
    const all = [...history(), { id: 'e', ...best }];
    app.dispatch(fetchHistorySuccess({ exerciseId: 12, history: all, next: null }));
    expect(marked()).toEqual(['b']);
  });

  test('takes up what came with a saved workout once, newest first', () => {
    const app = start();
    app.dispatch(
      fetchHistorySuccess({ exerciseId: 12, history: [{ id: 1 }, { id: 2 }], next: 'x' }),
    );
    app.dispatch(
      fetchWorkoutHistorySuccess([
        { id: 3, exercise: 12 },
        { id: 2, exercise: 12 },
        { id: 4, exercise: 13 },
      ]),
    );
    app.dispatch(removeSavedNote({ exerciseId: 12, noteId: 1 }));
    app.dispatch(removeSavedNote({ exerciseId: 99, noteId: 1 }));
    const { data } = app.getState().exercises.history;
    expect(data[12]).toMatchObject({ history: [{ id: 3 }, { id: 2 }], next: 'x' });
    expect(data).toEqual({ 12: expect.anything(), 13: { history: [{ id: 4, exercise: 13 }] } });

    const saved = { id: 2001, exercises: [[aSlot({ exercise: { id: 13 } })]] };
    app.dispatch(clearHistory({ 2001: saved }));
    expect(Object.keys(app.getState().exercises.history.data)).toEqual(['13']);
  });
});

test('what outlives a restart, a closed workout and the member', () => {
  const app = start();
  app.dispatch(addSet({ ...slot, sets: planned }));
  app.dispatch(fetchHistorySuccess({ exerciseId: 12, history: [{ id: 1 }] }));
  app.dispatch(storeBenchmarkHistory({ exerciseId: 12, history: [] }));
  app.dispatch(fetchHistory(12));
  const { benchmarkHistory: _, ...kept } = app.getState().exercises;

  const restarted = start();
  restarted.dispatch(restoreSlices({ exercises: kept as Exercises }));
  restarted.dispatch({ type: REHYDRATE_COMPLETE });
  expect(restarted.getState().exercises).toEqual({
    ...kept,
    // Nothing is being fetched after a restart.
    history: { ...kept.history, fetching: false },
    benchmarkHistory: {},
  });

  app.dispatch(clearWorkoutInProgress());
  app.dispatch(clearHistory());
  expect(app.getState().exercises).toMatchObject({ benchmarkHistory: {}, history: { data: {} } });
  expect(app.entry()?.sets).toHaveLength(4);
  app.dispatch({ type: LOGOUT });
  expect(app.getState().exercises.exercises).toEqual({});
});
