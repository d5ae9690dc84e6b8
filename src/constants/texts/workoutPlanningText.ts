export const WorkoutPlanningText = {
  ADD_TO_WORKOUT_PLAN: 'Add to workout plan',
  ADD_TO_PLANNER: 'Add to planner',
  SEARCH_WORKOUTS: 'Search Workouts',
} as const;
