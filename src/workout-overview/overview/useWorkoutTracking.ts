import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import type { StandardWorkout } from '@/player/useStandardWorkout';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { RootState } from '@/store/store';
import type { WorkoutOverviewParams } from './OverviewParams';
import { productFacts, standardFacts } from './trackingFacts';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { PlayerLayer } from './usePlayerLayer';

export type WorkoutTracking = ReturnType<typeof useWorkoutTracking>;

/** Tells of what happens on an overview and in its player, with the facts of the workout. */
export function useWorkoutTracking(
  overview: OverviewWorkout,
  params: WorkoutOverviewParams,
  layer: PlayerLayer,
) {
  const { workout, isLoaded } = overview;
  const store = useStore<RootState>();
  const opened = { workout, userWorkout: overview.userWorkout, params };

  const getPropsForStandardWorkoutEvent = (extra: EventProps = {}, withExercise = false) => {
    const done = overview.exercises.allExercises.map((slot) => ({
      ...slot,
      exercise: overview.exerciseOf(slot),
    }));
    return {
      ...standardFacts(opened, done, store.getState()),
      ...(withExercise && layer.player.current?.getExercisePropsForTracking()),
      ...extra,
    };
  };
  const context: StandardWorkout = {
    getPropsForStandardWorkoutEvent,
    trackStandardWorkoutEvent: (event, extra) => {
      TrackingServices.Mparticle.logEvent(event, getPropsForStandardWorkoutEvent(extra));
    },
  };
  const trackWorkoutEvents = (event: string, props: EventProps = {}, toMessaging = false) =>
    Analytics.track(event, productFacts(opened, props, store.getState()), toMessaging);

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
