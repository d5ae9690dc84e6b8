import { minBy } from './lists';
import type { NutritionCalorieRange } from './nutritionRecords';
import { beUnitTypeFormat } from './units';

/** The meal plans' name for a daily calorie target. */
export function getCaloriesCategory(dailyCalories?: number | null) {
  if (!dailyCalories) return '';
  if (dailyCalories >= 2300) return '2300-2600';
  return dailyCalories > 1800 ? '1801-2200' : '1400-1800';
}

/** The range (not only its id) that holds a daily calorie target, or the nearest one. */
export const getCalorieRangeId = <Range extends Pick<NutritionCalorieRange, 'from' | 'to'>>(
  ranges: readonly Range[],
  dailyCalories: number,
) => minBy(ranges, ({ from, to }) => Math.max(from - dailyCalories, dailyCalories - to, 0));

type Recommendation = {
  calorie_range: string;
  time_slot: string | null;
  lower_bound: number;
  upper_bound: number;
};

/** Whether a meal suits its time of the day, given the calories for the whole day. */
export function isWithinRecommendedCalories(meal: {
  recommendedCalorieRange: readonly Recommendation[];
  calories: number;
  mealCalories: number;
  timeSlot?: string | null;
}) {
  const { recommendedCalorieRange, calories, mealCalories, timeSlot } = meal;
  if (!timeSlot) return false;
  const range = recommendedCalorieRange.find(
    ({ calorie_range, time_slot }) =>
      calorie_range === getCaloriesCategory(calories) &&
      beUnitTypeFormat(timeSlot).includes(beUnitTypeFormat(time_slot)),
  );
  return !!range && mealCalories >= range.lower_bound && mealCalories <= range.upper_bound;
}
