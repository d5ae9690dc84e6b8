import type { ValueOf } from '../valueOf';

export const CONDITIONS_DOCUMENT_TYPE = {
  General: 'conditions-general',
  Filter: 'conditions-filter',
  Consistency: 'conditions-consistency',
  WorkoutGroup: 'conditions-workout-group',
} as const;
export type CONDITIONS_DOCUMENT_TYPE = ValueOf<typeof CONDITIONS_DOCUMENT_TYPE>;

export const CONDITION_SELECTOR = {
  Consistency: 'consistency',
  WorkoutGroup: 'workoutGroup',
  Filter: 'filter',
  General: 'general',
} as const;
export type CONDITION_SELECTOR = ValueOf<typeof CONDITION_SELECTOR>;

export const CONDITION_PREFIX = {
  If: 'if',
  And: 'and',
  Or: 'or',
} as const;
export type CONDITION_PREFIX = ValueOf<typeof CONDITION_PREFIX>;

export const EQUATION_TYPE = {
  IsMore: 'is more',
  IsLess: 'is less',
  Equal: 'equal',
} as const;
export type EQUATION_TYPE = ValueOf<typeof EQUATION_TYPE>;

export const WORKOUT_TYPE = {
  StandardWorkout: 'standard',
  GuideChallenge: 'guideChallenge',
  VideoWorkout: 'videoWorkout',
  MultiDayChallenge: 'multiDayChallenge',
  LiveWorkout: 'liveWorkout',
} as const;
export type WORKOUT_TYPE = ValueOf<typeof WORKOUT_TYPE>;

export const CONSISTENCY_EVENT_TYPE = {
  WorkoutCompleted: 'workoutCompleted',
} as const;
export type CONSISTENCY_EVENT_TYPE = ValueOf<typeof CONSISTENCY_EVENT_TYPE>;

export const GENERIC_EVENT_TYPE = {
  StarEarned: 'starEarned',
  PersonalBest: 'personalBest',
  PostCreated: 'postCreated',
  RecipeCreated: 'recipeCreated',
  UserJoined: 'userJoined',
} as const;
export type GENERIC_EVENT_TYPE = ValueOf<typeof GENERIC_EVENT_TYPE>;

export const FILTER_TYPE = {
  Duration: 'duration',
  Equipment: 'equipment',
  Location: 'location',
  Style: 'style',
  TargetArea: 'target_area',
} as const;
export type FILTER_TYPE = ValueOf<typeof FILTER_TYPE>;

export const TIME_RANGE_TYPE = {
  AtAnyTime: 'atAnyTime',
  SpecificDate: 'specificDate',
  Range: 'range',
} as const;
export type TIME_RANGE_TYPE = ValueOf<typeof TIME_RANGE_TYPE>;
