import { WorkoutCompletionFlow } from '@/workout/enums';
import {
  aWorkout,
  circuit,
  emom,
  finisher,
  forTime,
  group,
  named,
  optional,
  plain,
  timed,
  warmUp,
} from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';

const started = (p: ReturnType<typeof runPlayer>) => p.store.getState().workoutInProgress;

test.each([
  {
    off: [],
    first: 'audiowarmup audiobeep4 audiobeep3 audiobeep2 audiobeep1 audiobeep0',
    seconds: 5,
  },
  { off: ['disableAudio'], first: '', seconds: 4 },
  { off: ['disableSFX'], first: 'audiowarmup', seconds: 5 },
] as const)('with $off the first countdown lasts $seconds seconds', ({ off, first, seconds }) => {
  const p = runPlayer(aWorkout(warmUp(), plain('A')), {}, off);
  p.time.pass(seconds * 1000 - 1);
  expect(p.shown).toBe('countdown Warm Up');
  p.time.pass(1);
  expect(p.shown).toBe('W1');
  const { heard } = p;
  expect(heard.filter((clip) => !clip.startsWith('exercise')).join(' ')).toBe(first);
});

test('later countdowns name the group after a moment, and count from five to one', () => {
  const p = runPlayer(aWorkout(plain('A'), named('Abs', plain('B'))));
  p.walkTo('countdown Abs');
  p.heard.length = 0;
  p.time.pass(6599);
  expect(p.shown).toBe('countdown Abs');
  p.time.pass(1);
  expect(p.shown).toBe('B1');
  expect(p.heard).toEqual([
    'audioabs',
    ...[5, 4, 3, 2, 1].map((number) => `audiobeep${number}`),
    'exercise B',
  ]);
});

test('"Skip Warm Up" starts the workout, and the numbers count the next group in', () => {
  const p = runPlayer(aWorkout(warmUp(), plain('A')));
  p.time.pass(3000);
  expect(p.deck.current).toMatchObject({ count: 2, canGoBack: true, skipLabel: 'Skip Warm Up' });
  p.player.skipCountdown();
  expect(p.deck.current).toMatchObject({ title: 'Group 2', count: 2, isFirst: true });
  p.time.pass(2000);
  expect(p.shown).toBe('A1');
  expect(started(p)).toMatchObject({ workoutStarted: true, skippedWarmup: true });
  expect(p.count('Started Workout')).toBe(1);
});

test('"Back" of the first countdown closes the player, that of a later one leads to the preview', () => {
  const p = runPlayer(aWorkout(plain('A'), emom(2)));
  p.player.leaveCountdown();
  expect(p.left.splice(0)).toEqual(['hidden']);
  p.start();
  p.walkTo('countdown Group 2');
  p.player.leaveCountdown();
  expect(p.shown).toBe('preview Group 2');
  p.time.pass(60_000);
  expect(p.shown).toBe('preview Group 2');
});

test.each([
  ['Start', 'A1', (p: ReturnType<typeof runPlayer>) => p.player.forward()],
  ['Skip', 'B1', (p: ReturnType<typeof runPlayer>) => p.player.skipOptionalGroup()],
])('a workout that opens with an optional group: "%s" leads to %s', (_button, first, press) => {
  const p = runPlayer(aWorkout(optional(plain('A', { sets: 2 })), plain('B')));
  expect(p.deck.current).toMatchObject({ startLabel: 'Start Group 1', skipLabel: 'Skip Group 1' });
  press(p);
  expect(started(p).workoutStarted).toBe(true);
  p.player.finishCountdown();
  expect(p.shown).toBe(first);
  expect(p.count('Set Complete')).toBe(0);
});

test('two circuits: rounds are asked, a rest lies on the next preview, the totals go to the end', () => {
  const flow = { completionFlow: WorkoutCompletionFlow.CIRCUIT };
  const p = runPlayer({ ...aWorkout(circuit(2, 420, 30), circuit(1, 420, 30)), ...flow });
  p.walkTo('A1');
  p.next();
  p.next();
  expect([p.shown, p.deck.banner]).toEqual(['A2', { kind: 'rounds', text: '1 Round Completed!' }]);
  expect(p.listen(420).audiobeep).toEqual([415]);
  expect([p.shown, p.deck.overlay?.subtitle]).toEqual(['rounds', 'Circuit 1 Complete!']);
  p.player.overlayShown();
  expect(p.deck.current).toMatchObject({ rounds: '1', canConfirm: true });
  p.player.enter({ rounds: '' });
  p.player.confirm();
  expect(p.deck.current).toMatchObject({ kind: 'rounds', canConfirm: false });
  p.player.enter({ rounds: '2' });
  p.player.confirm();

  expect([p.shown, p.secondsShown]).toEqual(['preview Circuit 2', 30]);
  expect(p.deck.current).toMatchObject({ startLabel: 'Skip Rest' });
  p.time.pass(3000);
  expect(p.secondsShown).toBe(29);
  expect(p.listen(29).audiobeep).toEqual([24]);
  expect(p.deck.current).toMatchObject({ startLabel: 'Start' });

  p.walkTo('A1');
  p.time.pass(420_000);
  p.player.overlayShown();
  p.player.enter({ rounds: '3' });
  p.player.confirm();
  expect(p.finished).toMatchObject([
    { circuitGuideData: { totalCircuits: 2, totalRounds: 5, totalTimeOnAllCircuits: 840 } },
  ]);
});

