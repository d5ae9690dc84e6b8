import { isValid } from 'date-fns/isValid';
import { dayText, toDate } from '@/helpers/dates';
import { present } from '@/helpers/lists';
import type { MealPlanDay, NutritionMealPlan } from '@/helpers/nutritionRecords';
import { getWeekDays } from '@/helpers/weeks';

/** The day that the server's plan is for, as 2025-03-01; undefined when its date can't be read. */
export function dayOfPlan({ date }: Pick<NutritionMealPlan, 'date'>) {
  const moment = toDate(date);
  return isValid(moment) ? dayText(moment) : undefined;
}

/** Seven days from a day on, each with what is planned for it. */
export const weekOfMeals = (
  startDate: string,
  plans: readonly NutritionMealPlan[],
): MealPlanDay[] =>
  getWeekDays(startDate).map(({ date }) => ({
    date,
    meals: present(plans.find((plan) => dayOfPlan(plan) === date)?.meals),
  }));

/** A single day may be held because a meal was added to it. */
export const isWeekHeld = (days: readonly MealPlanDay[], startDate: string) =>
  getWeekDays(startDate).every(({ date }) => days.some((day) => day.date === date));
