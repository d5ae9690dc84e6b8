import type { Workout } from '@/workout/types';
import {
  aWorkout,
  benchmark,
  finisher,
  named,
  plain,
  repMax,
  rounds,
  superset,
  tabata,
  timed,
  triset,
  warmUp,
} from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';

const D = plain('D');

test.each<[string, Workout, string]>([
  [
    'sets with rests between them',
    aWorkout(plain('A', { sets: 2, rest: 30 }), D),
    'A1 rest 30 A2 D1',
  ],
  [
    'a superset set by set',
    aWorkout(superset('A', 'B', { sets: 3, rest: 30 }), D),
    'A1 B1 rest 30 A2 B2 rest 30 A3 B3 D1',
  ],
  ['a superset of a single set', aWorkout(superset('A', 'B'), D), 'A1 B1 D1'],
  [
    'a triset',
    aWorkout(triset('A', 'B', 'C', { sets: 2, rest: 30 }), D),
    'A1 B1 C1 rest 30 A2 B2 C2 D1',
  ],
  [
    'rounds, with the rest before the next group',
    aWorkout(rounds(2, { rounds: 2, rest: 15 }), D),
    'A1 rest 15 B1 rest 15 A2 rest 15 B2 rest 15 D1',
  ],
  ['rounds of one exercise', aWorkout(rounds(1, { rounds: 3 }), D), 'A1 A2 A3 D1'],
  ['a group without a number of rounds', aWorkout(rounds(2), D), 'A1 B1 D1'],
  [
    'a Tabata',
    aWorkout(tabata(2, { rounds: 2, rest: 10 }), D),
    'A1 rest 10 B1 rest 10 A2 rest 10 B2 rest 10 D1',
  ],
  [
    'both sides of a timed set',
    aWorkout(timed('A', { sets: 2, bothSides: true })),
    'A1 A1 second side A2 A2 second side',
  ],
  ['both sides at once without a time', aWorkout(plain('A', { bothSides: true }), D), 'A1 D1'],
  [
    'strength tests',
    aWorkout(benchmark('TIME'), benchmark('REPS', 'B'), benchmark('WEIGHT', 'C')),
    'A1 B1 C1',
  ],
  ['the way up to a rep max', aWorkout(repMax([12, 8, 5], 90)), 'A1 rest 90 A2 rest 90 A3'],
  ['the last set, with its rest', aWorkout(rounds(1, { rest: 20 })), 'A1 rest 20'],
  ['a finisher without a choice', aWorkout(warmUp(), finisher()), 'W1 F1'],
])('%s', (_name, workout, way) => {
  const p = runPlayer(workout, { isGuide: true });
  expect(p.walk().join(' ')).toBe(way);
  expect(p.finished).toHaveLength(1);
});

test('without the rest timer only a Tabata rests', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2, rest: 30 }), tabata(2, { rest: 10 })));
  p.switchOff('disableRestTimer');
  expect(p.walk()).toEqual(['A1', 'A2', 'A1', 'rest 10', 'B1', 'rest 10']);
});

test('the way back: the partner before, a set that is done, the exercise before as it was left', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2 }), superset('B', 'C', { sets: 2 })));
  const forward = (steps: number) => Array.from({ length: steps }, () => p.next());
  const back = () => {
    p.player.back();
    return p.shown;
  };
  forward(1);
  expect(back()).toBe('A1');
  forward(1);
  expect(back()).toBe('A1');
  expect(p.heard.at(-1)).toBe('exercise A');
  forward(6);
  expect(p.shown).toBe('C2');
  expect([back(), back(), back(), back(), back(), back()]).toEqual([
    'B2',
    'C1',
    'B1',
    'A3',
    'A2',
    'A1',
  ]);
});

test('from a rest she comes back to the set before it; a finished exercise is passed without a set', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2, rest: 30 }), plain('B')));
  p.next();
  p.next();
  expect(p.shown).toBe('rest 30');
  p.player.back();
  expect(p.shown).toBe('A1');
  p.walkTo('B1');
  const before = p.count('Set Complete');
  p.player.back();
  p.player.forward();
  expect(p.shown).toBe('countdown Group 2');
  expect(p.count('Set Complete')).toBe(before);
});

test('a strength test that is done keeps its result when she passes it again, and takes a new one', () => {
  const p = runPlayer(aWorkout(benchmark('TIME'), named('Abs', plain('B'))));
  const result = () => Object.values(p.store.getState().workoutInProgress.benchmarkResults)[0];
  const holdFor = (seconds: number) => {
    p.player.play();
    p.time.pass(seconds * 1000);
    p.player.forward();
    p.player.confirm();
  };
  p.walkTo('A1');
  holdFor(95);
  p.walkTo('B1');
  p.player.back();
  p.player.forward();
  expect([p.shown, result()?.time]).toEqual(['countdown Abs', 95]);
  p.walkTo('B1');
  p.player.back();
  holdFor(120);
  expect([p.shown, result()?.time]).toEqual(['countdown Abs', 120]);
});

test('"Back" of a countdown leads to the last round, which is not done once more', () => {
  const p = runPlayer(aWorkout(rounds(1, { rounds: 2, rest: 15 }), named('Abs', plain('B'))));
  p.walkTo('countdown Abs');
  p.player.leaveCountdown();
  expect(p.shown).toBe('A2');
  p.player.forward();
  expect([p.shown, p.count('Set Complete')]).toEqual(['countdown Abs', 2]);
});

test('a press, a swipe and a clock move the deck one step at a time', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 5 })));
  p.next();
  p.isDeckHeld = true;
  p.player.forward();
  p.player.forward('swipe');
  p.player.back();
  p.player.open('method');
  p.player.pause();
  expect(p.shown).toBe('A1');
  p.settle();
  expect(p.shown).toBe('A2');
});

test('no swipe ends the workout from its last rest, only the button', () => {
  const p = runPlayer(aWorkout(rounds(1, { rest: 20 })));
  p.walkTo('rest 20');
  p.player.forward('swipe');
  expect([p.shown, p.isOver]).toEqual(['rest 20', false]);
  p.player.skipRest();
  expect(p.isOver).toBe(true);
});

test('a set that she adds in the rest is still done', () => {
  const p = runPlayer(aWorkout(superset('A', 'B', { rest: 30, sets: 2 }), plain('C')));
  p.walkTo('B2');
  p.addSet();
  expect(p.walk()).toEqual(['B2', 'rest 30', 'A3', 'B3', 'C1']);
});
