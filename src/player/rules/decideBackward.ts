import { ExerciseConstants } from '@/constants/exerciseConstants';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import type { PlayerView } from '../engine/PlayerState';
import { elapsed } from './clocks';
import { isDoneInSides, isFirstSideDone, isHiit } from './exerciseClock';
import {
  currentExercise,
  exerciseAt,
  groupKey,
  isFirstOfGroup,
  isSameGroup,
  roundsOf,
  setBySet,
  setIndexOf,
  setsOf,
} from './places';
import type { BackwardStep } from './steps';

const { FINISHER, STRETCH_AND_RECOVER } = ExerciseConstants.exerciseGroup;
const { ROUNDS } = ExerciseGroupingTypes;

/** What a step back means at this moment; null where there is no way back. */
export function decideBackward(view: PlayerView, now: number): BackwardStep | null {
  const { stage, rest, position, group, setClock } = view.state;
  const { current } = position;
  const slot = currentExercise(view);
  const done = setIndexOf(view, slot);

  if (stage.kind === 'confirm') return stage.card === 'rounds' ? null : { kind: 'closeCard' };
  // A minute that has passed does not come back.
  if (stage.kind !== 'exercise' || group?.kind === 'emom') return null;
  if (rest)
    return rest.canGoBack ? { kind: 'set', index: current, set: Math.max(0, done - 1) } : null;
  if (isHiit(slot) && elapsed(setClock, now) > 0) return { kind: 'resetClock' };

  const pair = setBySet(view, slot);
  const isReopened = pair?.isLast && done >= setsOf(view, slot).length;
  if (pair && pair.position > 0 && !isReopened) return toExercise(view, current - 1);
  if (done > 0 && !shouldUseRoundsWorkoutFlowFor(slot)) {
    const index = pair?.position === 0 ? current + pair.exercises.length - 1 : current;
    return { kind: 'set', index, set: done - 1 };
  }
  if (isDoneInSides(view, slot) && isFirstSideDone(view, slot)) return { kind: 'firstSide' };
  return position.previous < 0 || isClosed(view) ? null : toExercise(view, position.previous);
}

/** What lies before some exercises is over for good. */
function isClosed(view: PlayerView) {
  const slot = currentExercise(view);
  const { currentActiveRound: round } = view.store.workoutInProgress;
  return (
    isFirstOfGroup(view, slot) && round === 0 && isClosedBefore(view, view.state.position.current)
  );
}

/** Whether there is no way back from the first exercise of this group, in its first round. */
export function isClosedBefore(view: PlayerView, index: number) {
  const slot = exerciseAt(view, index);
  const before = exerciseAt(view, index - 1);
  const key = slot?.exercise_group;
  return (
    key === FINISHER ||
    key === STRETCH_AND_RECOVER ||
    getGroupingTypeForWorkoutExercise(slot) === ROUNDS ||
    isCircuitRounds(slot) ||
    isCircuitRounds(before)
  );
}

function toExercise(view: PlayerView, index: number): BackwardStep {
  return { kind: 'exercise', index, round: roundBefore(view, index) };
}

/** The round that she comes back to: the one before, or that in which she left another group. */
export function roundBefore(view: PlayerView, index: number) {
  const { currentActiveRound: round } = view.store.workoutInProgress;
  const slot = currentExercise(view);
  const target = exerciseAt(view, index);
  if (!target) return round;
  if (!isSameGroup(view, slot, target)) return roundAsLeft(view, index);
  const isOverStart = shouldUseRoundsWorkoutFlowFor(slot) && isFirstOfGroup(view, slot);
  return isOverStart ? Math.max(0, round - 1) : round;
}

/** A group that runs in rounds is left in its last one, unless it was interrupted. */
function roundAsLeft(view: PlayerView, index: number) {
  const slot = exerciseAt(view, index);
  if (!slot || !shouldUseRoundsWorkoutFlowFor(slot)) return 0;
  return view.state.logs.rounds[groupKey(slot)] ?? roundsOf(slot) - 1;
}
