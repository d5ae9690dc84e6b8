import { aWorkout, emom, plain, superset } from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';

test('a superset runs set by set, with a rest after each pair', () => {
  const p = runPlayer(aWorkout(superset('A', 'B', { sets: 3, rest: 30 }), plain('C')));
  expect(p.walk()).toEqual(['A1', 'B1', 'rest 30', 'A2', 'B2', 'rest 30', 'A3', 'B3', 'C1']);
});

test('an EMOM changes exercise at each full minute, after a beep', () => {
  const e = runPlayer(aWorkout(emom(3, { rounds: 2 })));
  expect(e.changesAtSecondsLeft()).toEqual([300, 240, 180, 120, 60]);
  const f = runPlayer(aWorkout(emom(3, { rounds: 2 })));
  expect(f.beepsAtSecondsLeft()).toEqual([305, 245, 185, 125, 65]);
});
