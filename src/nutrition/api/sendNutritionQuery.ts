import { insist } from '@/services/api/insist';
import { sendGraphql } from '@/services/api/sendGraphql';
import type { ApiResult } from '@/services/api/sendRequest';
import { withoutGaps } from '../rules/withoutGaps';

export type Answers<Answer> = { Nutrition?: Record<string, Answer | null> | null };

/** Gives one field of the nutrition API's answer; undefined when the call failed. */
export const sendNutritionQuery = async <Answer>(
  operationName: string,
  query: string,
  variables: object | null,
  field: string,
) => fieldOf(await sendGraphql<Answers<Answer>>(operationName, query, variables), field);

/** The same for a change that does nothing the second time. It holds although its answer is lost. */
export const sendNutritionChange = async <Answer>(
  operationName: string,
  query: string,
  variables: object,
  field: string,
) => {
  const send = () => sendGraphql<Answers<Answer>>(operationName, query, variables);
  return fieldOf(await insist(send), field);
};

const fieldOf = <Answer>([, response]: ApiResult<Answers<Answer>>, field: string) =>
  (withoutGaps(response?.data.Nutrition?.[field]) as Answer | null | undefined) ?? undefined;
