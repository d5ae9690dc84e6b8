import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { mealFields } from './mealFields';
import { sendNutritionQuery } from './sendNutritionQuery';

const getMeal = `
  query getMeal($mealId: String!) {
    Nutrition {
      meal(mealId: $mealId) { ${mealFields} }
    }
  }
`;

export const fetchMeal = (mealId: string) =>
  sendNutritionQuery<NutritionMeal>('getMeal', getMeal, { mealId }, 'meal');

/** Answers as the calls for other kinds of content cards do. */
export async function fetchMealForContentCard(
  mealId: string,
): Promise<[null, { data: NutritionMeal }] | [Error, null]> {
  const meal = await fetchMeal(mealId);
  return meal ? [null, { data: meal }] : [new Error('Fetch Meal Failed'), null];
}
