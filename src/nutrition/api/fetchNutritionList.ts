import { listFrom } from '@/services/api/listFrom';
import { sendGraphql } from '@/services/api/sendGraphql';
import { withoutGaps } from '../rules/withoutGaps';
import type { Answers } from './sendNutritionQuery';

/** As `sendNutritionQuery`, for a list; what has gone from it leaves no gap. */
export async function fetchNutritionList<Item>(
  operationName: string,
  query: string,
  variables: object | null,
  field: string,
) {
  const [, response] = await sendGraphql<Answers<Item[]>>(operationName, query, variables);
  const list = listFrom(response, ({ Nutrition }) => Nutrition?.[field]);
  return list && (withoutGaps(list) as Item[]);
}
