import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { mediumHapticFeedback } from '@/platform/haptics';
import { useDisclaimer } from '@/programs/disclaimer/useDisclaimer';
import { analyticsEvent } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { shouldDisplayGroupPreview } from '@/workout/rules/exerciseGroups';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import { startWorkoutSession } from '@/workout/sync/sessions';
import type { WorkoutOverviewParams } from './OverviewParams';
import { resumedStart } from './resumedStart';
import { useIntroPages } from './useIntroPages';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { PlayerLayer } from './usePlayerLayer';
import type { WorkoutTracking } from './useWorkoutTracking';

type Start = {
  navigation: Navigation;
  params: WorkoutOverviewParams;
  overview: OverviewWorkout;
  layer: PlayerLayer;
  tracking: WorkoutTracking;
};

/** How a workout begins: what she has to agree to and to read first, or where she was when it was interrupted. */
export function useWorkoutStart({ navigation, params, overview, layer, tracking }: Start) {
  const { offline, autostart, resumeWorkout } = params;
  const { workout, isLoaded, exercises, userWorkout } = overview;
  const dispatch = useAppDispatch();
  const disclaimer = useDisclaimer();
  const introPages = useIntroPages(workout.id, isLoaded && !offline);
  const [startDate, setStartDate] = useState<string>();
  const [sessionId, setSessionId] = useState(resumeWorkout?.sessionId);

  const begin = (date: string) => {
    const [first] = exercises.allExercises;
    if (!first) return;
    setStartDate(date);
    tracking.trackWorkoutEvents(analyticsEvent.STARTED_WORKOUT);
    tracking.context.trackStandardWorkoutEvent(MPARTICLE_EVENT.WorkoutStarted, {
      workout_group: first.workout_group?.name,
    });
    mediumHapticFeedback();
    const isPreviewed = shouldDisplayGroupPreview(first);
    layer.open({
      workoutExercise: first,
      showCountDown: !isPreviewed,
      displayWipPreview: isPreviewed,
    });
  };

  const startOrRead = () => {
    const now = new Date().toISOString();
    const { id: workoutId, name: workoutName = '' } = workout;
    if (!sessionId) setSessionId(dispatch(startWorkoutSession({ workoutId, workoutName })));
    if (!introPages?.length) return begin(now);
    navigation.navigate(NavigationScreens.CUSTOM_WORKOUT_SCREEN, {
      screens: introPages,
      activeScreen: 0,
      workoutImage: workout.image,
      workoutId,
      weekNumber: userWorkout?.week_number,
      startDate: now,
    });
  };

  const withConsent = (goOn: () => void) =>
    offline ? goOn() : disclaimer.askBefore(workout, goOn);

  const resume = (interrupted: WorkoutInProgressSnapshot) => {
    const snapshot = resumedStart(interrupted, Date.now());
    const { allExercises } = exercises;
    const workoutExercise =
      allExercises.find(({ id }) => id === snapshot.currentWorkoutExerciseId) ?? allExercises[0];
    if (!workoutExercise) return;
    setStartDate(snapshot.startDate);
    tracking.trackWorkoutEvents(analyticsEvent.STARTED_WORKOUT);
    mediumHapticFeedback();
    layer.open({ workoutExercise, resumeFrom: snapshot });
  };

  const goOn = useEffectEvent(() => {
    if (autostart && params.startDate) begin(params.startDate);
    else if (resumeWorkout) resume(resumeWorkout);
    else return;
    // Each is done once, also when she comes back to this overview later.
    navigation.setParams({ autostart: undefined, resumeWorkout: undefined });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: These are the reasons to go on.
  useEffect(() => {
    if (isLoaded) goOn();
  }, [isLoaded, autostart, params.startDate, resumeWorkout]);

  return {
    introPages,
    startDate,
    sessionId,
    setSessionId,
    disclaimer: disclaimer.shown,
    isAsking: disclaimer.isLoading,
    withConsent,
    start: () => withConsent(startOrRead),
  };
}
