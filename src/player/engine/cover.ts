import { paused, resumed } from '../rules/clocks';
import { isTimedGroup } from '../rules/exerciseClock';
import { currentExercise, shownExercise } from '../rules/places';
import { exerciseProps, pauseProps, programName } from '../rules/tracking';
import { pauseClocks, resumeClocks } from './clock';
import { saveLog } from './log';
import type { PlayerEngine } from './PlayerEngine';
import type { Cover } from './PlayerState';
import { hasStarted } from './save';
import { setsChanged } from './sets';
import { track } from './track';

/** Lays a card over the deck, unless it moves. A timed set waits while she looks for another exercise. */
export function openCover(player: PlayerEngine, cover: Exclude<Cover, 'pause'>) {
  if (player.moving) return;
  const view = player.view();
  const slot = currentExercise(view);
  const { customer } = player.ports.track;
  dropCover(player);
  if (cover === 'method') {
    const program = view.host.userWorkout?.is_guide_workout && programName(view);
    track(player, 'Exercise Instructions Viewed', {
      'Workout Name': view.host.workout.name,
      'Exercise Name': shownExercise(view, slot).name,
      ...(program && { 'Guide Name': program }),
    });
  } else if (cover === 'weightTracker') {
    track(player, 'Weight Tracker Activated');
    customer('Weight Tracker Opened', exerciseProps(view, slot));
  } else if (cover === 'swap') {
    const { setClock } = player.state;
    player.isSetWaiting = setClock.since !== null && isTimedGroup(slot);
    if (player.isSetWaiting) player.set({ setClock: paused(setClock, player.now()) });
    customer('Alternative Exercise Opened', exerciseProps(view, slot));
  }
  player.set({ cover });
}

/** Takes away what lies over the deck, whoever wants to. What she has logged is kept. */
export function dropCover(player: PlayerEngine) {
  const { cover } = player.state;
  if (!cover) return;
  if (cover === 'weightTracker') saveLog(player);
  player.set({ cover: null });
  if (cover === 'swap' && player.isSetWaiting) {
    player.set({ setClock: resumed(player.state.setClock, player.now()) });
  }
}

/** The button "Back". Without a cover it leads out of an exercise that she has a look at before the workout. */
export function closeCover(player: PlayerEngine) {
  const { cover } = player.state;
  if (!cover && !hasStarted(player)) player.ports.host.hide();
  if (cover === 'pause') {
    player.ports.track.customer('Workout Paused', { workout_is_paused: false });
    resumeClocks(player);
  }
  dropCover(player);
  // The exercise that she has chosen has sets of its own.
  if (cover === 'swap') setsChanged(player);
}

export function pause(player: PlayerEngine) {
  if (player.moving) return;
  dropCover(player);
  pauseClocks(player);
  track(player, 'Workout Paused', pauseProps(player.view(), player.now()));
  player.ports.track.customer('Workout Paused', { workout_is_paused: true });
  player.set({ cover: 'pause' });
}

/** Starts the clock of the exercise, or lets all clocks go on. */
export function play(player: PlayerEngine) {
  const { group, setClock, rest } = player.state;
  const isPaced = !!rest || (!!group && group.kind !== 'forTime');
  if (player.state.cover === 'pause') player.set({ cover: null });
  resumeClocks(player);
  if (!isPaced) player.set({ setClock: resumed(setClock, player.now()) });
}
