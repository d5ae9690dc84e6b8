import { ExerciseConstants } from '@/constants/exerciseConstants';
import { WorkoutExerciseTypes } from '@/constants/texts';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { canUseTimerUntilGroupFinishesFor } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import { decideMoveAfterGroup, wayInto } from '../rules/decideMove';
import { currentExercise, exerciseAt, groupBounds } from '../rules/places';
import type { Move } from '../rules/steps';
import { circuitTimeUp, closeCircuit, goOnAfterCircuit } from './circuit';
import { openConfirmation } from './confirm';
import { finishCountdown } from './countdown';
import { dropCover } from './cover';
import { startWorkout } from './groups';
import { carryOutMove } from './moves';
import type { PlayerEngine } from './PlayerEngine';
import { hasStarted, save } from './save';
import { track } from './track';

const { WARM_UP } = ExerciseConstants.exerciseGroup;

/** Puts her at the end of a group, and tells where it goes on. */
function passGroup(player: PlayerEngine, slot: WorkoutExercise): Move {
  const { end } = groupBounds(player.view(), slot);
  player.set({ position: { current: end - 1, next: end, previous: end - 2 } });
  return decideMoveAfterGroup(player.view());
}

function startWithout(player: PlayerEngine, slot: WorkoutExercise) {
  if (hasStarted(player)) return;
  const isWarmUp = slot.exercise_group === WARM_UP;
  if (isWarmUp) {
    player.ports.track.customer('Exercise Skipped', {
      exercise_type: WorkoutExerciseTypes.WARM_UP,
    });
  }
  startWorkout(player, isWarmUp);
}

/** The skip button of a countdown. After a warm-up the numbers go on, and count the next group in. */
export function skipCountdown(player: PlayerEngine) {
  const { stage } = player.state;
  const slot = stage.kind === 'countdown' && exerciseAt(player.view(), stage.into);
  if (stage.kind !== 'countdown' || !slot) return;
  if (slot.exercise_group !== WARM_UP) {
    finishCountdown(player);
    return;
  }
  startWithout(player, slot);
  track(player, `Skip ${slot.workout_group?.name} On Countdown`, { 'Circuit Guide': false });
  const move = passGroup(player, slot);
  if (move.kind === 'countdown') {
    player.set({ stage: { ...stage, into: move.into } });
  } else {
    player.cancel('countdown');
    carryOutMove(player, move);
  }
  save(player);
}

/** "Back" of a countdown. Before the workout it closes the player. */
export function leaveCountdown(player: PlayerEngine) {
  const { stage } = player.state;
  if (stage.kind !== 'countdown') return;
  player.cancel('countdown');
  player.ports.sound.stop();
  if (!hasStarted(player)) {
    player.ports.host.hide();
    return;
  }
  const way = wayInto(player.view(), stage.into);
  player.set({
    stage:
      way.kind === 'preview' ? { ...way, rest: null } : { kind: 'exercise', isGroupLeft: true },
  });
}

export function skipOptionalGroup(player: PlayerEngine) {
  const { stage } = player.state;
  const slot = stage.kind === 'preview' && exerciseAt(player.view(), stage.into);
  if (!slot) return;
  startWithout(player, slot);
  carryOutMove(player, passGroup(player, slot));
  save(player);
}

/** The skip button of the pause card. Of a circuit the rounds that are done count. */
export function skipGroup(player: PlayerEngine) {
  const slot = currentExercise(player.view());
  dropCover(player);
  if (isCircuitRounds(slot)) {
    closeCircuit(player, player.ports.store.read().workoutInProgress.currentActiveRound, true);
    goOnAfterCircuit(player, true, (move) => carryOutMove(player, move));
  } else {
    track(player, `Skip ${slot.workout_group?.name} From Pause Menu`, { 'Circuit Guide': false });
    carryOutMove(player, passGroup(player, slot));
  }
  save(player);
}

/** "Finish": the group ends before its time. */
export function finishGroup(player: PlayerEngine) {
  const slot = currentExercise(player.view());
  if (player.state.stage.kind !== 'exercise') return;
  // The step that was on its way is not taken any more.
  player.moving = null;
  if (isCircuitRounds(slot)) {
    circuitTimeUp(player);
    return;
  }
  const move = passGroup(player, slot);
  if (canUseTimerUntilGroupFinishesFor(slot)) openConfirmation(player, 'rounds');
  else carryOutMove(player, move);
  save(player);
}

/** The circuit begins again, at its preview. */
export function restartCircuit(player: PlayerEngine) {
  const view = player.view();
  const slot = currentExercise(view);
  dropCover(player);
  player.ports.store.actions.restartCircuit(slot.exercise_group);
  carryOutMove(player, { kind: 'preview', into: groupBounds(view, slot).first });
  save(player);
}
