/** For `useFetched`: a page has failed when its read finds nothing. */
export const required =
  <Values extends unknown[], Data>(read: (...values: Values) => Promise<Data | null | undefined>) =>
  async (...values: Values) => {
    const data = await read(...values);
    return data === null || data === undefined
      ? ([new Error('Nothing came'), null] as const)
      : ([null, { data }] as const);
  };
