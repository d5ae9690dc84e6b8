import type { WorkoutExercise } from '@/workout/types';
import { aWorkout, circuit, emom, forTime, hiit, plain, tabata, timed } from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';

test('a timed set beeps when 0:05 has stood for a second, and ends when 0:00 has', () => {
  const p = runPlayer(aWorkout(timed('A', { time: 40, sets: 2 })));
  p.walkTo('A1');
  p.time.pass(35_000);
  expect([p.secondsShown, p.hasBeeped()]).toEqual([5, false]);
  p.time.pass(1000);
  expect([p.secondsShown, p.hasBeeped()]).toEqual([4, true]);
  p.time.pass(4000);
  expect([p.secondsShown, p.shown]).toEqual([0, 'A1']);
  p.time.pass(1000);
  expect([p.secondsShown, p.shown]).toEqual([40, 'A2']);
});

test('ticks draw nothing', () => {
  const p = runPlayer(aWorkout(timed('A', { time: 120 })));
  p.walkTo('A1');
  const { deck } = p;
  const drawn = jest.fn();
  p.player.subscribe(drawn);
  p.time.pass(60_000);
  expect(drawn).not.toHaveBeenCalled();
  expect(p.deck).toBe(deck);
});

test('a pause of any length takes nothing from a set', () => {
  const p = runPlayer(aWorkout(timed('A', { time: 30 })));
  p.walkTo('A1');
  p.time.pass(13_000);
  p.player.pause();
  p.time.pass(120_000);
  expect([p.shown, p.secondsShown]).toEqual(['pause', 17]);
  p.player.closeCover();
  p.time.pass(7000);
  expect([p.shown, p.secondsShown]).toEqual(['A1', 10]);
});

test.each([
  ['a timed set', timed('A', { time: 30, sets: 2 }), 'A1'],
  ['a rest that ends by itself', tabata(1, { rounds: 2, rest: 30 }), 'rest 30'],
])('%s waits while she is asked why she quits', (_what, group, card) => {
  const p = runPlayer(aWorkout(group));
  p.walkTo(card);
  p.time.pass(13_000);
  p.ports.host.onMinimise();
  p.ports.host.quit();
  p.ports.host.onRestore();
  p.time.pass(120_000);
  expect(p.shown).toBe('quit');
  p.player.closeQuitCard();
  p.time.pass(16_000);
  expect(p.shown).toBe(card);
  p.time.pass(2000);
  expect(p.shown).toBe('A2');
});

test('the rest between two circuits waits while she is asked why she quits', () => {
  const p = runPlayer(aWorkout(circuit(1, 60), circuit(1, 60, 30)));
  p.walkTo('A1');
  p.time.pass(60_000);
  p.walkTo('preview Circuit 2');
  p.time.pass(12_000);
  p.ports.host.quit();
  p.time.pass(120_000);
  p.player.closeQuitCard();
  expect(p.secondsShown).toBe(20);
  p.time.pass(5000);
  expect(p.secondsShown).toBe(15);
});

test('who looks at an exercise from a paused rest ends the pause', () => {
  const p = runPlayer(aWorkout(emom(3), plain('D')));
  p.walkTo('A1');
  p.time.pass(30_000);
  p.player.forward();
  p.player.pause();
  p.openExercise(p.allExercises[3] as WorkoutExercise);
  p.time.pass(30_000);
  expect(p.shown).toBe('B1');
});

test.each([
  ['a timed set', timed('A', { time: 30, sets: 2 }), 'A1', 30],
  ['a rest', tabata(1, { rounds: 2, rest: 30 }), 'rest 30', 30],
  ['a minute of an EMOM', emom(2), 'A1', 60],
])('%s ends in time, although the clock of the phone is set back', (_what, group, card, length) => {
  const p = runPlayer(aWorkout(group));
  p.walkTo(card);
  p.time.pass(10_000);
  p.time.setClock(-3_600_000);
  p.player.pause();
  p.player.closeCover();
  p.time.pass((length - 11) * 1000);
  expect(p.shown).toBe(card);
  p.time.pass(3000);
  expect(p.shown).not.toBe(card);
});

test('a timed set waits while she looks for another exercise', () => {
  const p = runPlayer(aWorkout(timed('A', { time: 30 }), plain('B')));
  p.walkTo('A1');
  p.time.pass(10_000);
  p.player.open('swap');
  p.time.pass(60_000);
  p.player.closeCover();
  expect([p.shown, p.secondsShown]).toEqual(['A1', 20]);
  p.time.pass(21_000);
  expect(p.shown).toBe('countdown Group 2');
});

