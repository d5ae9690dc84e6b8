/*
 * Loads one meal by its id with a GraphQL query and gives the result in two shapes: the meal or
 * undefined, or a pair of error and data.
 */
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { sendGraphql } from '@/services/api/sendGraphql';
import { mealFields } from './mealFields';

const getMeal = `
  query getMeal($mealId: String!) {
    Nutrition {
      meal(mealId: $mealId) { ${mealFields} }
    }
  }
`;

export async function fetchMeal(mealId: string): Promise<NutritionMeal | undefined> {
  const [, response] = await sendGraphql<{ Nutrition?: { meal?: NutritionMeal | null } | null }>(
    'getMeal',
    getMeal,
    { mealId },
  );
  // No response, a null Nutrition and a null meal all end as undefined.
  return response?.data.Nutrition?.meal ?? undefined;
}

/** Answers as the calls for other kinds of content cards do. */
export async function fetchMealForContentCard(
  mealId: string,
): Promise<[null, { data: NutritionMeal }] | [Error, null]> {
  const meal = await fetchMeal(mealId);
  return meal ? [null, { data: meal }] : [new Error('Fetch Meal Failed'), null];
}
