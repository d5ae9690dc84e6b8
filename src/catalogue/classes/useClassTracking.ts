/*
 * Reports events of a class to two services, each with its own set of facts. Analytics gets what
 * factsOf makes of the class, and Mparticle gets the workout properties together with the tracking
 * data of the caller. Both read the store at the moment of the event, not at render. The opening
 * is reported by the hook itself once isShown turns true; the other events are sent through the
 * two functions it returns.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { RootState } from '@/store/store';
import { getWorkoutPropsForTracking } from '@/workout/rules/workoutTracking';
import type { LiveWorkout, UserWorkout } from '@/workout/types';
import type { onDemandFacts } from './classFacts';

type ToldClass = {
  /** Missing until it is there. */
  loaded?: LiveWorkout;
  workout: LiveWorkout;
  userWorkout?: UserWorkout | null;
  trackingData?: EventProps;
  factsOf: typeof onDemandFacts;
  /**
   * Turning true triggers the report of the opening, so it must stay false until there is
   * something to tell.
   */
  isShown: boolean;
};

/** Tells of what happens on the overview of a class and in its player, with the facts of the class. */
export function useClassTracking(told: ToldClass) {
  const { loaded, workout, trackingData, factsOf, isShown } = told;
  const store = useStore<RootState>();
  const { Mparticle } = TrackingServices;
  // A function and not a value, so that an event sent after a change of favourites carries the new
  // list without a render in between.
  const favourites = () => store.getState().offlineData.profileData.favourite_workouts;

  const trackWorkoutEvents = (event: string, extra: EventProps = {}) =>
    Analytics.track(event, factsOf(told, extra, store.getState()));
  // Later spreads win: extra overrides trackingData, which overrides the workout's own properties.
  // The loaded record is preferred here, while factsOf works with workout.
  const customerFacts = (extra?: EventProps) => ({
    ...getWorkoutPropsForTracking(loaded ?? workout, favourites()),
    ...trackingData,
    ...extra,
  });
  const trackVideoEvents = (event: string, extra?: EventProps) =>
    Mparticle.logEvent(event, customerFacts(extra));

  // A class that comes at the second try is not opened again.
  const isTold = useRef(false);
  const tellOpened = useEffectEvent(() => {
    if (isTold.current) return;
    // Set before anything is sent and never reset, so one mounted overview reports its opening at
    // most once.
    isTold.current = true;
    trackWorkoutEvents(analyticsEvent.WORKOUT_OVERVIEW_SCREEN_ACTIVATED, {
      Favourited: favourites()?.includes(workout.id) ? 'YES' : 'NO',
    });
    Mparticle.logUserNavigationEvent(MPARTICLE_EVENT.WorkoutOverviewViewed, customerFacts());
  });
  // isShown is the only dependency. The effect event reads the facts of the latest render, so a
  // new record or new tracking data doesn't run this again.
  useEffect(() => {
    if (isShown) tellOpened();
  }, [isShown]);

  return { trackWorkoutEvents, trackVideoEvents };
}
