/** Texts of the pages and cards that editors compose. */
export const ContentText = {
  workouts: (count: number) => (count === 1 ? '1 workout' : `${count} workouts`),
  minutes: (min: number, max: number) => `${min}-${max} mins`,
} as const;