test('a circuit that is skipped keeps its rounds; one that is begun again shows its preview', () => {
  const p = runPlayer(aWorkout(circuit(1, 60, 30), plain('B')));
  p.walkTo('A3');
  p.player.pause();
  p.player.restartCircuit();
  expect(p.shown).toBe('preview Circuit 1');
  p.walkTo('A3');
  p.player.pause();
  p.player.skipGroup();
  expect(p.shown).toBe('countdown Group 2');
  expect(p.store.getState().circuitInProgress.totalCircuitRounds).toBe(2);
});

test('after the last circuit a plain group follows a rest without a way back', () => {
  const p = runPlayer(aWorkout(circuit(1, 60, 30), plain('B')));
  p.walkTo('A1');
  p.time.pass(60_000);
  p.next();
  p.next();
  expect(p.shown).toBe('rest 30');
  expect(p.deck).toMatchObject({ previous: null, current: { footer: { canGoBack: false } } });
  expect(p.walk()).toEqual(['rest 30', 'B1']);
});

test('a group that may be finished early is passed, one for time is asked for its time', () => {
  const early = { can_finish_to_complete_group: true };
  const ofThree = group({ ...early, name: 'Three' }, ...plain('A').slots, ...plain('B').slots);
  const byTime = forTime(2, { rounds: 3, rest: 15 });
  const p = runPlayer(
    aWorkout(ofThree, { ...byTime, info: { ...byTime.info, ...early } }, plain('C')),
  );
  p.walkTo('A1');
  p.player.finishGroup();
  expect(p.shown).toBe('preview Group 2');
  p.walkTo('A1');
  p.time.pass(30_000);
  p.isDeckHeld = true;
  p.player.forward();
  p.player.finishGroup();
  p.isDeckHeld = false;
  p.settle();
  expect(p.deck.current).toMatchObject({ kind: 'rounds', seconds: 30 });
  p.ports.host.onMinimise();
  expect(p.deck.panel).toMatchObject({ kind: 'exercise', button: null });
  p.ports.host.onRestore();
  p.player.confirm();
  expect(p.shown).toBe('rest 15');
  p.next();
  p.player.leaveCountdown();
  p.player.forward();
  expect([p.shown, p.count('Set Complete')]).toEqual(['countdown Group 3', 0]);
});

test.each<[string, (p: ReturnType<typeof runPlayer>) => void, string]>([
  ['she returns to it', (p) => p.player.back(), 'B1 D1'],
  ['the app ends', (p) => p.restart(), 'rest 15 D1'],
  ['she logs one set more', (p) => p.addSet(), 'rest 15 D1'],
])('a group for time that she has ended stays ended when %s in its rest', (_what, happens, way) => {
  const p = runPlayer(aWorkout(forTime(2, { rounds: 3, rest: 15 }), plain('D')));
  p.walkTo('A1');
  p.player.finishGroup();
  p.walkTo('rest 15');
  happens(p);
  expect(p.walk().join(' ')).toBe(way);
});

describe('the end of a program workout', () => {
  const workout = { ...aWorkout(plain('A'), finisher()), is_guide_workout: true };
  const stretches = { ...aWorkout(plain('S')), id: 9 };

  async function atChoice() {
    const p = runPlayer(workout, { isGuide: true });
    p.stretchRoutine = stretches;
    p.walkTo('A1');
    await Promise.resolve();
    await Promise.resolve();
    p.next();
    expect(p.deck.current).toMatchObject({ kind: 'finisherChoice', finisher: true });
    return p;
  }

  test('the finisher, which is not offered again', async () => {
    const p = await atChoice();
    p.player.chooseFinisher();
    expect(p.walk()).toEqual(['F1']);
  });

  test('stretches in its place', async () => {
    const p = await atChoice();
    await Promise.all([p.player.chooseStretchRoutine(), p.player.chooseStretchRoutine()]);
    expect(started(p).stretchRoutineId).toBe(9);
    expect(p.walk()).toEqual(['S1']);
  });

  test('a routine that cannot be had leaves her the choice', async () => {
    const p = await atChoice();
    p.stretchRoutine = { ...stretches, exercises: [] };
    expect(await p.player.chooseStretchRoutine()).toMatch(/unable to retrieve .* for you\.$/);
    p.ports.store.actions.getWorkoutStretchRoutine = () => Promise.reject(new Error('No room'));
    expect(await p.player.chooseStretchRoutine()).toMatch(/for you\. Error: No room$/);
    p.player.chooseFinisher();
    expect(p.walk()).toEqual(['F1']);
  });

  test('neither of the two, which is told with the completion', async () => {
    const p = await atChoice();
    p.player.completeWorkout();
    p.player.completeWorkout();
    expect(started(p).skippedFinisher).toBe(true);
    expect(p.finished).toHaveLength(1);
    p.finished[0]?.onWorkoutComplete?.();
    expect([p.count('Skipped Finisher OR SR'), p.count('Workout Complete')]).toEqual([1, 2]);
  });
});

test("a competition's workout is reported with its planner entry, celebrated, and leads to the dashboard", async () => {
  const workout = {
    ...aWorkout(timed('A')),
    completionFlow: WorkoutCompletionFlow.COMPETITION_CHALLENGE,
  };
  const p = runPlayer(workout, { userWorkout: { id: 77, workout } });
  const finishWorkout = jest.fn(async () => undefined);
  p.finishWorkout = finishWorkout;
  p.walkTo('A1');
  p.next();
  p.next();
  await Promise.resolve();
  await Promise.resolve();
  expect(finishWorkout).toHaveBeenCalledTimes(1);
  expect(finishWorkout).toHaveBeenCalledWith(expect.objectContaining({ userWorkoutId: 77 }), false);
  expect(p.deck.overlay).toMatchObject({ title: 'Workout Complete!', endsWorkout: true });
  p.player.overlayShown();
  expect(p.left).toEqual(['dashboard']);
});
