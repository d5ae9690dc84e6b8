import type { ExerciseHistoryEntry } from '../state/exerciseHistory';

const began = ({ sessionId = '' }: ExerciseHistoryEntry) => Date.parse(sessionId) || 0;

/** By the session. What was logged in the same one keeps its order. */
export const newestFirst = (history: readonly ExerciseHistoryEntry[] = []) =>
  [...history].sort((one, other) => began(other) - began(one));
