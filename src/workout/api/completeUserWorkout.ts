import type { UnknownAction } from '@reduxjs/toolkit';
import { format } from 'date-fns/format';
import {
  type WorkoutCompletionType,
  workoutCompletionTypes,
} from '@/constants/workoutCompletionTypes';
import { dayText } from '@/helpers/dates';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { tokenStore } from '@/services/api/tokenStore';
import { getUserProfile } from '@/services/profile/profile';
import type { AppDispatch } from '@/store/store';
import { updateCompletedWorkout, userWorkoutCompleted } from '../state/userWorkouts';
import type { UserWorkout } from '../types';
import { quitWeightTrackerSession } from './weightTracker';

export type CompletedUserWorkout = UserWorkout & {
  /** Her program ends with it. */
  is_last_workout?: boolean;
  is_final_competition_challenge_workout?: boolean;
};

/** Marks a planned workout as done, today or on the given day, and closes the session. */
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
  async (dispatch: AppDispatch) => {
    const result = await api.fetch<CompletedUserWorkout>(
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
    await quitWeightTrackerSession();
    const [, response] = result;
    if (response) {
      refreshProfile(dispatch);
      dispatch(userWorkoutCompleted({ id, completionDate: date }));
      dispatch(updateCompletedWorkout(id));
    }
    return result;
  };

/** Her profile counts what she has done. It may come when another member has signed in. */
async function refreshProfile(dispatch: AppDispatch) {
  const { session } = tokenStore;
  const dispatchToHer = ((action: UnknownAction) =>
    session === tokenStore.session ? dispatch(action) : action) as AppDispatch;
  await getUserProfile()(dispatchToHer).catch(() => {});
}
