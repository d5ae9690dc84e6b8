import { Errors } from '@/constants/texts';
import { isInWeek } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import {
  setLoadingWeeklyPlanner,
  setUnlockedChallengeWeek,
  storeWeeklyPlanner,
  weekIndex,
} from '@/programs/state/weeklyPlanner';
import type { ApiResult } from '@/services/api/ApiClient';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { isCompetitionChallengePlanWorkout } from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';
import type { PlannerWeek } from './plannerWeek';

/** How many loads have begun, and how many changes of hers. */
const begun = { loads: 0, changes: 0 };

/**
 * Loads a week of her planner, unless one is being loaded: see `loadPlannerWeek`. Days are texts as 2025-03-01;
 * `currentWeek` tells that the week holds today.
 */
export const getWeeklyPlanner =
  (startDate: string, endDate: string, currentWeek = false) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().weeklyPlanner.isLoading) return;
    if (!startDate || !endDate) throw new Error('INVALID_DATES');

    const index = weekIndex(startDate, endDate);
    dispatch(setLoadingWeeklyPlanner(true));
    begun.loads += 1;
    const changesBefore = begun.changes;
    const [, response] = await fetchList<UserWorkout>(
      path`/users/workouts/?start_date=${startDate}&end_date=${endDate}`,
    );
    if (!response) {
      dispatch(setLoadingWeeklyPlanner(false, index));
      return;
    }
    // What she sees is newer. The week is loaded again once the server has it: see `sendChange`.
    if (begun.changes !== changesBefore && getState().weeklyPlanner.weeks[index]) {
      dispatch(setLoadingWeeklyPlanner(false));
      return;
    }
    const entries = response.data.filter(({ workout }) => workout);
    const ofCompetition = entries.find(isCompetitionChallengePlanWorkout);
    if (currentWeek && ofCompetition?.workout.competition_challenge_started) {
      dispatch(setUnlockedChallengeWeek(ofCompetition));
    }
    dispatch(storeWeeklyPlanner(startDate, endDate, entries, currentWeek));
  };

/** What was last asked for while another week was being loaded. */
let dropped: (() => void) | undefined;
/** The first day of the week that was last asked for: the one on her screen. */
let shown: string | undefined;

/** Loads a week of her planner, at once or when the load that is running has ended. */
export const loadPlannerWeek =
  (week: PlannerWeek) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    shown = week.weekStartDate;
    if (getState().weeklyPlanner.isLoading) {
      dropped = () => dispatch(loadPlannerWeek(week));
      return;
    }
    const { weekStartDate, weekEndDate } = week;
    const holdsToday = isInWeek(Date.now(), weekStartDate, weekEndDate);
    await dispatch(getWeeklyPlanner(weekStartDate, weekEndDate, holdsToday));
    const next = dropped;
    dropped = undefined;
    next?.();
  };

/** Loads a week again after a change. One that she has turned away from loads when she comes back. */
export const reloadPlannerWeek = (week: PlannerWeek) => async (dispatch: AppDispatch) => {
  if (week.weekStartDate === shown) await dispatch(loadPlannerWeek(week));
};

/**
 * Sends a change of a week. A refusal is said. After it, or when a load that ran meanwhile may lack the change, her
 * planner shows again what the server has.
 */
export const sendChange =
  (week: PlannerWeek, request: () => Promise<ApiResult>) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const wasLoading = getState().weeklyPlanner.isLoading;
    const loadsBefore = begun.loads;
    begun.changes += 1;
    const result = await request();
    const [error] = result;
    if (error) alert(Errors.ERROR, Errors.GENERIC);
    if (error || wasLoading || begun.loads !== loadsBefore) dispatch(reloadPlannerWeek(week));
    return result;
  };
