import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { WorkoutExercise } from '@/workout/types';
import {
  aWorkout,
  circuit,
  emom,
  finisher,
  forTime,
  type Group,
  named,
  plain,
  rounds,
  superset,
  timed,
} from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';

/** The stretch routine has come, or nobody has asked for one. */
const answers = () => new Promise(process.nextTick);

test('before the workout has started, and for one that runs from its saved copy, nothing is kept', () => {
  const p = runPlayer(aWorkout(plain('A')));
  p.setAppState('background');
  expect(p.snapshot).toBeUndefined();
  const offline = runPlayer(aWorkout(plain('A')), { offline: true });
  offline.walk();
  expect(offline.snapshot).toBeUndefined();
});

test('after the hand-over to the completion nothing is saved', () => {
  const p = runPlayer(aWorkout(plain('A')));
  p.walk();
  p.snapshot = undefined;
  p.setAppState('background');
  expect(p.snapshot).toBeUndefined();
});

test("in the rest before a superset's last round the next set is that of its first exercise", () => {
  const p = runPlayer(aWorkout(superset('A', 'B', { sets: 3, rest: 30 }), plain('C')));
  p.walkTo('B2');
  p.next();
  p.time.pass(10_000);
  p.setAppState('background');
  p.time.sleep(3_600_000);
  p.restart();
  expect(p.deck.current).toMatchObject({ kind: 'rest', footer: { label: 'Skip Rest' } });
  expect(p.listen(20)).toMatchObject({ audiobeep: [15] });
  expect(p.walk()).toEqual(['rest 30', 'A3', 'B3', 'C1']);
});

test('a group that is done several times as a whole goes on where she was', () => {
  const p = runPlayer(aWorkout(plain('A'), named('Two Rounds', plain('B', { sets: 2 }))));
  p.walkTo('B2');
  p.restart();
  expect(p.shown).toBe('B2');
  p.openExercise(p.allExercises[1] as WorkoutExercise);
  expect(p.shown).toBe('A2');
});

test('an EMOM goes on with what is left of it, and a rest with what is left of its minute', () => {
  const p = runPlayer(aWorkout(emom(3)));
  p.walkTo('A1');
  p.time.pass(30_000);
  p.restart({ ...(p.snapshot as WorkoutInProgressSnapshot), timeRemainingForExerciseGroup: 150 });
  expect(p.secondsShown).toBe(150);
  expect(p.changesAtSecondsLeft()).toEqual([120, 60]);

  const resting = runPlayer(aWorkout(emom(3)));
  resting.walkTo('A1');
  resting.time.pass(20_000);
  resting.player.forward();
  resting.time.pass(10_000);
  resting.setAppState('background');
  resting.restart();
  expect(resting.shown).toBe('rest 30');
  resting.time.pass(30_000);
  expect(resting.shown).toBe('B1');
});

test('a finished circuit is over, also when the snapshot is older', async () => {
  const p = runPlayer(aWorkout(circuit(2, 60), plain('C')));
  p.walkTo('B1');
  const { snapshot } = p;
  p.time.pass(60_000);
  p.next();
  p.next();
  expect(p.shown).toBe('countdown Group 2');
  p.heard.length = 0;
  p.restart(snapshot);
  await answers();
  p.time.pass(100);
  expect([p.shown, p.heard]).toEqual(['countdown Group 2', []]);
});

test('it is over also when she has begun the next one', async () => {
  const p = runPlayer(aWorkout(circuit(2, 60), circuit(1, 60)));
  p.walkTo('B1');
  const { snapshot } = p;
  p.time.pass(60_000);
  p.walkTo('A1');
  p.restart(snapshot);
  await answers();
  expect(p.shown).toBe('preview Circuit 2');
});

test('a finished circuit at the end leaves her in the workout: something may be left before it', async () => {
  const p = runPlayer(aWorkout(plain('C'), circuit(2, 60)));
  p.openExercise(p.allExercises[1] as WorkoutExercise);
  p.walkTo('B1');
  const { snapshot } = p;
  p.time.pass(60_000);
  p.openExercise(p.allExercises[0] as WorkoutExercise);
  p.restart(snapshot);
  await answers();
  expect([p.isOver, p.shown]).toEqual([false, 'B1']);
});

