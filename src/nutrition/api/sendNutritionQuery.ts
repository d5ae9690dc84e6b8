import { sendGraphql } from '@/services/api/sendGraphql';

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
  return response?.data.Nutrition?.[field] ?? undefined;
}
