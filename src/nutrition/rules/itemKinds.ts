import { NUTRITION_TAB_DOCUMENT_TYPE } from '@/constants/contentModel';
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';

// What an item is shows in its id.
type WithId = { id?: string | null };
const idHolds = (part: string) => (item?: WithId | null) => item?.id?.includes(part) ?? false;

export const isUserCreatedMeal = idHolds('user.');
export const isMealAsCyorIngredient = idHolds(NUTRITION_TAB_DOCUMENT_TYPE.Meal);
export const isIngredient = idHolds(NUTRITION_TAB_DOCUMENT_TYPE.Ingredient);

/** For an ingredient, or for its line in a meal. */
export const isUserCreatedIngredient = (item?: Ingredient | MealIngredient | WithId | null) =>
  idHolds('user.')(item && 'ingredient' in item ? item.ingredient : item);

/** Records of the REST API name who made them. */
export const isCreatedByUser = (record?: { created_by?: unknown } | null) => !!record?.created_by;

/** Whether a line of a recipe is a recipe itself instead of an amount of an ingredient. */
export const isMeal = (item?: MealIngredient | NutritionMeal | null): item is NutritionMeal =>
  !!item && !('ingredient' in item);
