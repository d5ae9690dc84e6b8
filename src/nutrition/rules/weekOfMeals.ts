import { dayText } from '@/helpers/dates';
import { present } from '@/helpers/lists';
import type { MealPlanDay, NutritionMealPlan } from '@/helpers/nutritionRecords';
import { getWeekDays } from '@/helpers/weeks';

/** Seven days from a day on, each with what is planned for it. */
export const weekOfMeals = (
  startDate: string,
  plans: readonly NutritionMealPlan[],
): MealPlanDay[] =>
  getWeekDays(startDate).map(({ date }) => ({
    date,
    meals: present(plans.find((plan) => dayText(plan.date) === date)?.meals),
  }));

/** A single day may be held because a meal was added to it. */
export const isWeekHeld = (days: readonly MealPlanDay[], startDate: string) =>
  getWeekDays(startDate).every(({ date }) => days.some((day) => day.date === date));
