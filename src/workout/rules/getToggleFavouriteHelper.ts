/*
 * Builds the handler for a favourite button in two steps: first the known ids and the two
 * callbacks, then the workout and its new state. Analytics is told first, then exactly one
 * callback runs. The ids are those given when the handler was built, so a handler kept after the
 * list has changed reports an outdated earlier state.
 */
import { getTrainerFullName } from '@/helpers/trainers';
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps, userPropValues } from '@/services/analytics/events';
import type { Workout } from '../types';

type OnToggle = (favourite: { workout: Workout }) => void;

/** What the heart of a workout does: it tells analytics, and hands the workout to one of the two. */
export const getToggleFavouriteHelper =
  (
    favouriteIds: readonly number[],
    onFavourite: OnToggle,
    onUnfavourite: OnToggle,
    extra?: EventProps,
  ) =>
  (workout: Workout, isFavourite: boolean) => {
    // Both directions move the same counter, so taking a favourite back cancels the one that was
    // added.
    Analytics.increment(analyticsEvent.WORKOUT_FAVOURITED, isFavourite ? 1 : -1);
    // `extra` is spread last and overrides a property of the same name; without a category its key
    // is left out altogether.
    Analytics.track(
      isFavourite ? analyticsEvent.WORKOUT_FAVOURITED : analyticsEvent.WORKOUT_UNFAVOURITED,
      {
        [analyticsProps.WORKOUT_NAME]: workout.name,
        [analyticsProps.IS_NEW]: !!workout.is_new,
        [analyticsProps.GUIDE_WORKOUT]: !!workout.is_guide_workout,
        [analyticsProps.TRAINER_NAME]: getTrainerFullName(workout.trainer),
        // As it was before.
        [analyticsProps.FAVOURITED]: favouriteIds.includes(workout.id)
          ? userPropValues.YES
          : userPropValues.NO,
        ...(workout.category && { [analyticsProps.WORKOUT_CATEGORY]: workout.category.name }),
        ...extra,
      },
    );
    if (isFavourite) {
      mediumHapticFeedback();
      onFavourite({ workout });
    } else {
      onUnfavourite({ workout });
    }
  };
