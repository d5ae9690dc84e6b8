import { useEffect, useEffectEvent, useRef } from 'react';
import type { StandardWorkout } from '@/player/useStandardWorkout';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppSelector } from '@/store/hooks';
import { getWorkoutPropsForTracking } from '@/workout/rules/workoutTracking';
import type { OverviewWorkout } from './useOverviewWorkout';

export type WorkoutTracking = ReturnType<typeof useWorkoutTracking>;

/** Tells of what happens on an overview and in its player, with the facts of the workout. */
export function useWorkoutTracking({ workout, exercises, isLoaded }: OverviewWorkout) {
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
  const trackWorkoutEvents = (event: string, props: EventProps = {}, toMessaging = false) =>
    Analytics.track(event, props, toMessaging);

  const isTold = useRef(false);
  const tellOnce = useEffectEvent(() => {
    if (isTold.current) return;
    isTold.current = true;
    trackWorkoutEvents('Workout Overview Screen Activated', {
      Favourited: workout.favourite ? 'YES' : 'NO',
    });
    TrackingServices.Mparticle.logUserNavigationEvent(
      MPARTICLE_EVENT.WorkoutOverviewViewed,
      getPropsForStandardWorkoutEvent(),
    );
  });
  useEffect(() => {
    if (isLoaded) tellOnce();
  }, [isLoaded]);

  return { context, trackWorkoutEvents };
}
