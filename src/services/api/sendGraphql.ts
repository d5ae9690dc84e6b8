import type { FetchOptions } from './ApiClient';
import { fitnessApi } from './clients';
import type { ApiFailure, ApiResponse } from './sendRequest';

type Answer<Data> = { data?: Data | null; errors?: unknown[] | null };

/** `errors` tells what has failed of the operation. Its fields are null then, as are those that have nothing. */
export type GraphqlResponse<Data> = ApiResponse<Data> & Pick<Answer<Data>, 'errors'>;

/** Runs an operation of the fitness API. `response.data` is what the operation answers. */
export async function sendGraphql<Data>(
  operationName: string,
  query: string,
  variables: object | null = {},
  options: Pick<FetchOptions, 'timeout'> = {},
): Promise<[error: null, response: GraphqlResponse<Data>] | [error: ApiFailure, response: null]> {
  const [error, response] = await fitnessApi.fetch<Answer<Data> | null>('/graphql', {
    ...options,
    method: 'post',
    payload: { operationName, query, variables },
  });
  if (error) return [error, null];

  const { data, errors } = response.data ?? {};
  return data ? [null, { ...response, data, errors }] : [response, null];
}
