import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import type { RecipeEntry } from '../state/cyor/Cyor';
import { isMeal } from './itemKinds';

const ingredientIds = (entry: RecipeEntry): string[] =>
  isMeal(entry) ? (entry.ingredients ?? []).flatMap(ingredientIds) : [entry.ingredient.id];

/** Whether the recipe has the ingredient, or one of the recipe to add, by itself or within another recipe. */
export function isInRecipe(item: Ingredient | NutritionMeal, entries: readonly RecipeEntry[]) {
  const held = new Set(entries.flatMap(ingredientIds));
  const added = 'nutritionInformation' in item ? [item.id] : ingredientIds(item);
  return added.some((id) => held.has(id));
}
