import { format } from 'date-fns/format';
import {
  type WorkoutCompletionType,
  workoutCompletionTypes,
} from '@/constants/workoutCompletionTypes';
import { dayText } from '@/helpers/dates';
import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { getUserProfile } from '@/services/profile/profile';
import type { AppDispatch } from '@/store/store';
import { updateCompletedWorkout, userWorkoutCompleted } from '../state/userWorkouts';
import type { UserWorkout } from '../types';

/** What the server may tell of a workout that was completed: its planner entry, if it has one. */
export type CompletedUserWorkout = Partial<UserWorkout> & {
  /** Her program ends with it. */
  is_last_workout?: boolean;
  is_final_competition_challenge_workout?: boolean;
};

/** Marks a planned workout as done, today or on the given day. Its caller closes the session. */
export const completeUserWorkout =
  (
    id: number,
    skippedWarmup?: boolean,
    skippedFinisher?: boolean,
    stretchRoutine?: number | null,
    date = dayText(Date.now()),
    completionType: WorkoutCompletionType = workoutCompletionTypes.DEFAULT,
    workoutId?: number | string,
  ) =>
  async (dispatch: AppDispatch): Promise<ApiResult<CompletedUserWorkout | null>> => {
    const result = await api.fetch<CompletedUserWorkout | null>(
      path`/users/workouts/${id}/?track_analytics=true`,
      {
        method: 'patch',
        payload: {
          completed: true,
          skipped_warmup: skippedWarmup,
          skipped_finisher: skippedFinisher,
          stretch_routine: stretchRoutine,
          date,
          // The time of day is that of the report, also for an earlier day.
          completed_at: `${date}T${format(Date.now(), 'HH:mm:ss.SSSxxx')}`,
          completion_type: completionType,
          workoutId,
        },
      },
    );
    const [error] = result;
    if (error) return result;
    // Her profile counts what she has done.
    dispatch(getUserProfile()).catch(() => {});
    dispatch(userWorkoutCompleted({ id, completionDate: date }));
    dispatch(updateCompletedWorkout(id));
    return result;
  };
