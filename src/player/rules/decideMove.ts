import { ExerciseConstants } from '@/constants/exerciseConstants';
import { WorkoutCompletionFlow } from '@/workout/enums';
import { shouldDisplayGroupPreview } from '@/workout/rules/exerciseGroups';
import { shouldUseRoundsWorkoutFlowFor } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { isBenchmark } from './exerciseClock';
import { currentExercise, exerciseAt, groupBounds, isLastOfGroup, isSameGroup } from './places';
import type { Move, WayIntoGroup } from './steps';

const { FINISHER } = ExerciseConstants.exerciseGroup;

export const isFinisher = ({ exercise_group }: WorkoutExercise) => exercise_group === FINISHER;

/** Where she goes when nothing is left to do of the exercise. */
export function decideMove(view: PlayerView, index = view.state.position.next): Move {
  const slot = currentExercise(view);
  const next = exerciseAt(view, index);
  if (!next) return canChooseAtEnd(view, slot) ? { kind: 'finisherChoice' } : { kind: 'end' };
  if (isSameGroup(view, slot, next)) {
    const newRound = shouldUseRoundsWorkoutFlowFor(slot) && isLastOfGroup(view, slot);
    return { kind: 'exercise', index, newRound };
  }
  if (isFinisher(next) && isChoiceOpen(view)) return { kind: 'finisherChoice' };
  return wayInto(view, index);
}

/** Every group is counted in. Some are introduced before. */
export function wayInto(view: PlayerView, index: number): WayIntoGroup {
  const slot = exerciseAt(view, index);
  if (!slot || !shouldDisplayGroupPreview(slot)) return { kind: 'countdown', into: index };
  return { kind: 'preview', into: groupBounds(view, slot).first };
}

/** Where she goes from the last exercise of her group, whatever is left of it. */
export const decideMoveAfterGroup = (view: PlayerView) =>
  decideMove(view, groupBounds(view, currentExercise(view)).end);

/** Where she goes from a finished exercise. A group that runs in rounds is over with it, however many are left. */
export const decideMoveWhenFinished = (view: PlayerView) =>
  shouldUseRoundsWorkoutFlowFor(currentExercise(view))
    ? decideMoveAfterGroup(view)
    : decideMove(view);

/** At the end of a program's workout she chooses between its finisher and a stretch routine, once. */
const isChoiceOpen = ({ state, store, host }: PlayerView) =>
  !!host.isGuide &&
  !host.offline &&
  state.hasStretchRoutine &&
  !store.workouts.activeWorkout.stretchOrFinisherChosen;

const canChooseAtEnd = (view: PlayerView, slot: WorkoutExercise) =>
  isChoiceOpen(view) &&
  view.host.workout.completionFlow !== WorkoutCompletionFlow.COMPETITION_CHALLENGE &&
  !isFinisher(slot) &&
  !isBenchmark(slot);
