/** What screen readers say in the list of a workout's exercises. */
export const ExerciseListText = {
  HISTORY: 'Exercise history',
  SWAP: 'Swap exercise',
  about: (name: string) => `About ${name}`,
} as const;
