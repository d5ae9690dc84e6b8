import type { ValueOf } from '../valueOf';

export const CONDITION_TYPE = {
  If: 'if',
  And: 'and',
  Or: 'or',
} as const;
export type CONDITION_TYPE = ValueOf<typeof CONDITION_TYPE>;

export const CONDITION_SELECTOR_TYPE = {
  Event: 'event',
  Workout: 'workout',
} as const;
export type CONDITION_SELECTOR_TYPE = ValueOf<typeof CONDITION_SELECTOR_TYPE>;

export const EVENT_EQUATION_TYPE = {
  IsMore: 'is more',
  IsLess: 'is less',
  IsEqual: 'is equal',
} as const;
export type EVENT_EQUATION_TYPE = ValueOf<typeof EVENT_EQUATION_TYPE>;

export const WORKOUT_EQUATION_TYPE = {
  IsCompleted: 'is completed',
  IsStarted: 'is started',
} as const;
export type WORKOUT_EQUATION_TYPE = ValueOf<typeof WORKOUT_EQUATION_TYPE>;
