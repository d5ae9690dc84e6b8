import type { FetchOptions } from './ApiClient';
import { fitnessApi } from './clients';
import type { ApiResult } from './sendRequest';

/** Runs an operation of the fitness API. `response.data` is what the operation answers. */
export async function sendGraphql<Data>(
  operationName: string,
  query: string,
  variables: object | null = {},
  options: Pick<FetchOptions, 'timeout'> = {},
): Promise<ApiResult<Data>> {
  const [error, response] = await fitnessApi.fetch<{ data?: Data | null } | null>('/graphql', {
    ...options,
    method: 'post',
    payload: { operationName, query, variables },
  });
  if (!response) return [error, null] as ApiResult<Data>;

  const data = response.data?.data;
  return data ? [null, { ...response, data }] : [response, null];
}