test('a circuit that she does once more is not over', async () => {
  const p = runPlayer(aWorkout(plain('C'), circuit(2, 60)));
  p.walkTo('B1');
  p.time.pass(60_000);
  p.openExercise(p.allExercises[0] as WorkoutExercise);
  p.openExercise(p.allExercises[1] as WorkoutExercise);
  p.walkTo('A1');
  p.restart();
  await answers();
  expect([p.shown, p.secondsShown]).toEqual(['A1', 60]);
  p.time.pass(60_000);
  p.restart();
  await answers();
  expect(p.deck.current).toMatchObject({ kind: 'rounds', rounds: '0' });
});

test.each<[string, Group, string, string]>([
  ['sets', plain('A', { sets: 3 }), 'A2', 'A2 A3 B1 C1'],
  ['rounds', rounds(1, { rounds: 3 }), 'B1', 'A3 B1 C1'],
  ['a group for time that is over', forTime(1), 'B1', 'A1 B1 C1'],
])(
  'when her exercise has left the workout she goes on where she was before: %s',
  async (_what, first, card, way) => {
    const p = runPlayer(aWorkout(first, plain('B'), plain('C')));
    p.walkTo(card);
    p.restart({ ...(p.snapshot as WorkoutInProgressSnapshot), currentWorkoutExerciseId: 99 });
    await answers();
    expect(p.walk().join(' ')).toBe(way);
  },
);

test('a circuit whose time is up asks for its rounds again', () => {
  const p = runPlayer(aWorkout(circuit(1, 60), plain('C')));
  p.walkTo('A2');
  p.time.pass(60_000);
  p.restart();
  expect(p.deck.current).toMatchObject({ kind: 'rounds', rounds: '1' });
});

test('the stopwatch of a group goes on, a timed set waits for her', () => {
  const p = runPlayer(aWorkout(forTime(2, { rounds: 2 }), timed('C')));
  p.walkTo('A1');
  p.time.pass(42_000);
  p.next();
  p.restart();
  expect([p.shown, p.secondsShown]).toEqual(['B1', 42]);
  p.walkTo('C1');
  p.restart();
  p.time.pass(60_000);
  expect(p.deck.current).toMatchObject({ controls: { playLabel: 'Start' } });
});

describe('the end of a program workout', () => {
  /** She is asked how she wants to end. */
  async function atChoice(...groups: Group[]) {
    const p = runPlayer({ ...aWorkout(...groups), is_guide_workout: true }, { isGuide: true });
    p.stretchRoutine = aWorkout(plain('S'), plain('T'));
    for (const slot of p.stretchRoutine.exercises ?? []) slot.id += 50;
    p.walkTo('A1');
    await answers();
    p.time.pass(60_000);
    p.walkTo('finisherChoice');
    return p;
  }

  test.each<[string, Group[]]>([
    ['a set', [plain('A')]],
    ['a circuit', [circuit(2, 60)]],
    ['a circuit, before a finisher', [circuit(2, 60), finisher()]],
  ])('after %s she comes back to the choice, or to the stretches', async (_after, groups) => {
    const p = await atChoice(...groups);
    p.restart();
    await answers();
    p.walkTo('finisherChoice');
    await p.player.chooseStretchRoutine();
    p.walkTo('T1');
    p.restart();
    expect(p.isOver).toBe(false);
    await answers();
    expect(p.shown).toBe('T1');
    expect(p.store.getState().workoutInProgress.stretchRoutineId).toBe(1);
    expect(p.walk()).toEqual(['T1']);
  });

  test('when the stretches cannot be loaded she waits at the end of the workout', async () => {
    const p = await atChoice(circuit(2, 60));
    await p.player.chooseStretchRoutine();
    p.walkTo('T1');
    p.stretchRoutine = undefined;
    p.restart();
    const { shown } = p;
    await answers();
    expect([p.shown, p.isOver]).toEqual([shown, false]);
  });

  test('who goes on before the stretches have come is not called back', async () => {
    const p = await atChoice(plain('A'));
    await p.player.chooseStretchRoutine();
    p.walkTo('T1');
    p.restart();
    p.next();
    await answers();
    expect([p.player.preventGoBack(), p.finished.length]).toEqual([true, 1]);
  });
});

test('the session that the server names is kept by a host without one', async () => {
  const p = runPlayer(aWorkout(plain('A')));
  p.walkTo('A1');
  await Promise.resolve();
  expect(p.props.sessionId).toBe('session');
});
