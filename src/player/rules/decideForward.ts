import { EXERCISE_TYPE, ExerciseGroupingTypes } from '@/workout/enums';
import { canShowRepsWeightConfirmCard } from '@/workout/rules/benchmarkCards';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import type { StepBy } from '../engine/Player';
import type { PlayerView } from '../engine/PlayerState';
import { secondsLeft } from './clocks';
import { decideMove, decideMoveAfterGroup, decideMoveWhenFinished } from './decideMove';
import { isDoneInSides, isFirstSideDone } from './exerciseClock';
import { isGroupWithClock } from './groupWithClock';
import {
  backToBack,
  currentExercise,
  hasSetsLeft,
  isSameGroup,
  nextExercise,
  setIndexOf,
  setsOf,
} from './places';
import { isOnLastSet, restAfterSet } from './restAfterSet';
import type { ForwardStep } from './steps';

const { CIRCUIT, EMOM, FOR_TIME } = ExerciseGroupingTypes;

/** What a step forward means at this moment. It changes nothing. */
export function decideForward(view: PlayerView, by: StepBy, now: number): ForwardStep {
  const { stage, rest } = view.state;
  const slot = currentExercise(view);
  const type = getGroupingTypeForWorkoutExercise(slot);

  if (stage.kind === 'preview') return { kind: 'countIn', into: stage.into };
  if (stage.kind === 'confirm' && stage.card === 'rounds') return afterRoundsCard(view);
  if (stage.kind === 'confirm') return afterSet(view);
  if (rest) return goOn(view, setIndexOf(view, slot), by, now);

  if (asksForResult(view)) {
    const isTime = slot.exercise_type === EXERCISE_TYPE.UNTIL_FAILURE;
    return { kind: 'confirm', card: isTime ? 'time' : 'reps' };
  }
  const banked = minuteLeft(view, now);
  if (banked && by !== 'clock') return { kind: 'rest', seconds: banked };
  if (isFinished(view)) return { kind: 'move', to: decideMoveWhenFinished(view) };
  if (isDoneInSides(view, slot) && !isFirstSideDone(view, slot)) return { kind: 'secondSide' };
  if (type === FOR_TIME && isOnLastSet(view) && isGroupOver(view)) {
    return { kind: 'confirm', card: 'rounds' };
  }
  return afterSet(view, by, now);
}

/** A strength test does so once, and again when its clock has been started again. */
function asksForResult(view: PlayerView) {
  const slot = currentExercise(view);
  const { ran, since } = view.state.setClock;
  const { benchmarkResults } = view.store.workoutInProgress;
  const isDone = isFinished(view) && !!benchmarkResults[slot.id] && ran === 0 && since === null;
  return !isDone && canShowRepsWeightConfirmCard({ ...slot, sets: setsOf(view, slot) });
}

function afterSet(view: PlayerView, by: StepBy = 'button', now = 0): ForwardStep {
  const seconds = isFinished(view) ? 0 : restAfterSet(view);
  if (seconds > 0) return { kind: 'rest', seconds };
  return goOn(view, setIndexOf(view, currentExercise(view)) + 1, by, now);
}

/** Once a set and its rest are over. */
function goOn(view: PlayerView, done: number, by: StepBy, now: number): ForwardStep {
  const slot = currentExercise(view);
  const type = getGroupingTypeForWorkoutExercise(slot);
  if (isFinished(view) || isEmomOver(view, by, now)) {
    return { kind: 'move', to: decideMoveWhenFinished(view) };
  }
  const isPerSet = !backToBack(view, slot) && type !== EMOM && type !== CIRCUIT;
  if (isPerSet && done < setsOf(view, slot).length) return { kind: 'nextSet', set: done };
  return { kind: 'move', to: decideMove(view) };
}

/** A circuit is closed first, and has its own rest. */
function afterRoundsCard(view: PlayerView): ForwardStep {
  const isCircuit = getGroupingTypeForWorkoutExercise(currentExercise(view)) === CIRCUIT;
  const seconds = isCircuit ? 0 : restAfterSet(view, true);
  return seconds > 0 ? { kind: 'rest', seconds } : { kind: 'move', to: decideMoveAfterGroup(view) };
}

/** All is done of the exercise, or its group is over and has no clock any more: there is no set to end. */
export function isFinished(view: PlayerView) {
  const slot = currentExercise(view);
  const { group, stage } = view.state;
  if (!shouldUseRoundsWorkoutFlowFor(slot)) return !hasSetsLeft(view, slot);
  const isGroupLeft = stage.kind === 'exercise' && !!stage.isGroupLeft;
  return isGroupLeft || (isGroupWithClock(slot) && !group);
}

function isGroupOver(view: PlayerView) {
  const next = nextExercise(view);
  return !next || !isSameGroup(view, currentExercise(view), next);
}

/** The seconds that are left of a minute of an EMOM, 60 on the minute; null outside of one. */
export function minuteLeft({ state: { group } }: PlayerView, now: number) {
  if (group?.kind !== 'emom' || group.seconds === null) return null;
  const left = secondsLeft(group.clock, group.seconds, now);
  return left === 0 ? 0 : left % 60 || 60;
}

const isEmomOver = ({ state: { group } }: PlayerView, by: StepBy, now: number) =>
  by === 'clock' &&
  group?.kind === 'emom' &&
  secondsLeft(group.clock, group.seconds ?? 0, now) === 0;
