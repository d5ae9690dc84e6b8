/** What the overview of a workout says. */
export const OverviewText = {
  with: (trainer: string) => `With ${trainer}`,
  MUSCLES_USED: 'Muscles Used',
  MUSCLES_HINT: 'Click here to view which muscles will be used during this workout.',
  VIEW: 'View',
  PRIMARY_MUSCLES: 'Primary Muscles Used',
  SECONDARY_MUSCLES: 'Secondary Muscles Used',
  ADD_TO_PLANNER: 'Add To Planner',
  RECOVER_WORKOUT: 'Recover Workout',
  NOT_AVAILABLE: 'NOT AVAILABLE YET',
  completed: (day: string) => `Completed: ${day}`,
  scheduled: (day: string) => `Scheduled: ${day}`,
} as const;
