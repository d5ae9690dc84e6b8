import { getTrainerFullName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import { messagingService } from '@/platform/messagingService';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import type { AppDispatch } from '@/store/store';
import { selectAlternativeExercise } from '@/workout/api/alternativeExercise';
import type { Exercise, Workout, WorkoutGroupInfo } from '@/workout/types';

/** An exercise of a workout that may be replaced. */
export type Swapped = {
  workoutId: number;
  workoutExerciseId: number;
  exerciseGroup: string;
  /** The planned exercise; `name` is that of the one in its place. */
  primaryExerciseId: number;
  name?: string;
  trainer: Workout['trainer'];
  // For analytics.
  location: string;
  isGuide: boolean;
  group?: WorkoutGroupInfo | null;
  workoutColour?: string | null;
};

const swapProps = ({ name, location, isGuide, workoutId, group, workoutColour }: Swapped) => ({
  'Exercise Name': name ?? 'none',
  Location: location,
  'Guide Workout': isGuide,
  'Workout ID': workoutId,
  'Grouping Type': feUnitTypeFormat(group?.grouping_type),
  'Grouping Name': feUnitTypeFormat(group?.name),
  'Workout Category': feUnitTypeFormat(workoutColour),
});

export function trackSwapOpened(swapped: Swapped, more?: EventProps) {
  Analytics.track('Alternative Exercise Initiated', { ...swapProps(swapped), ...more });
  Analytics.track('Swap Exercise Active', {}, false, true, false);
}

/** Puts the chosen exercise into the place of another one. */
export const swapExercise =
  (swapped: Swapped, chosen: Exercise, more?: EventProps) => (dispatch: AppDispatch) => {
    const event = 'Alternative Exercise Selected';
    const choice = { 'Selected Exercise': chosen.name };
    Analytics.track(event, { ...swapProps(swapped), ...more, ...choice });
    messagingService.logCustomEvent(event, {
      ...choice,
      'Exercise Name': swapped.name,
      'Trainer Name': getTrainerFullName(swapped.trainer),
    });
    dispatch(
      selectAlternativeExercise({
        alternativeExerciseId: chosen.id,
        primaryExerciseId: swapped.primaryExerciseId,
        workoutExerciseId: swapped.workoutExerciseId,
        workout_id: swapped.workoutId,
        exerciseGroup: swapped.exerciseGroup,
        alternativeExercise: chosen,
        alternativeExercisesTrainerId: swapped.trainer?.id,
      }),
    );
  };
