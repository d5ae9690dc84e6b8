import type { NutritionMeal } from '@/helpers/nutritionRecords';

/** A choice between the sizes of a meal; without `variationId` it is the meal itself. */
export type MealCalorieOption = {
  calories: number;
  mealId: string;
  variationId?: string;
  calorieRange?: string;
};

export function getSelectableRangesForMeal(
  meal?: NutritionMeal | null,
): MealCalorieOption[] | undefined {
  if (!meal) return undefined;
  const optionOf = ({ totalCalories, calorieRange }: NutritionMeal, variationId?: string) => ({
    calories: totalCalories,
    mealId: meal.id,
    variationId,
    calorieRange: calorieRange?.id,
  });
  const variations = meal.variations ?? [];
  return [
    optionOf(meal),
    ...(variations.length > 1 ? variations.map((each) => optionOf(each, each.id)) : []),
  ];
}

/** What a meal has in common with its variations. */
export function getCommonMealDataForMealWithNoVariations(meal?: NutritionMeal | null) {
  if (!meal) return undefined;
  return {
    allergyInformation: meal.allergyInformation,
    calorieRange: meal.calorieRange,
    cookingTime: meal.cookingTime,
    dietType: meal.dietType,
    ingredients: meal.ingredients,
    isNew: meal.isNew,
    methodSteps: meal.methodSteps,
    name: meal.name,
    preparationTime: meal.preparationTime,
    servingSize: meal.servingSize,
    timeSlot: meal.timeSlot,
    totalCalories: meal.totalCalories,
    totalCarbs: meal.totalCarbs,
    totalFat: meal.totalFat,
    totalProtein: meal.totalProtein,
  };
}

/** The data to show after another option was chosen; nothing when the choice stays the same. */
export function getMealDataOnVariationChanged(
  chosen: MealCalorieOption,
  previous?: MealCalorieOption | null,
  meal?: NutritionMeal | null,
) {
  if (!meal || (previous && previous.variationId === chosen.variationId)) return undefined;
  return chosen.variationId
    ? meal.variations?.find((variation) => variation.id === chosen.variationId)
    : getCommonMealDataForMealWithNoVariations(meal);
}
