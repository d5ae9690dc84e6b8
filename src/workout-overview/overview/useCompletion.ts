import { useState } from 'react';
import type { WorkoutOverviewParams } from './OverviewParams';

export type Completion = ReturnType<typeof useCompletion>;

/** Whether the workout counts as done, and since which day. */
export function useCompletion({ workoutCompleted, userWorkout }: WorkoutOverviewParams) {
  const [{ isDone, date }, set] = useState<{ isDone: boolean; date?: string | null }>({
    isDone: !!workoutCompleted,
    date: userWorkout?.completed_at,
  });
  return { isDone, date, set };
}
