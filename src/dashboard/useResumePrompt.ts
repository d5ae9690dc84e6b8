import { useEffect, useState } from 'react';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { Constants } from '@/constants/appConstants';
import { WORKOUT_IN_PROGRESS_KEY } from '@/constants/playerConstants';
import { NavigationScreens } from '@/constants/routes';
import { within } from '@/helpers/within';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadWorkoutInProgress } from '@/workout/state/loadWorkoutInProgress';
import { clearWorkoutInProgress } from '@/workout/state/workoutInProgress';
import { quitWorkoutSession } from '@/workout/sync/sessions';

/** While she is asked, links wait: they would lead her past the workout that she may want to go on with. */
export type DashboardParams = { isAsking?: boolean };

/** For the server, which first gets all that waits to be sent. In milliseconds. */
const LONGEST_WAIT = 5000;

/** Offers, once after a start, to go on with the workout that was left. */
export function useResumePrompt(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const isOnTop = useScreenFocus();
  const runningId = useAppSelector(
    ({ offlineData }) => offlineData.workoutSession.running?.workoutId,
  );
  const [snapshot, setSnapshot] = useState<Awaited<ReturnType<typeof loadWorkoutInProgress>>>();
  const [isEnding, setEnding] = useState(false);
  /** This device knows of a workout that was left. Whether it can go on is still being asked. */
  const [isExpected, setExpected] = useState(runningId !== undefined);

  useEffect(() => {
    const search = loadWorkoutInProgress();
    search.then(setSnapshot);
    within(LONGEST_WAIT, search).then(() => setExpected(false));
  }, []);

  // Another workout that she has opened meanwhile has ended this one.
  const canGoOn = !!snapshot && snapshot.workout.id === runningId;
  const isVisible = isOnTop && (canGoOn || isEnding);
  const isAsking = isVisible || (isOnTop && isExpected);
  useEffect(() => {
    navigation.setParams({ isAsking });
  }, [navigation, isAsking]);

  const decline = async () => {
    setEnding(true);
    setSnapshot(undefined);
    forgetOnDevice();
    await within(LONGEST_WAIT, dispatch(quitWorkoutSession()));
    dispatch(clearWorkoutInProgress());
    setEnding(false);
  };

  const resume = () => {
    forgetOnDevice();
    if (!snapshot) return;
    const { workout, workoutGroupName, offline, userWorkout } = snapshot;
    navigation.navigate(NavigationScreens.WORKOUT_OVERVIEW, {
      workout,
      workoutGroupName,
      offline,
      userWorkout,
      resumeWorkout: snapshot,
    });
    setSnapshot(undefined);
  };

  return { isVisible, decline, resume };
}

function forgetOnDevice() {
  if (Constants.simulate.KEEP_RESUMABLE_WORKOUTS) return;
  keyValueStore.removeItem(WORKOUT_IN_PROGRESS_KEY).catch(() => {});
}
