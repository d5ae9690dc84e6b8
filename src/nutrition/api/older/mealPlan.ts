/*
 * Loads weeks of the older meal plan over REST and sends changes to it. Creating, updating and
 * deleting an entry change the slice first, then send the request, and then load the week again,
 * so that the server's version replaces the guess. The bulk change and the filling of a day wait
 * for the server instead and store its answer. Clearing waits as well, and then loads the known
 * weeks anew.
 */
import { AppDefaults } from '@/constants/appDefaults';
import { dayText, startAndEndOfWeek } from '@/helpers/dates';
import type { FetchOptions } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import type { LegacyMealPlanMeal } from '../../state/LegacyMealPlanMeal';
import {
  deleteSingleMealPlan,
  type PlanEntryPlace,
  setMealPlansLoading,
  storeBulkUpdateMealPlan,
  storeMealPlan,
  storeSingleDayMealPlan,
  storeSingleMealPlan,
} from '../../state/mealPlan';
import { forgetMealPlanDays } from '../../state/weeklyPlan';
import { fetchEntries } from './fetchEntries';

const PLAN = '/meals/user-meal-plan/';

/** Loads a week. Undefined when it did not come, which she has been told. */
export const getMealPlan = (start: string, end: string) => async (dispatch: AppDispatch) => {
  dispatch(setMealPlansLoading(start, end, true));
  const [, response] = await fetchEntries(
    path`/meals/user-meal-plan/?start_date=${dayText(start)}&end_date=${dayText(end)}`,
  );
  if (response) dispatch(storeMealPlan(start, end, response.data));
  else dispatch(tellFailure(AppDefaults.defaultErrorMessage));
  dispatch(setMealPlansLoading(start, end, false));
  return response?.data;
};

type Week = Pick<PlanEntryPlace, 'weekStart' | 'weekEnd'>;

/** Sends a change that shows already. Then the week comes as the server has it, whatever became of the change. */
const sendAndReload =
  ({ weekStart, weekEnd }: Week, address: string, options: FetchOptions) =>
  async (dispatch: AppDispatch) => {
    const [error] = await api.fetch(address, options);
    // Only after the change has been answered; a load sent beside it could bring the week from
    // before the change.
    const week = await dispatch(getMealPlan(weekStart, weekEnd));
    // When the week did not come either, `getMealPlan` has already told her, and a second message
    // would follow the first. An empty week is an empty array, which still counts as come.
    if (error && week) dispatch(tellFailure());
  };

type PlannedMeal = PlanEntryPlace &
  Pick<LegacyMealPlanMeal, 'alternative_ingredients'> & { userMeal: LegacyMealPlanMeal };

export const mealPlanCreate = (planned: PlannedMeal) => (dispatch: AppDispatch) => {
  const { date, time_slot, userMeal, alternative_ingredients } = planned;
  dispatch(storeSingleMealPlan(planned));
  // The ends of the week serve the slice and the reload, and are not sent.
  const payload = { time_slot, meal: userMeal.meal.id, date, alternative_ingredients };
  return dispatch(sendAndReload(planned, PLAN, { method: 'post', payload }));
};

/**
 * `id` is that of the entry in the plan; the id of the meal comes from `userMeal`.
 */
type ChangedMeal = Omit<PlannedMeal, keyof Week> & Partial<Week> & { id: number; eaten?: boolean };

/** Without a week it is the one in which the meal stands now. */
export const mealPlanUpdate = (changed: ChangedMeal) => (dispatch: AppDispatch) => {
  const { id, date, time_slot, eaten, userMeal, alternative_ingredients } = changed;
  // Both ends have to be given, one alone is passed over. An entry without a date of its own falls
  // back on the new `date`.
  const week =
    changed.weekStart && changed.weekEnd
      ? { weekStart: changed.weekStart, weekEnd: changed.weekEnd }
      : startAndEndOfWeek(userMeal.date ?? date);
  dispatch(storeSingleMealPlan({ date, time_slot, eaten, userMeal, ...week }));
  const payload = { time_slot, meal: userMeal.meal.id, date, eaten, alternative_ingredients };
  return dispatch(
    sendAndReload(week, path`/meals/user-meal-plan/${id}/`, { method: 'patch', payload }),
  );
};

export const mealPlanDelete =
  ({ id, ...place }: PlanEntryPlace & { id: number }) =>
  (dispatch: AppDispatch) => {
    // `place` has no `id`: it tells the slice which entry to drop, and its two ends name the week
    // to load again.
    dispatch(deleteSingleMealPlan(place));
    return dispatch(sendAndReload(place, path`/meals/user-meal-plan/${id}/`, { method: 'delete' }));
  };

export const mealPlanUpdateBulk = (
  entries: readonly LegacyMealPlanMeal[],
  meal: LegacyMealPlanMeal,
) =>
  requireConnection(async (dispatch) => {
    // Nothing shows before the answer, so a failure needs only a message and no reload.
    const [, changed] = await fetchEntries(PLAN, {
      method: 'post',
      payload: entries,
    });
    if (changed) dispatch(storeBulkUpdateMealPlan(changed.data, meal));
    else dispatch(tellFailure());
  });

/** Lets the server fill a day. */
export const doItForMe = (date: string, calorie_range: string, diet_type: string) =>
  requireConnection(async (dispatch) => {
    // Start and end are the same date, so the request covers one day, and the answer is stored
    // under that day.
    const [, filled] = await fetchEntries('/meals/user-meal-plan/do-it-for-me/', {
      method: 'post',
      payload: { start_date: date, end_date: date, calorie_range, diet_type },
    });
    if (filled) dispatch(storeSingleDayMealPlan(date, filled.data));
    else dispatch(tellFailure());
  });

/** Empties the member's whole plan. Fails when the server does not do it. */
export const clearMealPlan = () =>
  requireConnection(async (dispatch, getState) => {
    const [error] = await insist(() =>
      api.fetch('/meals/user-meal-plan/clear/', { method: 'post', payload: {} }),
    );
    // Thrown before anything is forgotten, so a plan that the server still has stays in the slice.
    if (error) throw error;
    dispatch(forgetMealPlanDays());
    for (const { startDate, endDate } of Object.values(getState().mealPlan.weekDates)) {
      // Not awaited: the thunk ends while the weeks are still loading, and each load tells of its
      // own failure.
      dispatch(getMealPlan(startDate, endDate));
    }
  });
