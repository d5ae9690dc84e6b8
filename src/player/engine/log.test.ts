import type { SavedExercise } from '@/workout/api/weightTracker';
import { storeSelectedAlternative } from '@/workout/state/exerciseSwaps';
import { addNote } from '@/workout/state/loggedNotes';
import { removeSet, updateSetMetric, updateSetWeight } from '@/workout/state/loggedSets';
import type { Exercise, WorkoutExercise } from '@/workout/types';
import { aWorkout, benchmark, plain, repMax, superset } from '../testing/aWorkout';
import { type PlayerRun, runPlayer } from '../testing/runPlayer';

const unit = (p: PlayerRun) =>
  p.store.dispatch(updateSetMetric({ ...p.logOfShown(), index: 0, metric: 'lbs' }));
const weight = (p: PlayerRun) =>
  p.store.dispatch(updateSetWeight({ ...p.logOfShown(), index: 0, weight: '12,5' }));
const note = (p: PlayerRun) =>
  p.store.dispatch(addNote({ ...p.logOfShown(), note: { content: 'Easy', created_at: 1 } }));

const swap = (p: PlayerRun, slot: WorkoutExercise, chosen: Exercise) =>
  p.store.dispatch(
    storeSelectedAlternative({
      workout_id: p.props.workout.id,
      workoutExerciseId: slot.id,
      exerciseGroup: slot.exercise_group,
      primaryExerciseId: slot.exercise.id,
      alternativeExerciseId: chosen.id,
      alternativeExercise: chosen,
    }),
  );

test.each<[string, (p: PlayerRun) => unknown, (p: PlayerRun) => unknown, number]>([
  ['a weight, with "Back"', weight, (p) => p.player.closeCover(), 1],
  ['a unit alone', unit, (p) => p.player.closeCover(), 1],
  ['a note, when the back key minimises the player', note, (p) => p.player.minimised(), 1],
  ['a weight, when the player is closed', weight, (p) => p.player.close(), 1],
  ['a weight, when she leaves the app', weight, (p) => p.setAppState('background'), 1],
  [
    'a weight, once, when she comes back',
    weight,
    (p) => {
      p.setAppState('background');
      p.setAppState('active');
      p.player.closeCover();
    },
    1,
  ],
  [
    'a removed set',
    (p) => {
      p.store.dispatch(removeSet({ ...p.logOfShown(), index: 1 }));
    },
    (p) => p.player.closeCover(),
    1,
  ],
  ['nothing', () => {}, (p) => p.player.closeCover(), 0],
])('what she logs is saved: %s', (_what, edit, leave, saves) => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2 })));
  p.walkTo('A1');
  p.player.open('weightTracker');
  edit(p);
  leave(p);
  expect(p.logged).toHaveLength(saves);
});

test('what she logs beside a rest is saved when she returns to it', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2, rest: 30 }), plain('B')));
  p.walkTo('rest 30');
  p.openExercise(p.allExercises[1] as WorkoutExercise);
  p.player.open('weightTracker');
  weight(p);
  p.player.showRest();
  expect([p.shown, p.logged.map(({ exerciseName }) => exerciseName)]).toEqual(['rest 30', ['B']]);
});

test('what she types before the app ends is sent when she goes on', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2 })));
  p.walkTo('A1');
  p.player.open('weightTracker');
  weight(p);
  p.restart();
  expect(p.logged).toMatchObject([{ sets: [{ weight: '12,5' }, {}] }]);
  p.restart();
  expect(p.logged).toHaveLength(1);
});

test('an exercise that she chose and the same one as planned have a log each', () => {
  const p = runPlayer(aWorkout(plain('A'), plain('B'), plain('C')));
  const [a, b, c] = p.allExercises as [WorkoutExercise, WorkoutExercise, WorkoutExercise];
  for (const slot of [a, c]) swap(p, slot, b.exercise);
  p.walkTo('B1');
  for (const slot of [a, b, c]) {
    p.openExercise(slot);
    p.player.open('weightTracker');
    weight(p);
    p.player.closeCover();
  }
  expect(p.logged.map((log) => [log.exerciseId, log.exerciseIndex])).toEqual([
    [b.exercise.id, 1],
    [b.exercise.id, 0],
    [b.exercise.id, 3],
  ]);
});

