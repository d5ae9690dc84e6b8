import { formatISO } from 'date-fns/formatISO';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { storeSession } from '@/store/offlineData/savedSessions';
import type { AppDispatch, RootState } from '@/store/store';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { getOfflineWorkoutTTL } from '@/workout/rules/getOfflineWorkoutTTL';
import { fetchWorkoutHistorySuccess } from '@/workout/state/exerciseHistory';
import type { UserWorkout, WorkoutExercise } from '@/workout/types';
import type { ShownWorkout } from '../overview/OverviewParams';
import { savedLabel } from './savedLabel';
import { savePicture, withSavedMedia } from './saveMedia';

type WorkoutToSave = {
  workout: ShownWorkout;
  userWorkout?: UserWorkout | null;
  /** The list that it was opened from. */
  groupName?: string;
  challengeName?: string;
};

/**
 * Keeps the workout on show on the device with all that it needs without a connection. Gives whether it is there. The
 * copy has the exercises that she has chosen herself: without a connection she can choose none.
 */
export const saveWorkout =
  ({ workout, userWorkout, groupName, challengeName }: WorkoutToSave) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { activeWorkout, preferences } = getState().workouts;
    const groups = activeWorkout.grouped.map((group) =>
      group.map((slot) => ({
        ...slot,
        exercise: getExerciseOrAlternative(slot, preferences, workout.id),
      })),
    );
    const downloadTime = formatISO(Date.now()).slice(0, 'YYYY-MM-DDTHH:mm:ss'.length);
    let files: { exercises: WorkoutExercise[][]; image?: string };
    try {
      files = {
        exercises: await Promise.all(groups.map((group) => Promise.all(group.map(withSavedMedia)))),
        image: await savePicture(workout.id, workout.image),
      };
    } catch {
      return false;
    }
    await dispatch(saveHistory(workout.id));

    const { id, name, description, trainer, favourite, difficulty, completionFlow } = workout;
    dispatch(
      storeSession({
        day_id: id,
        data: {
          ...files,
          id,
          name,
          trainer,
          favourite,
          difficulty,
          completionFlow,
          description: description ?? undefined,
          workoutName: savedLabel(groupName),
          weekName: groupName,
          userWorkout,
          challenge: { name: challengeName },
          is_guide_workout: workout.is_guide_workout,
          workout_colour: workout.workout_colour,
          timed_workout: workout.timed_workout,
          rest_between_sets: workout.rest_between_sets,
          rest_between_exercises: workout.rest_between_exercises,
          rest_between_rounds: workout.rest_between_rounds,
          circuit_time_limit: workout.circuit_time_limit,
          ttl: getOfflineWorkoutTTL(getState().general.contentData),
          downloadTime,
        },
      }),
    );
    return true;
  };

/** What she did of its exercises. The workout can do without. */
const saveHistory = (workoutId: number) => async (dispatch: AppDispatch) => {
  const [, response] = await api.fetch<Parameters<typeof fetchWorkoutHistorySuccess>[0]>(
    path`/workouts/${workoutId}/user_exercise_data/`,
  );
  if (Array.isArray(response?.data)) dispatch(fetchWorkoutHistorySuccess(response.data));
};
