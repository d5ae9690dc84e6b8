import { ExerciseGroupingTypes } from '../enums';
import type { WorkoutExercise } from '../types';

const { CIRCUIT, EMOM, FOR_TIME, ROUNDS, TABATA } = ExerciseGroupingTypes;

type Slot = Pick<WorkoutExercise, 'workout_group'>;

/** How the group of an exercise is done; empty when nothing says so. */
export function getGroupingTypeForWorkoutExercise(slot?: Slot | null) {
  const type: unknown = slot?.workout_group?.grouping_type;
  return typeof type === 'string' ? type : '';
}

const inRounds: string[] = [FOR_TIME, CIRCUIT, EMOM, TABATA, ROUNDS];

/** Whether the player goes through the group again and again, instead of set by set. */
export const shouldUseRoundsWorkoutFlowFor = (slot?: Slot | null) =>
  inRounds.includes(getGroupingTypeForWorkoutExercise(slot));

/** Whether one timer runs until the whole group is done. */
export const canUseTimerUntilGroupFinishesFor = (slot?: Slot | null) =>
  getGroupingTypeForWorkoutExercise(slot) === FOR_TIME;

export const canShowStartExerciseFromRestFor = (slot?: Slot | null) =>
  !canUseTimerUntilGroupFinishesFor(slot);
