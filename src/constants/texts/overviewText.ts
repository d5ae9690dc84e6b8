/** What the overview of a workout says. */
export const OverviewText = {
  NOT_LOADED: 'There was a problem loading some of the workout data. Please try again later.',
  with: (trainer: string) => `With ${trainer}`,
  MUSCLES_USED: 'Muscles Used',
  MUSCLES_HINT: 'Click here to view which muscles will be used during this workout.',
  VIEW: 'View',
  PRIMARY_MUSCLES: 'Primary Muscles Used',
  SECONDARY_MUSCLES: 'Secondary Muscles Used',
  ADD_TO_PLANNER: 'Add To Planner',
  RECOVER_WORKOUT: 'Recover Workout',
  UNABLE_TO_RECOVER: 'Unable to recover the workout',
  SURE_TO_RESTART:
    'Are you sure you would like to restart this workout? This will mark the workout as incomplete within your planner',
  CHOOSE_DAY: 'Select a date to mark this workout as completed.',
  SAVE: 'Would you like to download this workout session for offline use?',
  SAVE_BY_WIFI: "Make sure you're connected via WIFI",
  SAVING: 'Saving...',
  SAVED: 'This workout has been saved! You can view it in Offline Mode inside your profile page.',
  NOT_AVAILABLE: 'NOT AVAILABLE YET',
  completed: (day: string) => `Completed: ${day}`,
  scheduled: (day: string) => `Scheduled: ${day}`,
} as const;
