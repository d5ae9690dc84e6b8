import { atZero, elapsed, paused, resumed, runningFrom, secondsLeft } from '../rules/clocks';
import { type ClockEvent, crossings } from '../rules/crossings';
import { isBenchmark, secondsOfSet, startsByItself } from '../rules/exerciseClock';
import { currentExercise } from '../rules/places';
import type { PlayerEngine } from './PlayerEngine';
import type { Clock, PlayerState } from './PlayerState';

/** After so long a silence between two ticks the app has slept. */
const SLEEP = 5000;

/** What the clocks have passed since they were last watched. */
export function watch(player: PlayerEngine): ClockEvent[] {
  keepTime(player);
  const { group } = player.state;
  // A browser goes on counting behind other tabs, but moves no deck.
  if (group?.kind === 'emom' && isAway(player)) return [];
  const from = player.watchedUntil;
  const to = player.now();
  player.watchedUntil = to;
  if (group?.kind === 'emom' && to - from > SLEEP) return wakeEmom(player, group, from, to);
  return crossings(player.view(), from, to);
}

/** When the clock of the phone was set back, the others go on from where they stood. */
export function keepTime(player: PlayerEngine) {
  const by = player.now() - player.watchedUntil;
  if (by >= 0) return;
  player.watchedUntil += by;
  const moved = ({ ran, since }: Clock): Clock => ({ ran, since: since && since + by });
  player.set(changeClocks(player.state, moved));
}

function isAway({ ports }: PlayerEngine) {
  const { appState } = ports.store.read().general;
  return appState === 'background' || appState === 'inactive';
}

/** The minute in which the app fell asleep is over. The minutes after it are not lost. */
function wakeEmom(
  player: PlayerEngine,
  group: NonNullable<PlayerState['group']>,
  from: number,
  to: number,
): ClockEvent[] {
  const { clock, seconds } = group;
  const minutesAt = (moment: number) =>
    Math.floor((seconds ?? 0) / 60 - elapsed(clock, moment) / 60_000);
  const minutes = Math.max(0, minutesAt(from));
  if (clock.since === null || minutes <= minutesAt(to)) return crossings(player.view(), from, to);
  const ran = ((seconds ?? 0) - minutes * 60) * 1000;
  player.set({ group: { ...group, clock: runningFrom(to, ran) } });
  // Asleep since the very beginning of a minute, she has it before her.
  if (ran <= elapsed(clock, from)) return [];
  return [minutes === 0 ? 'emomOver' : 'minuteOver'];
}

/** The clock of a set that begins: it runs at once where the group is timed. */
export function newSetClock(player: PlayerEngine): Clock {
  const view = player.view();
  return startsByItself(view, currentExercise(view)) ? runningFrom(player.now()) : atZero;
}

/** Between circuits the rest runs on the stage, on the preview of the next one. */
export type Clocks = Pick<PlayerState, 'setClock' | 'group' | 'rest' | 'stage'>;

const changeClocks = (
  { setClock, group, rest, stage }: PlayerState,
  change: (clock: Clock, name: keyof Clocks) => Clock,
): Clocks => ({
  setClock: change(setClock, 'setClock'),
  group: group && { ...group, clock: change(group.clock, 'group') },
  rest: rest && { ...rest, clock: change(rest.clock, 'rest') },
  stage:
    stage.kind === 'preview' && stage.rest
      ? { ...stage, rest: change(stage.rest, 'stage') }
      : stage,
});

/** Gives the clocks that ran. */
export function pauseClocks(player: PlayerEngine) {
  const running: (keyof Clocks)[] = [];
  const clocks = changeClocks(player.state, (clock, name) => {
    if (clock.since !== null) running.push(name);
    return paused(clock, player.now());
  });
  player.set(clocks);
  return running;
}

export const runClocks = (player: PlayerEngine, names: (keyof Clocks)[]) =>
  player.set(
    changeClocks(player.state, (clock, name) =>
      names.includes(name) ? resumed(clock, player.now()) : clock,
    ),
  );

/** Lets go on what goes on without her. A set that she has started herself waits for her. */
export function resumeClocks(player: PlayerEngine) {
  const view = player.view();
  const slot = currentExercise(view);
  const isSetRunning =
    !player.state.rest &&
    (startsByItself(view, slot) || (isBenchmark(slot) && secondsOfSet(view, slot) !== null));
  runClocks(player, isSetRunning ? ['setClock', 'group', 'rest'] : ['group', 'rest']);
}

/** Whether a rest has run its whole length. */
export const isRestOver = ({ state: { rest }, now }: PlayerEngine) =>
  !!rest && secondsLeft(rest.clock, rest.seconds, now()) === 0;
