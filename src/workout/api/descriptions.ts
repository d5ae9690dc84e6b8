import { fetchList } from '@/services/api/fetchList';
import {
  storeWorkoutGroupDescriptions,
  type WorkoutGroupDescription,
} from '@/store/offlineData/training';
import type { AppDispatch, RootState } from '@/store/store';
import { type ExerciseTypeDescription, storeExerciseTypeDescriptions } from '../state/workoutLists';

export const getExerciseTypeDescriptions = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<ExerciseTypeDescription>('/workouts/exercise-type-descriptions/');
  const [, response] = result;
  if (response) dispatch(storeExerciseTypeDescriptions(response.data));
  return result;
};

let loading: Promise<unknown> | undefined;

/** Asks for them once, however many headings want to explain something. */
export const loadExerciseTypeDescriptions =
  () => (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().workouts.exerciseTypeDescriptions.length > 0) return undefined;
    loading ??= dispatch(getExerciseTypeDescriptions()).finally(() => {
      loading = undefined;
    });
    return loading;
  };

/** They stay on the device, for workouts that are opened without a connection. */
export const getWorkoutGroupDescriptions = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<WorkoutGroupDescription>('/workouts/workout-group-descriptions/');
  const [, response] = result;
  if (response) dispatch(storeWorkoutGroupDescriptions(response.data));
  return result;
};
