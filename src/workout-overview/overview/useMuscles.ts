import { useRef, useState } from 'react';
import type { WorkoutTracking } from './useWorkoutTracking';
import type { workoutNeeds } from './workoutNeeds';

/** The window that names the muscles, and the names that she has seen there. */
export function useMuscles(
  { primaryMuscles, secondaryMuscles }: ReturnType<typeof workoutNeeds>,
  tracking: WorkoutTracking,
) {
  const [isVisible, setVisible] = useState(false);
  const seen = useRef({ primary: new Set<string>(), secondary: new Set<string>() });
  const getMusclesUsedMxpData = () => ({
    'Primary Muscles Used': [...seen.current.primary],
    'Secondary Muscles Used': [...seen.current.secondary],
  });

  return {
    show: () => {
      for (const name of primaryMuscles) seen.current.primary.add(name);
      for (const name of secondaryMuscles) seen.current.secondary.add(name);
      setVisible(true);
    },
    getMusclesUsedMxpData,
    modal: {
      isVisible,
      primaryMuscles,
      secondaryMuscles,
      onClose: () => {
        tracking.trackWorkoutEvents('Muscles Used Sub Menu Activated', getMusclesUsedMxpData());
        setVisible(false);
      },
    },
  };
}
