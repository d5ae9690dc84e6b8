/** Texts of the rows and cards that several screens share. */
export const CardText = {
  ADD_MEAL: 'Add Meal',
  PREVIOUS_ALTERNATIVE: 'Previous alternative',
  NEXT_ALTERNATIVE: 'Next alternative',
  LAUNCHING_SOON: 'Launching Soon',
  ADD_TO_PLANNER: 'Add to planner',
  MORE_ACTIONS: 'More actions',
  COMPLETED: 'Completed',

  CHANGE_PLAN: 'Change plan',
  FIND_PREVIOUS_WORKOUT: 'Find your previous workout',
  WORKOUT_PLAN: 'Workout Plan',
  LET_US_CREATE_PLAN: 'Let us create the perfect plan for you',
  LETS_GO: "Let's go",
  GET_STARTED: 'Get Started',

  MOST_POPULAR: 'Most popular',
  /** Nothing when nobody is named. */
  with: (trainers: string) => trainers && `with ${trainers}`,
  weeks: (count: number) => `${count} weeks`,
  /** The count may be a range, as "3-5". */
  sessionsPerWeek: (count: string | number) => `${count} sessions per week`,
  minutes: (count: number) => `${count} mins`,
} as const;
