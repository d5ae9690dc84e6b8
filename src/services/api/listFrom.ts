import type { GraphqlResponse } from './sendGraphql';

/** A list that an operation has answered; undefined when it did not come. Null is an empty one, unless something failed. */
export function listFrom<Data, Item>(
  response: GraphqlResponse<Data> | null,
  read: (data: Data) => Item[] | null | undefined,
): Item[] | undefined {
  if (!response) return undefined;
  const list = read(response.data);
  if (list === null && !response.errors?.length) return [];
  return Array.isArray(list) ? list : undefined;
}
