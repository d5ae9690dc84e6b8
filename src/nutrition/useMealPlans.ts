import { NUTRITION_EATING_TIME as EatingTime } from '@/constants/contentModel';
import { NutritionCalendarType } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { startAndEndOfWeek } from '@/helpers/dates';
import type { MealPlanDay, NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getMealPlanOrdering } from './api/mealPlanOrder';
import {
  addMealToPlanAction,
  changeMealPlanMealCalorieOption,
  doItForMeAction,
  duplicateUserMealPlan,
  needMealPlan,
  removeMealFromPlan,
} from './api/weeklyPlan';
import { inSlotOrder } from './rules/mealSlots';
import { isWeekHeld } from './rules/weekOfMeals';
import { useNutritionSettings } from './useNutritionSettings';

/** The rows of a day, in the order that they have until the member changes it. */
export const mealTypes = [
  EatingTime.Breakfast,
  EatingTime.Lunch,
  EatingTime.SnacksAndDesserts,
  EatingTime.Dinner,
  EatingTime.PostWorkout,
];

/** Time slots by the names under which her order is stored. */
export const newTimeSlots: Record<string, EatingTime> = {
  breakfast: EatingTime.Breakfast,
  lunch: EatingTime.Lunch,
  snack: EatingTime.SnacksAndDesserts,
  dinner: EatingTime.Dinner,
  'post-workout': EatingTime.PostWorkout,
};

async function getUserMealPlanOrdering() {
  const order = await getMealPlanOrdering();
  return order?.includes(EatingTime.SnacksAndDesserts)
    ? order.map((timeSlot) => newTimeSlots[timeSlot])
    : order;
}

type Done = () => void;

/**
 * The member's meal plan and what she does with it. Whatever fails is said, and then nothing changes. Days are texts as
 * 2025-03-01, weeks begin on a Monday.
 */
export function useMealPlans() {
  const dispatch = useAppDispatch();
  const { data, isLoading, currentWeek, failedWeek } = useAppSelector(
    ({ nutrition }) => nutrition.mealPlan,
  );
  const { dietType, calorieRange } = useNutritionSettings();

  /** Loads a week unless it is held. `done` runs at the end, also of a failure. */
  const getMealPlan = (start: string, end: string, done?: Done) =>
    dispatch(needMealPlan(start, end, done));

  return {
    data,
    isLoading,
    currentWeek,
    /** The Monday of the week whose load has failed last. What she plans may bring all its days. */
    failedWeek: failedWeek && isWeekHeld(data, failedWeek) ? null : failedWeek,
    getMealPlan,
    isWeekMealPlanAvailable: (start: string, _end?: string) => isWeekHeld(data, start),
    getUserMealPlanOrdering,

    /** Without a variation she eats the recipe itself. */
    changeMealCalorieOption: (date: string, meal: NutritionMeal, variationId?: string | null) =>
      dispatch(changeMealPlanMealCalorieOption(date, meal, variationId)),

    /** Opens the calendar in which she chooses the days that get the meals of this one, if it has any. */
    duplicateMealPlan: async (date: string, navigation: Navigation) => {
      const meals = data.find((day) => day.date === date)?.meals ?? [];
      if (meals.length === 0) return;
      const order = await getUserMealPlanOrdering();
      navigation.navigate(NavigationScreens.ADD_MEAL_CALENDER_VIEW, {
        type: NutritionCalendarType.DUPLICATE,
        meals: order ? inSlotOrder(meals, order) : meals,
        mealPlanDate: date,
      });
    },
    submitDuplicateMealPlan: (
      sourceDate: string,
      targetDates: readonly string[],
      meals: readonly NutritionMeal[],
      onSuccess?: (days: MealPlanDay[]) => void,
    ) => dispatch(duplicateUserMealPlan(sourceDate, targetDates, meals, onSuccess)),

    /** With a time slot the meal is planned for that one; `switchMeal` tells that another stands there. */
    addMealToPlan: (
      targetDates: readonly string[],
      meal: NutritionMeal,
      switchMeal?: boolean,
      timeSlot?: string | null,
      onSuccess?: Done,
    ) => dispatch(addMealToPlanAction(targetDates, meal, switchMeal, timeSlot, onSuccess)),
    /** Makes sure that the week of a day is there before it is shown. */
    onSuccessAddMealToPlan: (date: string, done?: Done) => {
      const { weekStart, weekEnd } = startAndEndOfWeek(date);
      return getMealPlan(weekStart, weekEnd, done);
    },

    /** The server chooses the meals of a day. */
    doItForMe: (date: string) => dispatch(doItForMeAction(date, dietType?.id, calorieRange?.id)),
    removeMeal: (meal: NutritionMeal, date: string, onSuccess?: Done) =>
      dispatch(removeMealFromPlan(meal, date, onSuccess)),
  };
}
