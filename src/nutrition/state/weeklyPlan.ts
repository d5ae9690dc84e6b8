/*
 * Holds the member's planned meals as a list of days, together with the action creators that
 * change it and the reducer that answers them. Loaded weeks are appended to the list, while single
 * days that come from the server go through `putDay`, which replaces a held day or adds it.
 * Changes to one meal first look up its day with `dayOf` and do nothing when that day is not
 * loaded. The reducer also answers two actions from `userMeals`, so that a rewritten or deleted
 * recipe changes on the planned days too.
 */
import { createReducer } from '@reduxjs/toolkit';
import { present } from '@/helpers/lists';
import type { MealPlanDay, NutritionMeal, NutritionMealPlan } from '@/helpers/nutritionRecords';
import {
  ADD_MEAL_PLAN,
  ADD_MEAL_TO_PLAN,
  CHANGE_CALORIE_OPTION,
  DELETE_MEAL_PLAN_MEAL,
  DELETE_USER_RECIPE,
  DUPLICATE_MEAL_PLAN,
  FORGET_MEAL_PLAN_DAYS,
  GET_MEAL_PLAN,
  SET_NEW_MEAL_PLAN_LOADING,
  SWITCH_MEAL_IN_PLAN,
  UPDATE_MEAL_PLANS,
  USER_MEAL_UPDATED,
} from '@/store/actionTypes';
import { isSameEntry, isSameSlot } from '../rules/mealSlots';
import { dayOfPlan } from '../rules/weekOfMeals';
import { type userMealUpdated, type userRecipeDeleted, withoutMeal } from './userMeals';

/** What the member plans to eat. Days are texts as 2025-03-01. */
export type WeeklyPlan = {
  /** The days loaded so far. Where a day is there twice, the first counts. */
  data: MealPlanDay[];
  /** The week that was loaded last. */
  currentWeek: { startString?: string; endString?: string };
  /**
   * Changes by `setMealPlanLoading` alone. Neither a stored week nor a failed load resets it, so
   * whoever turns it on must also turn it off.
   */
  isLoading: boolean;
  /** The first day of the week whose load has failed last, until that week comes. */
  failedWeek: string | null;
  /** Counts how often all days were forgotten. What was asked for before that is out of date. */
  timesForgotten: number;
};

/**
 * Shared by adding and switching. The reducer does not read `switchMeal`: the action type decides
 * which of the two happens. `timeSlot` counts only for a switch, since adding compares with the
 * slot inside `meal`.
 */
type MealInPlan = {
  meal: NutritionMeal;
  datesTo: readonly string[];
  timeSlot?: string | null;
  switchMeal?: boolean;
};

export const setMealPlanLoading = (isLoading: boolean) =>
  ({ type: SET_NEW_MEAL_PLAN_LOADING, payload: isLoading }) as const;
/** Without days the load has failed. */
export const storeMealPlanDays = (
  data: MealPlanDay[] | undefined,
  currentWeek: WeeklyPlan['currentWeek'],
) => ({ type: GET_MEAL_PLAN, payload: { data, currentWeek } }) as const;
export const changeCalorieOption = (
  date: string,
  { id: mealId, timeSlot }: Pick<NutritionMeal, 'id' | 'timeSlot'>,
  variationId: string | null,
) => ({ type: CHANGE_CALORIE_OPTION, payload: { date, mealId, timeSlot, variationId } }) as const;
/**
 * The given days come to hold one and the same array. That does no harm, because Immer copies what
 * it changes, so a later edit of one day leaves the others as they are.
 */
export const storeDuplicatedMeals = (dates: readonly string[], meals: NutritionMeal[]) =>
  ({ type: DUPLICATE_MEAL_PLAN, payload: { dates, meals } }) as const;
export const storeMealInPlan = (payload: MealInPlan) =>
  ({ type: ADD_MEAL_TO_PLAN, payload }) as const;
/** Puts the meal in the place of the one that the first of the days has in that time slot. */
export const switchMealInPlan = (payload: MealInPlan) =>
  ({ type: SWITCH_MEAL_IN_PLAN, payload }) as const;
export const addMealPlan = (mealPlan?: NutritionMealPlan) =>
  ({ type: ADD_MEAL_PLAN, payload: { mealPlan } }) as const;
export const updateMealPlans = (mealPlans: NutritionMealPlan[]) =>
  ({ type: UPDATE_MEAL_PLANS, payload: { mealPlans } }) as const;
export const deleteMealPlanMeal = (
  { id: mealId, timeSlot }: Pick<NutritionMeal, 'id' | 'timeSlot'>,
  date: string,
) => ({ type: DELETE_MEAL_PLAN_MEAL, payload: { mealId, timeSlot, date } }) as const;
/** After a change on the server that reaches through all weeks: each is loaded anew when it is shown. */
export const forgetMealPlanDays = () => ({ type: FORGET_MEAL_PLAN_DAYS }) as const;

const initialState: WeeklyPlan = {
  data: [],
  currentWeek: {},
  isLoading: false,
  failedWeek: null,
  timesForgotten: 0,
};

/**
 * The cases write straight into `plan`, which is an Immer draft. They must change it in place and
 * return nothing.
 */
