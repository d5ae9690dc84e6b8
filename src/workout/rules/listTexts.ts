/*
 * Chooses the short texts that stand with a workout in lists. One format value drives both the
 * subtitle and the sub text, so the two have to be read as a pair: a fact that the first part
 * leaves out for a format may be given by the second. Durations come from one helper, which
 * answers undefined rather than an empty text when there is nothing to tell.
 */
import { WorkoutListItemSubtextFormat as Subtext } from '@/constants/enums';
import { GuideText, ImmutableText, WorkoutsText } from '@/constants/texts';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import type { Workout } from '../types';

/** How long a workout takes: "20-30 mins"; nothing when that is not known. */
export function getMinMaxTimeForWorkout(length?: Workout['workout_length']) {
  // A bound that is null, absent or zero drops out before the join, so a minimum of 0 with a
  // maximum of 30 reads "30 mins" and not "0-30 mins".
  const bounds = [length?.min, length?.max].filter((minutes) => (minutes ?? 0) > 0);
  return bounds.length ? `${bounds.join('-')} ${ImmutableText.MINS}` : undefined;
}

/**
 * The number of children wins over the length. An empty list counts as no children, because its
 * length of 0 is falsy, and the duration is given instead.
 */
export const getListItemMetaForWorkouts = (
  children: readonly unknown[] | null | undefined,
  length?: Workout['workout_length'],
) =>
  children?.length
    ? `${children.length} ${WorkoutsText.WORKOUTS}`
    : getMinMaxTimeForWorkout(length);

type ListedWorkout = Pick<
  Workout,
  'workout_colour' | 'difficulty' | 'trainer' | 'workout_length' | 'children'
>;

/** The first part of what stands under a workout's name. */
export function getWorkoutListItemSubtitle(workout: ListedWorkout, format?: Subtext) {
  switch (format) {
    case Subtext.CATEGORY_AND_DIFFICULTY:
      return feUnitTypeFormat(workout.workout_colour);
    case Subtext.DURATION:
      // Empty on purpose for the pair: the sub text carries the time in this format.
      return '';
    case Subtext.DURATION_AND_DIFFICULTY:
      return getMinMaxTimeForWorkout(workout.workout_length) ?? '';
    // The formats that begin with the trainer end here, and so does a call without a format.
    default:
      return getTrainerDisplayName(workout.trainer);
  }
}

/** The second part. */
export function getWorkoutListItemSubText(workout: ListedWorkout, format?: Subtext) {
  switch (format) {
    case Subtext.CATEGORY_AND_DIFFICULTY:
    case Subtext.TRAINER_AND_DIFFICULTY:
    case Subtext.DURATION_AND_DIFFICULTY:
      // An empty label becomes undefined, the same answer that an unknown format gets below.
      return feUnitTypeFormat(workout.difficulty) || undefined;
    case Subtext.TRAINER_AND_DURATION:
      return getListItemMetaForWorkouts(workout.children, workout.workout_length);
    case Subtext.TRAINER_AND_CATEGORY:
      return feUnitTypeFormat(workout.workout_colour) || undefined;
    case Subtext.DURATION:
      return getMinMaxTimeForWorkout(workout.workout_length);
    default:
      return undefined;
  }
}

export function getSubTextForSavedWorkouts(type?: string | null, isNotSavedByUser?: boolean) {
  // This flag is tested before the type, so it decides the text even when a type is given.
  if (isNotSavedByUser) return WorkoutsText.COMPLETED_OFFLINE;
  return type ? feUnitTypeFormat(type) : GuideText.PROGRAM;
}