test('a HIIT exercise works and rests in turns until she goes on', () => {
  const p = runPlayer(aWorkout(hiit('A', 20, 10), plain('B')));
  p.walkTo('A1');
  p.player.play();
  const heard = p.listen(60);
  expect(heard).toEqual({
    audiobeep: [16, 26, 46, 56],
    audiostartworkout: [1, 31],
    audiorest: [20, 50],
  });
  p.time.pass(21_000);
  expect(p.shown).toBe('rest 10');
  p.player.back();
  expect([p.shown, p.secondsShown]).toEqual(['A1', 0]);
});

test('a rest beeps five seconds before its end; a timed group goes on by itself, others wait', () => {
  const p = runPlayer(
    aWorkout(tabata(1, { rounds: 2, rest: 10 }), plain('B', { sets: 2, rest: 10 })),
  );
  p.walkTo('rest 10');
  expect(p.listen(9).audiobeep).toEqual([5]);
  p.time.pass(1000);
  expect(p.shown).toBe('A2');
  p.walkTo('B1');
  p.next();
  p.time.pass(60_000);
  expect(p.shown).toBe('rest 10');
  expect(p.deck.current).toMatchObject({ footer: { label: 'Next Exercise' } });
});

test('an EMOM changes exercise at each full minute that is left, after a beep', () => {
  const aRun = () => runPlayer(aWorkout(emom(3, { rounds: 2 })));
  expect(aRun().changesAtSecondsLeft()).toEqual([300, 240, 180, 120, 60]);
  expect(aRun().beepsAtSecondsLeft()).toEqual([305, 245, 185, 125, 65]);
});

test('what is left of a minute is a rest; each minute is written down, the last one too', () => {
  const p = runPlayer(aWorkout(emom(2, { rounds: 1 }), plain('C')));
  p.walkTo('A1');
  p.time.pass(35_000);
  p.player.forward();
  expect(p.shown).toBe('rest 25');
  p.player.forward();
  p.time.pass(24_000);
  expect(p.shown).toBe('rest 25');
  p.time.pass(1000);
  expect(p.shown).toBe('B1');
  p.time.pass(60_000);
  expect(p.shown).toBe('countdown Group 2');
  expect(p.logged.map(({ sets }) => sets?.[0]?.time)).toEqual([35, 60]);
});

test('a minute that ends while her step is on its way leads to the next exercise', () => {
  const p = runPlayer(aWorkout(emom(3)));
  p.walkTo('A1');
  p.time.pass(57_500);
  p.isDeckHeld = true;
  p.player.forward();
  p.time.pass(3000);
  p.settle();
  expect(p.shown).toBe('B1');
});

test('the deck does not move for a rest that would be over before it has come', () => {
  const p = runPlayer(aWorkout(emom(3)));
  p.walkTo('A1');
  p.time.pass(58_500);
  const snapTo = jest.spyOn(p.ports.deck, 'snapTo');
  p.player.forward();
  expect(snapTo).not.toHaveBeenCalled();
});

test.each([
  ['a phone sleeps', 'sleep'],
  ['a browser goes on counting', 'pass'],
] as const)('only the minute in which she left the app is over: %s', (_what, goBy) => {
  const p = runPlayer(aWorkout(emom(5)));
  p.walkTo('A1');
  p.time.pass(150_000);
  p.setAppState('background');
  p.time[goBy](20_000);
  p.setAppState('active');
  expect([p.shown, p.secondsShown]).toEqual(['C1', 130]);
  p.setAppState('background');
  p.time[goBy](180_000);
  p.setAppState('active');
  expect([p.shown, p.secondsShown]).toEqual(['D1', 120]);
});

test('the stopwatch of a group that is done for time runs through rests, and stops with its last set', () => {
  const p = runPlayer(aWorkout(forTime(2, { rounds: 2, rest: 20 }), plain('C')));
  p.walkTo('A1');
  const way = Array.from({ length: 7 }, () => {
    p.time.pass(10_000);
    p.next();
    return p.shown;
  });
  expect(way).toEqual(['rest 20', 'B1', 'rest 20', 'A2', 'rest 20', 'B2', 'rounds']);
  p.time.pass(100_000);
  expect(p.deck.current).toMatchObject({ asks: 'time', seconds: 70, canConfirm: true });
  p.player.confirm();
  expect(p.shown).toBe('rest 20');
  p.next();
  expect(p.shown).toBe('countdown Group 2');
  expect(p.count('Set Complete')).toBe(4);
  p.walk();
  expect(p.finished[0]?.completedWorkoutGroupData).toMatchObject({ 1: { totalTimeSpent: 70 } });
});