export const weeklyPlanReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      SET_NEW_MEAL_PLAN_LOADING,
      (plan, { payload }: ReturnType<typeof setMealPlanLoading>) => {
        plan.isLoading = payload;
      },
    )
    .addCase(GET_MEAL_PLAN, (plan, { payload }: ReturnType<typeof storeMealPlanDays>) => {
      const { data, currentWeek } = payload;
      // A failed load leaves the held days and `currentWeek` untouched and only notes which week
      // is missing.
      if (!data) {
        plan.failedWeek = currentWeek.startString ?? null;
        return;
      }
      // Only the week that failed clears its own mark. If the week of 2025-03-03 failed and that
      // of 2025-03-10 arrives, the mark stays.
      if (plan.failedWeek === currentWeek.startString) plan.failedWeek = null;
      // Appends without looking for days already held. `dayOf` finds the first match, so a day
      // that `putDay` stored before its week arrived keeps its place over the loaded copy.
      plan.data.push(...data);
      plan.currentWeek = currentWeek;
    })
    .addCase(CHANGE_CALORIE_OPTION, (plan, { payload }: ReturnType<typeof changeCalorieOption>) => {
      const { date, mealId, timeSlot } = payload;
      const chosen = { id: mealId, timeSlot };
      const meal = dayOf(plan, date)?.meals.find((planned) => isSameEntry(planned, chosen));
      // Null is stored as it is and stands for the recipe without a variation.
      if (meal) meal.variationId = payload.variationId;
    })
    .addCase(DUPLICATE_MEAL_PLAN, (plan, { payload }: ReturnType<typeof storeDuplicatedMeals>) => {
      for (const day of plan.data) {
        if (payload.dates.includes(day.date)) day.meals = payload.meals;
      }
    })
    .addCase(ADD_MEAL_TO_PLAN, (plan, { payload }: ReturnType<typeof storeMealInPlan>) => {
      const { meal, datesTo } = payload;
      const meals = plan.data.find(({ date }) => datesTo.includes(date))?.meals;
      const place = meals?.findIndex((planned) => isSameEntry(planned, meal)) ?? -1;
      // An index equal to the length makes `splice` append. With three meals and no match it is
      // `splice(3, 1, meal)`, which removes nothing; with a match at 1, the second meal is
      // replaced.
      meals?.splice(place < 0 ? meals.length : place, 1, meal);
    })
    .addCase(SWITCH_MEAL_IN_PLAN, (plan, { payload }: ReturnType<typeof switchMealInPlan>) => {
      const meals = dayOf(plan, payload.datesTo[0])?.meals;
      // The slot compared is the one in the payload, not the one in the new meal. Without a meal
      // in that slot nothing is added, unlike in the case above.
      const place = meals?.findIndex((planned) => isSameSlot(planned, payload)) ?? -1;
      if (place >= 0) meals?.splice(place, 1, payload.meal);
    })
    .addCase(ADD_MEAL_PLAN, (plan, { payload }: ReturnType<typeof addMealPlan>) => {
      if (payload.mealPlan) putDay(plan, payload.mealPlan);
    })
    .addCase(UPDATE_MEAL_PLANS, (plan, { payload }: ReturnType<typeof updateMealPlans>) => {
      for (const mealPlan of payload.mealPlans) putDay(plan, mealPlan);
    })
    .addCase(DELETE_MEAL_PLAN_MEAL, (plan, { payload }: ReturnType<typeof deleteMealPlanMeal>) => {
      const { date, mealId, timeSlot } = payload;
      const removed = { id: mealId, timeSlot };
      const day = dayOf(plan, date);
      // Drops every entry that matches, not just the first.
      if (day) day.meals = day.meals.filter((planned) => !isSameEntry(planned, removed));
    })
    .addCase(FORGET_MEAL_PLAN_DAYS, (plan) => {
      plan.data = [];
      // `GET_MEAL_PLAN` does not look at this count. An answer that was asked for earlier would
      // still be appended, unless whoever asked compares the count before storing it.
      plan.timesForgotten += 1;
    })
    .addCase(DELETE_USER_RECIPE, (plan, { payload }: ReturnType<typeof userRecipeDeleted>) => {
      // Matches by id alone, so the recipe goes from all time slots of all held days.
      for (const day of plan.data) day.meals = withoutMeal(day.meals, payload);
    })
    .addCase(USER_MEAL_UPDATED, (plan, { payload }: ReturnType<typeof userMealUpdated>) => {
      for (const day of plan.data) {
        // The order of the spreads matters: the rewritten fields win over the held ones, then the
        // held time slot wins over both.
        day.meals = day.meals.map((held) =>
          // She may have planned it for another time than the one it is written for.
          held.id === payload.meal.id
            ? { ...held, ...payload.meal, timeSlot: held.timeSlot }
            : held,
        );
      }
    });
});

/**
 * Gives undefined for a day that is not loaded, and also when no date is passed, as with an empty
 * `datesTo`.
 */
const dayOf = (plan: WeeklyPlan, date?: string) => plan.data.find((day) => day.date === date);

function putDay(plan: WeeklyPlan, mealPlan: NutritionMealPlan) {
  const date = dayOfPlan(mealPlan);
  // A plan without a day could never be found again, so it is left out.
  if (!date) return;
  const day = { date, meals: present(mealPlan.meals) };
  const place = plan.data.findIndex((held) => held.date === date);
  // Replaces the whole day, meals included, at its old position, or appends it when the index is
  // the length of the list.
  plan.data.splice(place < 0 ? plan.data.length : place, 1, day);
}
