import { canAddToPlanner } from '@/helpers/workoutTypes';

export type WorkoutActionsOf = {
  offline?: boolean;
  /** The type of the workout. */
  workoutColor?: string | null;
  displayFavouriteIcon?: boolean;
  hideCalendarIcon?: boolean;
  isPlannedWorkout?: boolean;
  canShowMoreAction?: boolean;
};

/** What a member can do with a workout that has not started. */
export function workoutActions(workout: WorkoutActionsOf) {
  const canPlan = !workout.offline && canAddToPlanner(workout);
  return {
    favourite: !!workout.displayFavouriteIcon,
    planner: canPlan && !workout.hideCalendarIcon,
    more: canPlan && !!workout.isPlannedWorkout && !!workout.canShowMoreAction,
  };
}
