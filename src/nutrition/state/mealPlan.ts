/*
 * Keeps planned meals in lists by week, under a key made from the first and last day of the week.
 * The action creators only carry data; the reducer finds the week, then the entry in it. Changes
 * to part of a week match entries by day and time slot through `placeOf`, or by id where a single
 * change lacks either. Storing a whole week or a day creates the week if needed, while single,
 * bulk and delete actions leave a week that is not held alone. Storing a whole week also drops the
 * weeks that lie too far from it.
 */
import { createReducer } from '@reduxjs/toolkit';
import { addWeeks } from 'date-fns/addWeeks';
import { startAndEndOfWeek, toDate } from '@/helpers/dates';
import { uniqBy } from '@/helpers/lists';
import { weekIndex } from '@/planner/state/weeklyPlanner';
import {
  DELETE_SINGLE_MEAL_PLAN,
  MEAL_PLAN_PROP_CHANGED,
  SET_MEAL_PLAN_LOADING,
  STORE_BULK_UPDATE_MEAL_PLAN,
  STORE_MEAL_PLAN,
  STORE_SINGLE_DAY_MEAL_PLAN,
  STORE_SINGLE_MEAL_PLAN,
} from '@/store/actionTypes';
import { timeSlotToBEFormat } from '../rules/eatingTimes';
import type { LegacyMealPlanMeal } from './LegacyMealPlanMeal';
import { isLegacyFavourite, markFavourite } from './legacyFavourites';

/** The plan of the REST API. Its weeks go by `weekIndex`; the plan that members see is `nutrition.mealPlan`. */
export type MealPlan = {
  weeks: Record<string, LegacyMealPlanMeal[]>;
  /** Of the weeks that were loaded whole. */
  weekDates: Record<string, { startDate: string; endDate: string }>;
  /**
   * Keyed like `weeks`, but an entry stays here when its week is dropped.
   */
  weeksLoading: Record<string, boolean>;
  /**
   * Changes only through `mealPlanPropChanged`; no other case touches it.
   */
  currentWeek: { weekStartString?: string; weekEndString?: string };
};

/**
 * The two ends of the week find the list, the day and the slot find the entry in it. The ends must
 * be the same pair that the week was stored under, or the key misses and nothing changes.
 */
export type PlanEntryPlace = {
  date: string;
  time_slot: string;
  weekStart: string;
  weekEnd: string;
};

/**
 * The clock is read here and not in the reducer, which has to stay pure. All entries of the week
 * get the same time.
 */
export const storeMealPlan = (
  startDate: string,
  endDate: string,
  entries: readonly LegacyMealPlanMeal[],
) =>
  ({
    type: STORE_MEAL_PLAN,
    data: { startDate, endDate, payload: entries, lastUpdated: Date.now() },
  }) as const;
/**
 * Takes no week: the reducer works it out from `date`.
 */
export const storeSingleDayMealPlan = (date: string, entries: readonly LegacyMealPlanMeal[]) =>
  ({ type: STORE_SINGLE_DAY_MEAL_PLAN, data: { date, payload: entries } }) as const;
/**
 * `entries` say where to put it, `meal` holds what goes into every one of those places.
 */
export const storeBulkUpdateMealPlan = (
  entries: readonly LegacyMealPlanMeal[],
  meal: LegacyMealPlanMeal,
) => ({ type: STORE_BULK_UPDATE_MEAL_PLAN, data: { payload: entries, meal } }) as const;
export const setMealPlansLoading = (startDate: string, endDate: string, value: boolean) =>
  ({ type: SET_MEAL_PLAN_LOADING, data: { startDate, endDate, value } }) as const;
/** Without a day and a time it changes the entry with the id of `userMeal`. */
export const storeSingleMealPlan = (
  data: Pick<PlanEntryPlace, 'weekStart' | 'weekEnd'> &
    Partial<PlanEntryPlace> & { eaten?: boolean; userMeal: LegacyMealPlanMeal },
) => ({ type: STORE_SINGLE_MEAL_PLAN, data }) as const;
export const deleteSingleMealPlan = (data: PlanEntryPlace) =>
  ({ type: DELETE_SINGLE_MEAL_PLAN, data }) as const;
/**
 * Replaces the whole field. `value` is untyped, so the caller has to pass the shape that
 * `MealPlan` gives for that field.
 */
export const mealPlanPropChanged = (change: { prop: keyof MealPlan; value: unknown }) =>
  ({ type: MEAL_PLAN_PROP_CHANGED, payload: change }) as const;

const initialState: MealPlan = { weeks: {}, weekDates: {}, weeksLoading: {}, currentWeek: {} };

