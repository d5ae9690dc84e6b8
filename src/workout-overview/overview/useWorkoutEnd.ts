import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { effects } from '@/assets/sounds/effects';
import { PlayerDefaultOptions, WORKOUT_IN_PROGRESS_KEY } from '@/constants/playerConstants';
import { mediumHapticFeedback } from '@/platform/haptics';
import { keyValueStore } from '@/platform/keyValueStore';
import { playSound } from '@/platform/soundClips';
import { vibrate } from '@/platform/vibrate';
import type { QuitWorkoutModalHandle } from '@/player/QuitWorkoutModal';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { skippedParts } from '@/workout/state/workoutInProgress';
import { completeWorkoutOnQuit } from '@/workout/sync/completions';
import { quitWorkoutSession } from '@/workout/sync/sessions';
import { openSavedWorkouts } from '../complete/openSavedWorkouts';
import type { WorkoutOverviewParams } from './OverviewParams';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { PlayerLayer } from './usePlayerLayer';

type End = {
  navigation: Navigation;
  overview: OverviewWorkout;
  layer: PlayerLayer;
  params: WorkoutOverviewParams;
  startDate?: string;
};

/** The ways out of a workout that is not done: she is asked, and it may count all the same. */
export function useWorkoutEnd({ navigation, params, overview, layer, startDate }: End) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const question = useRef<QuitWorkoutModalHandle>(null);
  const [showQuitWorkoutCard, setQuitWorkoutCard] = useState(false);

  /** The overview closes. Her saved workouts can open in its place. */
  const leaveWorkout = (toSavedWorkouts = false) => {
    keyValueStore.removeItem(WORKOUT_IN_PROGRESS_KEY);
    dispatch(quitWorkoutSession());
    navigation.pop();
    if (toSavedWorkouts) openSavedWorkouts(navigation);
  };

  const countWorkout = (isOfflineNow: boolean) => {
    const { disableAudio } = store.getState().offlineData.workoutInProgressSettings;
    const celebrate = () => {
      if (!disableAudio) playSound(effects['completenotification.wav'], PlayerDefaultOptions);
      mediumHapticFeedback();
    };
    dispatch(
      completeWorkoutOnQuit(
        {
          workoutId: overview.workout.id,
          workoutName: overview.workout.name,
          userWorkoutId: overview.userWorkout?.id,
          workoutExercises: overview.getAllExercisesIds(),
          ...skippedParts(store.getState()),
          startDate,
          endDate: new Date().toISOString(),
        },
        params.offline || isOfflineNow,
        celebrate,
      ),
    );
    leaveWorkout(isOfflineNow);
  };

  return {
    question,
    showQuitWorkoutCard,
    hideQuitWorkoutCard: () => setQuitWorkoutCard(false),
    /** Asks first. */
    endWorkout: () => {
      vibrate(500);
      question.current?.show();
    },
    stay: () => question.current?.dismiss(),
    /** The player asks for her reason. */
    quit: () => {
      setQuitWorkoutCard(true);
      question.current?.dismiss();
      if (layer.place === 'minimised') layer.restore();
    },
    leaveWorkout,
    completeWorkoutOnQuit: countWorkout,
  };
}
