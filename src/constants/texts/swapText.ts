/** Another exercise in the place of a planned one. */
export const SwapText = {
  SEARCH: 'Search',
  SEARCH_EXERCISES: 'Search Exercises',
  RECOMMENDED_ALTERNATIVES: 'Recommended Alternatives',
  RECOMMENDED_EXERCISES: 'Recommended\nExercises',
  NOTHING_FOUND: 'No exercises found',
  preview: (exercise = '') => `Preview ${exercise}`,
} as const;
