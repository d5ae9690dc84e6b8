import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import { setCue } from '../rules/cues';
import { isFinished } from '../rules/decideForward';
import { decideMoveWhenFinished } from '../rules/decideMove';
import { currentExercise, setIndexOf, setsOf } from '../rules/places';
import { atLastBegun, fromSnapshot } from '../rules/snapshot';
import { circuitIndexOf, findStretchRoutine } from './groups';
import { saveLog } from './log';
import { carryOutMove } from './moves';
import type { PlayerEngine } from './PlayerEngine';
import { announce, EXERCISE_AUDIO, say } from './voice';

const AFTER_START = 50;

/** Goes on with a workout that was interrupted. */
export function resume(player: PlayerEngine, snapshot: WorkoutInProgressSnapshot) {
  const { actions } = player.ports.store;
  player.cancel('countdown');
  player.moving = null;
  actions.setAlternativeExercises(player.host.workout.id, snapshot.preferences);
  // She may have been typing when the app ended.
  for (const typed of player.host.allExercises) saveLog(player, typed);
  actions.workoutStarted({ value: true });
  actions.resumeWorkoutInProgress({
    activeSetIndexMap: snapshot.activeSetIndexMap,
    eachSideExerciseMap: snapshot.eachSideExerciseMap,
    currentActiveRound: snapshot.currentActiveRound,
    benchmarkResults: snapshot.benchmarkResults,
    userWorkout: snapshot.userWorkout,
  });
  takePlace(player, snapshot);
  goOnWithRoutine(player, snapshot);
}

function takePlace(player: PlayerEngine, snapshot: WorkoutInProgressSnapshot) {
  const { actions } = player.ports.store;
  player.set(fromSnapshot(player.view(), snapshot, player.now()));
  const slot = currentExercise(player.view());
  const { group, stage } = player.state;
  actions.storeActiveExercise(slot);
  if (group?.kind === 'circuit') actions.setActiveCircuit(circuitIndexOf(player, slot));
  if (stage.kind === 'exercise') {
    player.after(EXERCISE_AUDIO, AFTER_START, () => announceWhereSheIs(player));
  }
}

/**
 * With the routine it is known what follows the workout: the choice, or the stretches that she had chosen, which are no
 * part of it. Without an answer she may have been in these, and waits where she is. Who has gone on already is not
 * called back.
 */
async function goOnWithRoutine(player: PlayerEngine, snapshot: WorkoutInProgressSnapshot) {
  const { position } = player.state;
  const { actions } = player.ports.store;
  const routine = await findStretchRoutine(player);
  const { cover, position: positionNow, stage } = player.state;
  const isWaiting = stage.kind === 'exercise' && positionNow === position && !cover;
  if (!player.isOpen || player.moving || !isWaiting) return;
  const isWhereSheWas = ({ id }: { id: number }) => id === snapshot.currentWorkoutExerciseId;
  player.batch(() => {
    if (player.host.allExercises.some(isWhereSheWas)) {
      leaveFinishedCircuit(player);
    } else if (routine?.exercises?.some(isWhereSheWas)) {
      actions.storeStretchRoutine(routine);
      actions.setStretchOrFinisherChosen(true, { stretchRoutineId: routine.id });
      takePlace(player, snapshot);
    } else if (routine !== undefined) {
      resume(player, atLastBegun(player.view(), snapshot));
    }
  });
}

/** A circuit that is over leads on by itself, but not out of the workout: she may have left something before it. */
function leaveFinishedCircuit(player: PlayerEngine) {
  const view = player.view();
  const isAtCircuit = isCircuitRounds(currentExercise(view)) && !view.state.rest;
  if (!isAtCircuit || !isFinished(view)) return;
  const move = decideMoveWhenFinished(view);
  if (move.kind !== 'end') carryOutMove(player, move);
}

function announceWhereSheIs(player: PlayerEngine) {
  const view = player.view();
  if (isFinished(view)) return;
  const slot = currentExercise(view);
  const sets = setsOf(view, slot);
  const done = setIndexOf(view, slot);
  if (done === 0) announce(player, slot);
  else if (done < sets.length) say(player, setCue(view, sets, done));
}
