import { present } from '@/helpers/lists';
import { sendNutritionQuery } from './sendNutritionQuery';

/** As `sendNutritionQuery`, for a list. Any other answer is a failure; what has gone from the list leaves no gap. */
export async function fetchNutritionList<Item>(...asked: Parameters<typeof sendNutritionQuery>) {
  const list = await sendNutritionQuery<(Item | null)[]>(...asked);
  return Array.isArray(list) ? present(list) : undefined;
}
