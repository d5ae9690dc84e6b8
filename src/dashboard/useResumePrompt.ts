import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useScreenFocus } from '@/components/small/useScreenFocus';
import { Constants } from '@/constants/appConstants';
import { WORKOUT_IN_PROGRESS_KEY } from '@/constants/playerConstants';
import { NavigationScreens } from '@/constants/routes';
import { within } from '@/helpers/within';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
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
  const store = useStore<RootState>();
  const isOnTop = useScreenFocus();
  const [isVisible, setVisible] = useState(false);
  const [snapshot, setSnapshot] = useState<Awaited<ReturnType<typeof loadWorkoutInProgress>>>();
  /** This device knows of a workout that was left. Whether it can go on is still being asked. */
  const [isExpected, setExpected] = useState(
    () => store.getState().offlineData.workoutSession.running !== null,
  );

  useEffect(() => {
    const search = loadWorkoutInProgress();
    search.then((found) => {
      if (!found) return;
      setSnapshot(found);
      setVisible(true);
    });
    within(LONGEST_WAIT, search).then(() => setExpected(false));
  }, []);

  const isAsking = isExpected || isVisible;
  // biome-ignore lint/correctness/useExhaustiveDependencies: After "Yes" links wait until she is back here.
  useEffect(() => {
    if (isAsking || navigation.isFocused()) navigation.setParams({ isAsking });
  }, [navigation, isAsking, isOnTop]);

  const decline = async () => {
    setSnapshot(undefined);
    forgetOnDevice();
    await within(LONGEST_WAIT, dispatch(quitWorkoutSession()));
    dispatch(clearWorkoutInProgress());
    setVisible(false);
  };

  const resume = () => {
    forgetOnDevice();
    if (!snapshot) return;
    setVisible(false);
    setSnapshot(undefined);
    const { workout, workoutGroupName, offline, userWorkout } = snapshot;
    navigation.navigate(NavigationScreens.WORKOUT_OVERVIEW, {
      workout,
      workoutGroupName,
      offline,
      userWorkout,
      resumeWorkout: snapshot,
    });
  };

  return { isVisible: isVisible && isOnTop, decline, resume };
}

function forgetOnDevice() {
  if (Constants.simulate.KEEP_RESUMABLE_WORKOUTS) return;
  keyValueStore.removeItem(WORKOUT_IN_PROGRESS_KEY).catch(() => {});
}
