import { useEffect, useState } from 'react';
import { fetchWorkoutScreens, type WorkoutIntroScreen } from '@/catalogue/api/fetchWorkoutScreens';

/** The pages to read before a workout: undefined while they are on their way, null when they did not come. */
export function useIntroPages(workoutId: number, isWanted: boolean) {
  const [pages, setPages] = useState<WorkoutIntroScreen[] | null>();
  useEffect(() => {
    if (!isWanted) return;
    let isHere = true;
    fetchWorkoutScreens(String(workoutId)).then((answer) => {
      if (isHere) setPages(answer);
    });
    return () => {
      isHere = false;
    };
  }, [workoutId, isWanted]);
  return isWanted ? pages : (pages ?? null);
}
