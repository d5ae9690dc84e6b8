import { useEffect, useRef, useState } from 'react';
import type { WorkoutInProgressHandle } from '@/player/WorkoutInProgress';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { WorkoutExercise } from '@/workout/types';

/** How the player is to open. */
export type PlayerOpening = {
  workoutExercise: WorkoutExercise;
  /** With the countdown, or with the preview of the group. */
  showCountDown?: boolean;
  displayWipPreview?: boolean;
  /** A rest goes on beside the exercise. */
  showMinimizedRest?: boolean;
  /** How far she was when the workout was interrupted. */
  resumeFrom?: WorkoutInProgressSnapshot;
};

/** Minimised, the player is a panel at the foot, and goes on. */
type Place = 'hidden' | 'shown' | 'minimised';

export type PlayerLayer = ReturnType<typeof usePlayerLayer>;

/** The player over its overview: where it is, and how it comes and goes. */
export function usePlayerLayer(navigation: Navigation, workoutStarted: boolean) {
  const player = useRef<WorkoutInProgressHandle>(null);
  const [place, setPlace] = useState<Place>('hidden');
  const [opening, setOpening] = useState<PlayerOpening & { reinitialiseInProgress: number }>();
  const isShown = place === 'shown';

  // Nothing may lead away from a workout that runs, nor from the player.
  useEffect(() => {
    navigation.setParams({ workoutStarted, showInProgress: isShown });
  }, [navigation, workoutStarted, isShown]);

  const restore = () => {
    setPlace('shown');
    player.current?.minimiseOrRestore(false);
  };
  return {
    player,
    place,
    opening: place === 'hidden' ? undefined : opening,
    open: (wanted: PlayerOpening) => {
      // At once, or a link that waits would come first.
      navigation.setParams({ showInProgress: true });
      // A new number has the exercise opened once more, also when it is the same.
      const times = opening?.reinitialiseInProgress ?? 0;
      setOpening({ ...wanted, reinitialiseInProgress: times + 1 });
      if (place === 'minimised') restore();
      else setPlace('shown');
    },
    minimise: () => player.current?.minimiseOrRestore(true, () => setPlace('minimised')),
    restore,
    hide: () => setPlace('hidden'),
  };
}
