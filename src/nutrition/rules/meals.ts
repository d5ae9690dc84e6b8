/*
 * Turns meals into API input, filters lists of them and describes one for tracking. None of this
 * changes the meals passed in. Eating times are compared after timeSlotToBEFormat has run on both
 * sides, so "Snacks & Desserts" and "snack" match.
 */
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { isNameFound } from '@/helpers/texts';
import { timeSlotToBEFormat } from './eatingTimes';
import { isUserCreatedMeal } from './itemKinds';

/** A meal as the nutrition API takes it. */
export const formatNutritionMealInput = (meal: NutritionMeal): NutritionMealInput => ({
  id: meal.id,
  name: meal.name,
  imageUrl: meal.imageUrl,
  cookingTime: meal.cookingTime,
  preparationTime: meal.preparationTime,
  servingSize: meal.servingSize,
  dietTypeId: meal.dietType?.id ?? meal.dietTypeId,
  allergyInformation: meal.allergyInformation,
  methodSteps: meal.methodSteps,
  calorieRangeId: meal.calorieRange?.id,
  timeSlot: meal.timeSlot,
  ingredients: meal.ingredients,
  variations: (meal.variations ?? []).map(formatNutritionMealInput),
  isNew: meal.isNew,
  isFavourite: meal.isFavourite,
});
/**
 * The type refers to itself because formatNutritionMealInput calls itself for each variation. A
 * meal without variations ends that descent and gets an empty list.
 */
export type NutritionMealInput = Omit<
  NutritionMeal,
  | 'dietType'
  | 'calorieRange'
  | 'variations'
  | 'totalCalories'
  | 'totalProtein'
  | 'totalCarbs'
  | 'totalFat'
> & { calorieRangeId?: string; variations: NutritionMealInput[] };

/**
 * A meal must pass all three filters, and the order of the list is kept. A null or empty eating
 * time switches that filter off.
 */
export const searchMeals = <Meal extends NutritionMeal>(
  meals: readonly Meal[],
  eatingTime?: string | null,
  text?: string | null,
  favouritesOnly = false,
) =>
  meals.filter(
    (meal) =>
      (!favouritesOnly || meal.isFavourite) &&
      (!eatingTime || timeSlotToBEFormat(meal.timeSlot ?? '') === timeSlotToBEFormat(eatingTime)) &&
      isNameFound(meal.name, text),
  );

/**
 * Without a meal the result is an empty object, not undefined, so callers can spread it. A missing
 * isNew is reported as false.
 */
export const getTrackingPropertiesForMeal = (meal?: NutritionMeal | null) =>
  meal
    ? {
        recipe_name: meal.name,
        recipe_is_rivazuru: !isUserCreatedMeal(meal),
        recipe_is_new: !!meal.isNew,
        recipe_time_slot: meal.timeSlot,
        recipe_prep_time: meal.preparationTime,
        recipe_calories: meal.totalCalories,
        recipe_fat: meal.totalFat,
        recipe_protein: meal.totalProtein,
        recipe_carbs: meal.totalCarbs,
      }
    : {};
