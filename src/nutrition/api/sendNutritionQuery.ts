import { sendGraphql } from '@/services/api/sendGraphql';
import { withoutGaps } from '../rules/withoutGaps';

/** Gives one field of the nutrition API's answer; undefined when the call failed. */
export async function sendNutritionQuery<Answer>(
  operationName: string,
  query: string,
  variables: object | null,
  field: string,
) {
  const [, response] = await sendGraphql<{ Nutrition?: Record<string, Answer | null> | null }>(
    operationName,
    query,
    variables,
  );
  const answer = response?.data.Nutrition?.[field];
  return (withoutGaps(answer) as Answer | null | undefined) ?? undefined;
}
