import type { StandardWorkout } from '@/player/useStandardWorkout';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppSelector } from '@/store/hooks';
import { getWorkoutPropsForTracking } from '@/workout/rules/workoutTracking';
import type { OverviewWorkout } from './useOverviewWorkout';

export type WorkoutTracking = ReturnType<typeof useWorkoutTracking>;

/** Tells of what happens on an overview and in its player, with the facts of the workout. */
export function useWorkoutTracking({ workout, exercises }: OverviewWorkout) {
  const favourites = useAppSelector(
    ({ offlineData }) => offlineData.profileData.favourite_workouts,
  );

  const getPropsForStandardWorkoutEvent = (extra: EventProps = {}) => ({
    ...getWorkoutPropsForTracking({ ...workout, exercises: exercises.allExercises }, favourites),
    ...extra,
  });
  const context: StandardWorkout = {
    getPropsForStandardWorkoutEvent,
    trackStandardWorkoutEvent: (event, extra) => {
      TrackingServices.Mparticle.logEvent(event, getPropsForStandardWorkoutEvent(extra));
    },
  };
  return {
    context,
    trackWorkoutEvents: (event: string, props: EventProps = {}, toMessaging = false) =>
      Analytics.track(event, props, toMessaging),
  };
}
