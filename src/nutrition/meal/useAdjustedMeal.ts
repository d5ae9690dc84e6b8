import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NutritionCalendarType } from '@/constants/enums';
import type { MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { takeOver } from '@/shell/navigation/handOver';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { type AlternativeSelection, adjustedMeal, stepAlternative } from '../rules/adjustedMeal';
import { isSameEntry } from '../rules/mealSlots';
import { useMealPlans } from '../useMealPlans';
import type { useNutritionMeal } from '../useNutritionMeal';
import type { MealParams } from './MealScreen';

type Recipe = Omit<ReturnType<typeof useNutritionMeal>, 'meal'> & { meal: NutritionMeal };

/**
 * The meal as the member adjusts it, and its way into her plan. What she changes in a meal that is planned for
 * `selectedDate` is saved when she leaves.
 */
export function useAdjustedMeal(
  { meal, selectedCalorieOption, onDeleteUserMeal }: Recipe,
  { selectedDate, timeSlot, switchMeal, onAddToPlan }: NonNullable<MealParams>,
  navigation: Navigation,
) {
  const plan = useMealPlans();
  const [selections, setSelections] = useState<AlternativeSelection[]>([]);
  const adjusted = adjustedMeal(meal, selections, selectedCalorieOption);
  /** The plan has what she wanted, or nothing is left to plan. */
  const isSettled = useRef(false);

  // From the search, which names the time that it looks for, she only looks at it.
  const isPlanned =
    !timeSlot &&
    plan.data.some(
      ({ date, meals }) =>
        date === selectedDate && meals.some((planned) => isSameEntry(planned, meal)),
    );
  const saveChanges = useEffectEvent(() => {
    if (!selectedDate || !isPlanned || !adjusted.isChanged || isSettled.current) return;
    plan.addMealToPlan([selectedDate], adjusted.meal, false, meal.timeSlot);
  });
  useEffect(() => () => saveChanges(), []);

  return {
    adjusted,
    selections,
    isSaving: plan.isLoading,
    takeAlternative: ({ ingredient }: MealIngredient, step: 1 | -1) =>
      setSelections(stepAlternative(selections, ingredient, step)),

    addToPlan: async () => {
      const take = takeOver(onAddToPlan);
      if (take) {
        take(adjusted.meal);
        navigation.pop();
        return;
      }
      if (!selectedDate) {
        navigation.navigate('AddMealCalendarView', {
          type: NutritionCalendarType.ADD,
          meals: [adjusted.meal],
        });
        return;
      }
      // She may leave before the answer comes.
      isSettled.current = true;
      isSettled.current = await plan.addMealToPlan(
        [selectedDate],
        adjusted.meal,
        switchMeal,
        timeSlot ?? meal.timeSlot,
      );
      if (isSettled.current && navigation.isFocused()) navigation.navigate('Nutrition');
    },
    deleteRecipe: async () => {
      isSettled.current = true;
      isSettled.current = await onDeleteUserMeal();
    },
  };
}
