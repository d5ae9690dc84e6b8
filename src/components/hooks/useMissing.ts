import { type Answer, useFetched } from './useFetched';

/** Asks for what the store lacks, as `useFetched` does. Without an answer nobody knows that there is none. */
export const useMissing = (isMissing: boolean, load: () => Promise<Answer<unknown>>) =>
  useFetched(
    async (asks: boolean) => (asks ? load() : ([null, { data: null }] as const)),
    isMissing,
  );
