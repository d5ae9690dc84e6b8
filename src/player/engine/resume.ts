import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import { setCue } from '../rules/cues';
import { decideMove } from '../rules/decideMove';
import { currentExercise, setIndexOf, setsOf } from '../rules/places';
import { fromSnapshot } from '../rules/snapshot';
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
  returnToStretches(player, snapshot);
}

function takePlace(player: PlayerEngine, snapshot: WorkoutInProgressSnapshot) {
  const { actions } = player.ports.store;
  player.set(fromSnapshot(player.view(), snapshot, player.now()));
  const slot = currentExercise(player.view());
  const { group, rest, stage } = player.state;
  actions.storeActiveExercise(slot);
  if (isCircuitRounds(slot) && stage.kind !== 'preview') {
    if (group) actions.setActiveCircuit(circuitIndexOf(player, slot));
    else if (!rest) carryOutMove(player, decideMove(player.view()));
  }
  if (player.state.stage.kind === 'exercise') {
    player.after(EXERCISE_AUDIO, AFTER_START, () => announceWhereSheIs(player));
  }
}

/** The stretches that she had chosen are no part of the workout. They come after it, unless she has gone on already. */
async function returnToStretches(player: PlayerEngine, snapshot: WorkoutInProgressSnapshot) {
  const { position } = player.state;
  const { actions } = player.ports.store;
  const routine = await findStretchRoutine(player);
  const isWhereSheWas = ({ id }: { id: number }) => id === snapshot.currentWorkoutExerciseId;
  if (!routine?.exercises?.some(isWhereSheWas) || player.host.allExercises.some(isWhereSheWas))
    return;
  if (!player.isOpen || player.moving || player.state.position !== position) return;
  player.batch(() => {
    actions.storeStretchRoutine(routine);
    actions.setStretchOrFinisherChosen(true, { stretchRoutineId: routine.id });
    takePlace(player, snapshot);
  });
}

function announceWhereSheIs(player: PlayerEngine) {
  const view = player.view();
  const slot = currentExercise(view);
  const sets = setsOf(view, slot);
  const done = setIndexOf(view, slot);
  if (done === 0) announce(player, slot);
  else if (done < sets.length) say(player, setCue(view, sets, done));
}
