/** What she logs of an exercise, and what she logged before. */
export const WeightTrackerText = {
  WEIGHT_TRACKER: 'Weight Tracker',
  HISTORY: 'History',
  NO_ENTRIES: 'No entries',
  PB: 'PB',
  SET: 'SET',
  WEIGHT: 'WEIGHT',
  REPS: 'REPS',
  TIME: 'TIME',
  WEIGHT_FIELD: 'Weight',
  REPS_FIELD: 'Reps',
  ADD_SETS: 'Add Sets',
  ADD_NOTES: 'Add notes',
  MAX_VALUE: 'Max Value 999',
  SELECT_TIME: 'Select Minutes/seconds',
  removeSet: (set: number) => `Remove set ${set}`,
} as const;
