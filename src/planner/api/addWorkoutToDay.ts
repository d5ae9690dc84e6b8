/*
 * Sends a workout for one day to the server, tells how it went by a sound or a failure message,
 * and then loads the week of that day again.
 */
import { effects } from '@/assets/sounds/effects';
import { PlayerDefaultOptions } from '@/constants/playerConstants';
import { playSound } from '@/platform/soundClips';
import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { updateUserWorkoutsPlan } from '@/workout/api/plannedWorkouts';
import type { Workout } from '@/workout/types';
import { loadPlannerWeek } from './loadPlannerWeek';
import { dayFacts } from './plannerEvents';
import { plannerWeekOf } from './plannerWeek';

/** Puts a workout behind those of a day, given as 2025-03-01. */
export const addWorkoutToDay =
  (date: string, { id, name, is_live_workout }: Workout) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // Tracked before the request, so refused attempts count too.
    Analytics.track('Add Workout To Planner', {
      ...dayFacts(date),
      'Workout ID': id,
      'Workout Name': name,
      'Live Workout': is_live_workout,
    });
    // The error comes first in the result and is empty on success.
    const result = await updateUserWorkoutsPlan([{ date, workout: id }]);
    const [error] = result;
    if (error) dispatch(tellFailure());
    else playSound(effects['addtoplanner.wav'], PlayerDefaultOptions);

    // The week is loaded after a failure too. That load is not awaited, so the caller gets the
    // result before the planner is up to date.
    const { week_start_day } = getState().offlineData.profileData;
    dispatch(loadPlannerWeek(plannerWeekOf(date, week_start_day)));
    return result;
  };
