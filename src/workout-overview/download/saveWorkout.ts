import { formatISO } from 'date-fns/formatISO';
import { keepAwake } from '@/platform/keepAwake';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { noteDownloads } from '@/store/offlineData/downloads';
import { removeSession, storeSession } from '@/store/offlineData/savedSessions';
import { type AppDispatch, persistor, type RootState } from '@/store/store';
import { normaliseWorkout } from '@/workout/api/normaliseWorkout';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { getOfflineWorkoutTTL } from '@/workout/rules/getOfflineWorkoutTTL';
import { toActiveWorkout } from '@/workout/rules/toActiveWorkout';
import { clearHistory, fetchWorkoutHistorySuccess } from '@/workout/state/exerciseHistory';
import type { UserWorkout } from '@/workout/types';
import { namedFiles } from './namedFiles';
import { savedLabel } from './savedLabel';
import { saveFiles, withSavedMedia } from './saveMedia';

type WorkoutToSave = {
  id: number;
  /** The planner entry that it is for. */
  userWorkout?: UserWorkout | null;
  /** The list that it was opened from. */
  groupName?: string;
  challengeName?: string;
};

/**
 * Keeps a workout on the device with all that it needs without a connection, as it is planned, whatever she has done of
 * it. Gives whether it is there. The copy has the exercises that she has chosen herself: without a connection she can
 * choose none.
 */
export const saveWorkout =
  ({ id, userWorkout, groupName, challengeName }: WorkoutToSave) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const [, response] = await getStandardSingleWorkout(id);
    if (!response) return false;
    const workout = normaliseWorkout(response.data);
    const { preferences } = getState().workouts;
    const groups = toActiveWorkout(workout).grouped.map((group) =>
      group.map((slot) => ({ ...slot, exercise: getExerciseOrAlternative(slot, preferences, id) })),
    );
    const downloadTime = formatISO(Date.now()).slice(0, 'YYYY-MM-DDTHH:mm:ss'.length);
    const { files, ...media } = withSavedMedia({ id, image: workout.image, exercises: groups });

    const history = await historyOf(id);
    dispatch(fetchWorkoutHistorySuccess(history));
    if (!(await persistor.hasRoom())) {
      dispatch(clearHistory(getState().offlineData.savedSessions));
      return false;
    }

    dispatch(noteDownloads([...files.keys()]));
    // A phone that falls asleep ends the download.
    const mayRest = keepAwake();
    // When she signs out meanwhile, the store names them no more.
    const areThere = await saveFiles(files, (path) => namedFiles(getState().offlineData).has(path));
    mayRest();
    if (!areThere) {
      dispatch(noteDownloads([]));
      return false;
    }

    // When she has closed the overview meanwhile, it is gone again.
    dispatch(fetchWorkoutHistorySuccess(history));
    const { name, description, trainer, favourite, difficulty, completionFlow } = workout;
    dispatch(
      storeSession({
        day_id: id,
        data: {
          ...media,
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
    // The device may have become full meanwhile.
    const isKept = await persistor.flush();
    if (!isKept) dispatch(removeSession(id));
    dispatch(noteDownloads([]));
    return isKept;
  };

/** What she did of its exercises. The workout can do without. */
async function historyOf(workoutId: number) {
  const [, response] = await api.fetch<Parameters<typeof fetchWorkoutHistorySuccess>[0]>(
    path`/workouts/${workoutId}/user_exercise_data/`,
  );
  return Array.isArray(response?.data) ? response.data : [];
}
