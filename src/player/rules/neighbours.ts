import { ExerciseGroupingTypes } from '@/workout/enums';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerState, PlayerView } from '../engine/PlayerState';
import {
  exerciseAt,
  groupBounds,
  isFirstOfGroup,
  isLastOfGroup,
  roundsOf,
  setBySet,
  setIndexOf,
  setsOf,
} from './places';

const { CIRCUIT } = ExerciseGroupingTypes;

/** Whether the group begins again after this round. A circuit does until its time is up. */
export const hasRoundsLeft = (slot: WorkoutExercise, round: number) =>
  shouldUseRoundsWorkoutFlowFor(slot) &&
  (getGroupingTypeForWorkoutExercise(slot) === CIRCUIT || round < roundsOf(slot) - 1);

/**
 * What comes after and before an exercise that is done now. `round` and `set` are those in which it is done: after a
 * move the round can be another one, and during a rest the set is the one before.
 */
export function neighbours(
  view: PlayerView,
  index: number,
  {
    round = view.store.workoutInProgress.currentActiveRound,
    set,
  }: { round?: number; set?: number } = {},
): PlayerState['position'] {
  const slot = exerciseAt(view, index);
  const beside = { current: index, next: index + 1, previous: index - 1 };
  if (!slot) return beside;

  const pair = setBySet(view, slot);
  if (pair) {
    const last = pair.exercises.length - 1;
    const current = set ?? setIndexOf(view, slot);
    const isAgain = pair.isLast && current + 1 < setsOf(view, slot).length;
    return {
      ...beside,
      ...(isAgain && { next: index - last }),
      ...(pair.position === 0 && current > 0 && { previous: index + last }),
    };
  }

  const { first, end } = groupBounds(view, slot);
  return {
    ...beside,
    ...(isLastOfGroup(view, slot) && hasRoundsLeft(slot, round) && { next: first }),
    ...(shouldUseRoundsWorkoutFlowFor(slot) &&
      isFirstOfGroup(view, slot) &&
      round > 0 && { previous: end - 1 }),
  };
}

/** During a rest: what came next before the set that is done. */
export function placeInRest(view: PlayerView, index: number) {
  const slot = exerciseAt(view, index);
  return neighbours(view, index, slot && { set: setIndexOf(view, slot) - 1 });
}
