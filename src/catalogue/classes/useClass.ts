import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { type Answer, useFetched } from '@/components/hooks/useFetched';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { useDisclaimer } from '@/programs/disclaimer/useDisclaimer';
import type { EventProps } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { handOver } from '@/shell/navigation/handOver';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { useRelatedUserWorkout } from '@/workout/state/useRelatedUserWorkout';
import { clearWorkoutInProgress } from '@/workout/state/workoutInProgress';
import { startWorkoutSession } from '@/workout/sync/sessions';
import type { LiveWorkout, UserWorkout } from '@/workout/types';
import { useFavourite } from '@/workout/useFavourite';
import type { onDemandFacts } from './classFacts';
import { useClassTracking } from './useClassTracking';

export type ClassParams = {
  /** What the list knew of it; its id is enough. */
  workout: Pick<LiveWorkout, 'id'> & Partial<LiveWorkout>;
  /** Its planner entry, and whether that is done. */
  userWorkout?: UserWorkout | null;
  workoutCompleted?: boolean;
  routeOrigin?: string;
  /** For analytics. */
  trackingData?: EventProps;
};

type KindOfClass = {
  fetchClass: (id: number) => Promise<Answer<LiveWorkout>>;
  factsOf: typeof onDemandFacts;
  /** The class as it is planned, played and told of, where that is not the loaded record. */
  known?: (loaded: LiveWorkout) => LiveWorkout;
  /** Whether analytics hears that she came, although the class did not. */
  isToldUnloaded?: boolean;
};

export type ShownClass = ReturnType<typeof useClass>;

/** A class on video and what she can do with it. Each overview has a record of its own, however many are open. */
export function useClass(
  navigation: Navigation,
  params: ClassParams,
  { fetchClass, factsOf, known, isToldUnloaded }: KindOfClass,
) {
  const { userWorkout, trackingData, routeOrigin } = params;
  const dispatch = useAppDispatch();
  const { data: loaded, failure, reload } = useFetched(fetchClass, params.workout.id);
  const workout = (loaded && known?.(loaded)) ?? loaded ?? params.workout;
  const disclaimer = useDisclaimer();
  const tracking = useClassTracking({
    loaded,
    workout,
    userWorkout,
    trackingData,
    factsOf,
    isShown: !!loaded || (!!failure && !!isToldUnloaded),
  });
  const favourite = useFavourite(loaded ?? workout, tracking.trackWorkoutEvents);
  usePlannerEntry(userWorkout);

  const play = () => {
    // The second of two presses.
    if (!navigation.isFocused()) return;
    tracking.trackWorkoutEvents(analyticsEvent.STARTED_WORKOUT);
    mediumHapticFeedback();
    if (!loaded?.video_url) return alert(Errors.ERROR, Errors.GENERIC);
    const { id: workoutId, name: workoutName = '' } = workout;
    dispatch(startWorkoutSession({ workoutId, workoutName }));
    navigation.navigate(NavigationScreens.FULL_SCREEN_VIDEO, {
      uri: loaded.video_url,
      withoutMusicUri: loaded.video_without_music_url,
      fullscreen: true,
      blackBackground: true,
      controls: true,
      onDemandWorkout: workout,
      userWorkout,
      routeOrigin,
      trackWorkoutEvents: handOver(tracking.trackWorkoutEvents),
      trackFullScreenVideoEvents: handOver(tracking.trackVideoEvents),
    });
    tracking.trackVideoEvents(MPARTICLE_EVENT.WorkoutStarted);
  };

  return {
    /** Missing until it is there. */
    loaded,
    workout,
    failure,
    reload,
    favourite,
    disclaimer,
    trackWorkoutEvents: tracking.trackWorkoutEvents,
    start: () => disclaimer.askBefore(loaded ?? workout, play),
  };
}

/** Ties what she does here to her planner. The overview beneath may be on top again before this one has gone. */
function usePlannerEntry(userWorkout: UserWorkout | null = null) {
  const store = useStore<RootState>();
  useRelatedUserWorkout(userWorkout, true);
  const leave = useEffectEvent(() => {
    const { workoutInProgress } = store.getState();
    if (!workoutInProgress.workoutStarted && workoutInProgress.userWorkout === userWorkout) {
      store.dispatch(clearWorkoutInProgress());
    }
  });
  useEffect(() => () => leave(), []);
}
