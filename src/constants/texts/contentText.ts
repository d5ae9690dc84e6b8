/** Texts of the pages and cards that editors compose. */
export const ContentText = {
  VIEW_ALL: 'View all',
  FAVOURITE_FAILED: 'Error while managing favourite workouts...',

  with: (trainers: string) => `With ${trainers}`,
  workouts: (count: number) => (count === 1 ? '1 workout' : `${count} workouts`),

  weeks: (count: number) => `${count} weeks`,
  // The count may be a range, as "3-5".
  days: (count: number | string) => `${count} days`,
  mins: (count: number | string) => `${count} mins`,
} as const;
