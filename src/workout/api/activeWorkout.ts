import { present, uniqBy } from '@/helpers/lists';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import { storeActiveWorkout, storeStretchRoutine } from '../state/activeWorkout';
import type { Exercise, UserWorkout, Workout, WorkoutExercise } from '../types';
import { normaliseWorkout } from './normaliseWorkout';
import { getStandardSingleWorkout, withoutGaps } from './singleWorkout';

type Id = number | string;

/** An exercise that was done, and the place in the workout where it was done. */
type DoneExercise = { workout_exercise: WorkoutExercise; exercise: Exercise };

/** Asked when a workout has come, since something else may be on show by then. */
type IsWanted = () => boolean;
const always: IsWanted = () => true;

/** Puts a workout on show, once it is loaded. Of a completed one it shows what was done. */
export const getActiveWorkout = (
  id: Id,
  onLoaded?: (workout: Workout) => void,
  userWorkout?: Pick<UserWorkout, 'id'> | null,
  isWanted = always,
) =>
  requireConnection(async (dispatch) => {
    const result = await getStandardSingleWorkout(id);
    const [, response] = result;
    if (!response) return result;

    const done =
      response.data.completed && userWorkout ? await fetchDoneExercises(userWorkout.id) : [];
    const exercises = done.length > 0 ? done : response.data.exercises;
    const workout = normaliseWorkout({ ...response.data, exercises });
    if (!isWanted()) return result;
    dispatch(storeActiveWorkout(workout));
    onLoaded?.(workout);
    return result;
  });

/** The server lists the last exercise first. */
async function fetchDoneExercises(userWorkoutId: number) {
  const [, response] = await api.fetch<{ user_exercise_data?: DoneExercise[] } | null>(
    path`/users/workouts/${userWorkoutId}/`,
  );
  const done = present(response?.data?.user_exercise_data).filter(
    ({ workout_exercise, exercise }) => workout_exercise && exercise,
  );
  return uniqBy(done, ({ workout_exercise }) => workout_exercise.id)
    .map(({ workout_exercise, exercise }) => ({ ...workout_exercise, exercise }))
    .reverse();
}

export const getSpecificStretchRoutine = (id: Id, isWanted = always) =>
  requireConnection(async (dispatch) => {
    const result = await getStandardSingleWorkout(id);
    const [, response] = result;
    if (response && isWanted()) dispatch(storeStretchRoutine(response.data));
    return result;
  });

/** The stretches that can take the place of the active workout's finisher. */
export const getWorkoutStretchRoutine = (isFetchOnly = false) =>
  requireConnection(async (dispatch, getState) => {
    const { raw } = getState().workouts.activeWorkout;
    if (!raw) throw new Error('There is no active workout');
    const [, response] = await api.fetch<Workout | null>(
      path`/workouts/${raw.id}/stretch-routine/`,
    );
    const routine = response?.data && withoutGaps(response.data);
    if (routine && !isFetchOnly) dispatch(storeStretchRoutine(routine));
    return routine;
  });
