import { ExerciseGroupingTypes, WorkoutCompletionFlow } from '../enums';
import type { WorkoutExercise } from '../types';
import { canUseTimerUntilGroupFinishesFor, getGroupingTypeForWorkoutExercise } from './grouping';

const { CIRCUIT, FOR_TIME } = ExerciseGroupingTypes;

/** In the player: the last exercise of its group, also when it is the only one. */
const LAST = 1;

/**
 * Whether the card that asks for the result of a group comes next: at the end of the last round.
 * @param round from 0
 * @param position 1 for the last exercise of the group, 0 for the first of several, -1 between them
 */
export const canShowUpNextGroupCompleteConfirmCardFor = (
  slot: WorkoutExercise | null | undefined,
  round: number,
  isShown: boolean,
  position: number,
) =>
  !isShown &&
  position === LAST &&
  canUseTimerUntilGroupFinishesFor(slot) &&
  slot?.workout_group?.number_of_rounds === round + 1;

/** Whether that card has its answer: the rounds of a circuit as typed, or the total time in seconds. */
export function canConfirmGroupCompleteData(
  slot: WorkoutExercise,
  rounds?: string | null,
  totalTime?: number | null,
) {
  switch (getGroupingTypeForWorkoutExercise(slot)) {
    case CIRCUIT:
      return !!rounds;
    case FOR_TIME:
      return !!totalTime;
    default:
      return true;
  }
}

export function getSummaryBannerForGroupCompleteConfirmCard(slot: WorkoutExercise, count?: number) {
  switch (getGroupingTypeForWorkoutExercise(slot)) {
    case CIRCUIT:
      return 'Rounds Completed';
    case FOR_TIME: {
      const rounds = `${slot.workout_group?.number_of_rounds ?? 0} Rounds`;
      return count ? `${count} Exercises | ${rounds}` : rounds;
    }
    default:
      return '';
  }
}

/** The totals of a circuit workout: "3 circuits - 12 rounds!". */
export const getDisplayTextForCircuitGuideData = (totals: {
  totalCircuits: number;
  totalRounds: number;
}) => {
  const { totalCircuits: circuits, totalRounds: rounds } = totals;
  return `${circuits} circuit${circuits > 1 ? 's' : ''} - ${rounds} round${rounds > 1 ? 's' : ''}!`;
};

/** The overlay stays up while the player leaves for the challenge. */
export const shouldNotHideGroupOverlayOnAnimationDone = (
  completesWorkout: boolean,
  flow?: WorkoutCompletionFlow,
) => completesWorkout && flow === WorkoutCompletionFlow.COMPETITION_CHALLENGE;
