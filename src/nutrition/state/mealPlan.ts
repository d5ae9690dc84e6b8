import { createReducer } from '@reduxjs/toolkit';

/** The plan of the REST API. Its weeks go by "<first day>#<last day>". */
export type MealPlan = {
  weeks: Record<string, object[]>;
  weekDates: Record<string, { startDate: string; endDate: string }>;
  weeksLoading: Record<string, boolean>;
  currentWeek: { weekStartString?: string; weekEndString?: string };
};

const initialState: MealPlan = { weeks: {}, weekDates: {}, weeksLoading: {}, currentWeek: {} };

export const mealPlanReducer = createReducer(initialState, () => {});
