import { isInWeek } from '@/helpers/dates';
import type { ApiResult } from '@/services/api/ApiClient';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { fetchPlannedDays } from '@/workout/api/plannedWorkouts';
import { isCompetitionChallengePlanWorkout } from '@/workout/rules/planner';
import {
  forgetPlannerWeeks,
  setLoadingWeeklyPlanner,
  setUnlockedChallengeWeek,
  storeWeeklyPlanner,
  weekIndex,
} from '../state/weeklyPlanner';
import type { PlannerWeek } from './plannerWeek';

/** How many changes of hers are under way, and how many have ended. */
const changes = { running: 0, ended: 0 };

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
    const endedBefore = changes.ended;
    const [, response] = await fetchPlannedDays(startDate, endDate);
    if (!response) {
      dispatch(setLoadingWeeklyPlanner(false, index));
      return;
    }
    // What she sees is newer, and is loaded again after the change: see `sendChange`.
    const isOutdated = changes.running > 0 || changes.ended !== endedBefore;
    if (isOutdated && getState().weeklyPlanner.weeks[index]) {
      dispatch(setLoadingWeeklyPlanner(false));
      return;
    }
    const entries = response.data;
    const ofCompetition = entries.find(isCompetitionChallengePlanWorkout);
    if (currentWeek && ofCompetition?.workout.competition_challenge_started) {
      dispatch(setUnlockedChallengeWeek(ofCompetition));
    }
    dispatch(storeWeeklyPlanner(startDate, endDate, entries, currentWeek));
  };

/** The week that was last asked for: the one on her screen. */
let shown: PlannerWeek | undefined;
/** It loads when the load that is running has ended. */
let isWaiting = false;

/** Loads a week of her planner, at once or when the load that is running has ended. */
export const loadPlannerWeek =
  (week: PlannerWeek) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    shown = week;
    if (getState().weeklyPlanner.isLoading) {
      isWaiting = true;
      return;
    }
    isWaiting = false;
    const { weekStartDate, weekEndDate } = week;
    const holdsToday = isInWeek(Date.now(), weekStartDate, weekEndDate);
    await dispatch(getWeeklyPlanner(weekStartDate, weekEndDate, holdsToday));
    if (isWaiting) dispatch(reloadShownWeek());
  };

const reloadShownWeek = () => (dispatch: AppDispatch) => {
  if (shown) dispatch(loadPlannerWeek(shown));
};

/** After a change that reaches through all weeks: the one on her screen is loaded at once, others when they are shown. */
export const reloadPlanner = () => (dispatch: AppDispatch) => {
  dispatch(forgetPlannerWeeks());
  dispatch(reloadShownWeek());
};

/**
 * Sends a change of her planner. A refusal is said. Then the week on her screen shows again what the server has; one that
 * she has turned away from loads when she comes back.
 */
export const sendChange = (request: () => Promise<ApiResult>) => async (dispatch: AppDispatch) => {
  changes.running += 1;
  const result = await request();
  changes.running -= 1;
  changes.ended += 1;
  const [error] = result;
  if (error) dispatch(tellFailure());
  dispatch(reloadShownWeek());
  return result;
};
