import type { AppDispatch } from '@/store/store';
import { saveWorkoutData } from './workoutLogs';

/** Marks what is logged of an exercise as saved, for callers that hold the store's dispatch. */
export const saveDataForExercise = (
  dispatch: AppDispatch,
  record: Parameters<typeof saveWorkoutData>[0],
) => {
  dispatch(saveWorkoutData(record));
};