export const mealPlanReducer = createReducer(initialState, (builder) => {
  // Immer hands each case a draft: a case either changes it or returns a new state, as the first
  // one does, but must not do both.
  builder
    .addCase(
      MEAL_PLAN_PROP_CHANGED,
      (plan, { payload }: ReturnType<typeof mealPlanPropChanged>) => ({
        ...plan,
        [payload.prop]: payload.value,
      }),
    )
    .addCase(STORE_MEAL_PLAN, (plan, { data }: ReturnType<typeof storeMealPlan>) => {
      const { startDate, endDate, payload, lastUpdated } = data;
      const week = weekIndex(startDate, endDate);
      // The week is replaced, not merged: an entry that is missing from the payload is gone
      // afterwards.
      plan.weeks[week] = payload.map((entry) => ({ ...entry, lastUpdated }));
      plan.weekDates[week] = { startDate, endDate };
      // The distance counts from the week just stored, not from today. `Object.entries` takes a
      // copy of the list first, so deleting inside the loop is fine. A week that came only from
      // single days has no `weekDates` and is not looked at.
      for (const [other, dates] of Object.entries(plan.weekDates)) {
        if (!isWeekTooFarAway(startDate, dates.startDate)) continue;
        delete plan.weeks[other];
        delete plan.weekDates[other];
      }
    })
    .addCase(
      STORE_SINGLE_DAY_MEAL_PLAN,
      (plan, { data }: ReturnType<typeof storeSingleDayMealPlan>) => {
        const week = weekOf(data.date);
        // The new entries must come first, because the first one at a place is kept. A held entry
        // whose slot is not in the payload stays: a stored breakfast does not remove that day's
        // lunch.
        plan.weeks[week] = uniqBy([...data.payload, ...(plan.weeks[week] ?? [])], placeOf);
      },
    )
    .addCase(SET_MEAL_PLAN_LOADING, (plan, { data }: ReturnType<typeof setMealPlansLoading>) => {
      plan.weeksLoading[weekIndex(data.startDate, data.endDate)] = data.value;
    })
    .addCase(STORE_SINGLE_MEAL_PLAN, (plan, { data }: ReturnType<typeof storeSingleMealPlan>) => {
      const { date, time_slot, eaten, userMeal, weekStart, weekEnd } = data;
      const week = plan.weeks[weekIndex(weekStart, weekEnd)];
      // With both a day and a time the place decides, whatever the ids are. If either is missing,
      // the id of `userMeal` does.
      const held = week?.find((entry) =>
        date && time_slot
          ? placeOf(entry) === placeOf({ date, time_slot })
          : entry.id === userMeal.id,
      );
      // A held entry keeps its id, day and slot and gets only the meal and `eaten`. If `eaten` was
      // left out, it is overwritten with undefined.
      if (held) Object.assign(held, { meal: userMeal.meal, eaten });
      else week?.push({ ...userMeal, time_slot: time_slot ?? userMeal.time_slot, date, eaten });
    })
    .addCase(
      STORE_BULK_UPDATE_MEAL_PLAN,
      (plan, { data }: ReturnType<typeof storeBulkUpdateMealPlan>) => {
        for (const given of data.payload) {
          // An entry without a date, or in a week that is not held, is skipped; no week is created
          // here.
          const week = given.date && plan.weeks[weekOf(given.date)];
          if (!week) continue;
          const entry = { ...given, meal: data.meal.meal };
          // An entry at the same place is replaced where it stands; without one, the new entry
          // goes to the end.
          const place = week.findIndex((held) => placeOf(held) === placeOf(entry));
          if (place < 0) week.push(entry);
          else week[place] = entry;
        }
      },
    )
    .addCase(DELETE_SINGLE_MEAL_PLAN, (plan, { data }: ReturnType<typeof deleteSingleMealPlan>) => {
      const week = plan.weeks[weekIndex(data.weekStart, data.weekEnd)] ?? [];
      const place = week.findIndex((entry) => placeOf(entry) === placeOf(data));
      // The check matters: `splice(-1, 1)` would remove the last entry of the week when nothing
      // was found.
      if (place >= 0) week.splice(place, 1);
    })
    .addMatcher(isLegacyFavourite, ({ weeks }, action) => {
      // `flat` builds a new array, but its elements are still drafts of the entries, so marking
      // them changes the state.
      markFavourite(Object.values(weeks).flat(), action);
    });
});

/**
 * Two entries share a place when this text is equal. Both sides go through the same slot
 * conversion, and a missing slot counts as an empty one.
 */
const placeOf = ({ date, time_slot }: Partial<PlanEntryPlace> | LegacyMealPlanMeal) =>
  `${date} ${timeSlotToBEFormat(time_slot ?? '')}`;

/**
 * Gives the key for a single day, such as 2024-05-06#2024-05-12 for 2024-05-06. It meets a week
 * stored whole only if that was stored with the same first and last day.
 */
function weekOf(date: string) {
  const { weekStart, weekEnd } = startAndEndOfWeek(date);
  return weekIndex(weekStart, weekEnd);
}

/** More than six weeks before or after the reference. */
function isWeekTooFarAway(referenceStart: string, otherStart: string) {
  const reference = toDate(referenceStart);
  const other = toDate(otherStart);
  // Both comparisons are strict, so exactly six weeks is still near: for 2024-05-06 the range runs
  // from 2024-03-25 to 2024-06-17, both included.
  return other < addWeeks(reference, -6) || other > addWeeks(reference, 6);
}