test.each<[string, (p: PlayerRun) => void, (p: PlayerRun) => void]>([
  ['on its card', (p) => p.player.open('swap'), (p) => p.player.closeCover()],
  ['in the overview', (p) => p.ports.host.onMinimise(), (p) => p.ports.host.onRestore()],
])(
  'an exercise of a superset that she swaps %s is done for all its sets',
  (_where, go, comeBack) => {
    const p = runPlayer(aWorkout(superset('A', 'B', { sets: 3 }), plain('C')));
    p.walkTo('B2');
    p.player.open('weightTracker');
    p.store.dispatch(removeSet({ ...p.logOfShown(), index: 2 }));
    p.player.setsChanged();
    p.player.closeCover();
    const [, b, c] = p.allExercises as [WorkoutExercise, WorkoutExercise, WorkoutExercise];
    go(p);
    swap(p, b, { ...c.exercise, name: 'X' });
    comeBack(p);
    expect(p.walk().join(' ')).toBe('X2 A3 X3 C1');
  },
);

test('an exercise that she chose begins with the plan, not with what she did of the other one', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2 })));
  const sets = () => p.deck.current?.kind === 'exercise' && p.deck.current.progress;
  p.walkTo('A1');
  p.addSet();
  weight(p);
  expect(sets()).toMatchObject({ count: 3 });

  swap(p, p.allExercises[0] as WorkoutExercise, { id: 900, name: 'B' });
  expect(p.logOfShown().sets).toEqual([{ reps: 10 }, { reps: 10 }]);
  p.addSet();
  p.addSet();
  expect(sets()).toMatchObject({ count: 4 });
  expect(p.logged.at(-1)).toMatchObject({ exerciseId: 900 });
  expect(p.logged.at(-1)?.sets?.some((set) => set.weight)).toBe(false);
});

test('a personal best is celebrated for a moment, the heaviest of several', async () => {
  const p = runPlayer(aWorkout(plain('A')));
  const sets = [50, 60, 55].map((kilograms) => ({
    weight: kilograms,
    reps: 8,
    unit: 'KG' as const,
    personalBest: kilograms > 50,
  }));
  p.saveExercise = async () => ({ id: '1', name: 'A', sets }) as SavedExercise;
  p.walkTo('A1');
  p.player.open('weightTracker');
  weight(p);
  p.player.closeCover();
  await new Promise(process.nextTick);
  expect(p.deck.banner).toMatchObject({ kind: 'personalBest', set: { weight: 60 } });
  p.time.pass(4000);
  expect(p.deck.banner).toBeNull();
});

test.each([
  ['62,5', 62.5],
  ['62.5', 62.5],
  ['', 0],
])('a best of "%s" kilograms is kept as %s', (typed, kept) => {
  const p = runPlayer(aWorkout(repMax([5])));
  p.walkTo('A1');
  p.player.forward();
  p.player.enter({ weight: typed });
  p.player.confirm();
  const [result] = Object.values(p.store.getState().workoutInProgress.benchmarkResults);
  expect(result).toMatchObject({ reps: 5, weight: kept, weight_unit: 'kg' });
  expect(p.logged[0]).toMatchObject({ notes: [{ content: '5 RM' }] });
});

test('the time of a benchmark stands still while she looks at it; "Go Back" keeps the exercise', () => {
  const p = runPlayer(aWorkout(benchmark('TIME')));
  p.walkTo('A1');
  p.player.play();
  p.time.pass(95_000);
  p.player.forward();
  p.time.pass(20_000);
  expect(p.deck.current).toMatchObject({ kind: 'benchmarkTime', seconds: 95 });
  p.player.back();
  expect(p.shown).toBe('A1');
  p.player.forward();
  p.player.enter({ seconds: 125 });
  p.player.confirm();
  const [result] = Object.values(p.store.getState().workoutInProgress.benchmarkResults);
  expect(result?.time).toBe(125);
});
