/*
 * Prepares what the on-demand screen shows: two featured lines of workouts, the texts above them
 * and the trainers to offer. The functions are pure and independent of one another, and an
 * argument left undefined counts as empty.
 */
import { ContentItemNames } from '@/constants/enums';
import { type ContentData, getContentDataForKeyByName } from '@/helpers/contentData';
import type { LiveWorkout } from '../types';

/**
 * The two filters do not exclude each other: a workout with both flags stands in both lines, one
 * with neither in none. The order of the input is kept.
 */
export const processLiveWorkoutsForOnDemandClasses = (workouts: readonly LiveWorkout[] = []) => ({
  featuredFirstLine: workouts.filter((workout) => workout.featured_first_line),
  featuredSecondLine: workouts.filter((workout) => workout.featured_second_line),
});

/** The headers over the classes, as the content service words them. */
export function processContentDataFroOnDemandClasses(content: ContentData = {}) {
  // Binds the content once, so that an entry below needs just its key and its name. The two belong
  // together: a sub header is looked up under 'sub_header', with a name of its own.
  const find = (key: 'header' | 'sub_header', name: ContentItemNames) =>
    getContentDataForKeyByName(key, name, content);
  return {
    featuredFirstLineHeader: find('header', ContentItemNames.LIVE_WORKOUT_LIST_HEADER),
    featuredFirstLineSubHeader: find('sub_header', ContentItemNames.LIVE_WORKOUT_SUB_LIST_HEADER),
    featuredSecondLineHeader: find('header', ContentItemNames.SECOND_LIVE_WORKOUT_LIST_HEADER),
    featuredSecondLineSubHeader: find(
      'sub_header',
      ContentItemNames.SECOND_LIVE_WORKOUT_SUB_LIST_HEADER,
    ),
    onDemandHeader: find('header', ContentItemNames.GUIDE_CHALLENGE_ON_DEMAND_HEADER),
    onDemandSubHeader: find('sub_header', ContentItemNames.GUIDE_CHALLENGE_ON_DEMAND_SUB_HEADER),
  };
}

/**
 * Generic, so that the caller gets back its own trainer type. A trainer without the flag is left
 * out.
 */
export const filterOnDemandWorkoutTrainers = <Trainer extends { has_ondemand_workout?: boolean }>(
  trainers: readonly Trainer[] = [],
) => trainers.filter((trainer) => trainer.has_ondemand_workout);
