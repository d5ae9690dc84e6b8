/** Types of the older catalogue. */
export const workoutTypes = {
  FIFTEEN_MINUTE_WORKOUT: 'FIFTEEN_MINUTE_WORKOUT',
  CHALLENGE: 'CHALLENGE',
  OTHER_WORKOUT: 'OTHER_WORKOUT',
  TARGET_AREAS_WORKOUT: 'TARGET_AREAS_WORKOUT',
  DECEMBER_CHALLENGE: 'DECEMBER_CHALLENGE',
  STRETCH_ROUTINE: 'STRETCH_ROUTINE',
  STRETCH_AND_RECOVER: 'STRETCH_AND_RECOVER',
  CARDIO: 'CARDIO',
  FULL_BODY: 'FULL_BODY',
  COMPETITION_CHALLENGE: 'COMPETITION_CHALLENGE',
  ON_DEMAND: 'ON_DEMAND',
  RUNNING: 'RUNNING',
  GUIDE_CHALLENGE: 'GUIDE_CHALLENGE',
} as const;

/** Titles of the catalogue's sections, in their order. */
export const workoutTypeDisplayNames = {
  FIFTEEN_MINUTE_WORKOUT: '15 Minute Workouts',
  CHALLENGE: 'Challenges',
  OTHER_WORKOUT: 'Other',
  OTHER_WORKOUTS: 'Other Workouts',
  TARGET_AREAS_WORKOUT: 'Target Areas',
  DECEMBER_CHALLENGE: 'December Challenge',
  STRETCH_ROUTINE: 'Stretch Routine',
  STRETCH_AND_RECOVER: 'Stretch & Recovery',
  CARDIO: 'Cardio',
  FULL_BODY: 'Full Body',
  ON_DEMAND: 'On Demand',
  RUNNING: 'Running',
} as const;

export const workoutTypeFullDisplayNames = {
  ...workoutTypeDisplayNames,
  TARGET_AREAS_WORKOUT: 'Target Area Workouts',
  FIFTEEN_MINUTE_WORKOUT: 'Express Workouts',
  CATEGORIES: 'Categories',
} as const;

export const workoutCategories = {
  CARDIO: 'Cardio Workouts',
  FULL_BODY: 'Full Body',
  STRETCH_AND_RECOVER: 'Stretch & Recover',
  RUNNING: 'Running',
} as const;

/** What the card of a category shows in place of its name. */
export const workoutCategoryAlias = {
  ...workoutCategories,
  [workoutCategories.CARDIO]: 'Cardio',
  [workoutCategories.STRETCH_AND_RECOVER]: 'Mobility',
} as const;

export const deepLinkOtherWorkoutRoutes = [
  '15 Minute Workouts',
  'Target Area Workouts',
  'Other Workouts',
] as const;
