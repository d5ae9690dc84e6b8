/*
 * Names the pictures that come with the app by number and looks them up. The `Record` makes the
 * type check fail if a number is added without its picture.
 */
import type { ImageProps } from 'expo-image';
import type { ValueOf } from '@/constants/valueOf';

/** Pictures of the app, for what has none of its own. */
export const AlternativeImageType = {
  VEGAN: 0,
  MEAL: 1,
  WORKOUT: 2,
  REST_DAY: 3,
  FULL_BODY: 4,
  SAVED_WORKOUTS: 5,
  FINISHER: 6,
  NOTIFICATION: 7,
  CIRCUITS: 8,
} as const;
export type AlternativeImageType = ValueOf<typeof AlternativeImageType>;

/**
 * The bundler resolves each `require` while it builds, so the paths must be written out and cannot
 * be put together from a name.
 */
const PICTURES: Record<AlternativeImageType, ImageProps['source']> = {
  [AlternativeImageType.VEGAN]: require('@/images/vegan.jpg'),
  [AlternativeImageType.MEAL]: require('@/images/meal.jpg'),
  [AlternativeImageType.WORKOUT]: require('@/images/workout.png'),
  [AlternativeImageType.REST_DAY]: require('@/images/rest-day.jpg'),
  [AlternativeImageType.FULL_BODY]: require('@/images/full-body.jpg'),
  [AlternativeImageType.SAVED_WORKOUTS]: require('@/images/offline-workout.jpg'),
  [AlternativeImageType.FINISHER]: require('@/images/workouts/Finisher_2_2x.jpg'),
  [AlternativeImageType.NOTIFICATION]: require('@/images/onboarding/notifications.png'),
  [AlternativeImageType.CIRCUITS]: require('@/images/workouts/circuits.jpg'),
};

/**
 * Compares with undefined, because `VEGAN` is 0 and a test for truth would lose its picture.
 */
export const getAlternativeImageByType = (type?: AlternativeImageType) =>
  type === undefined ? undefined : PICTURES[type];
