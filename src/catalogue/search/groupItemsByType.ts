/*
 * Turns a flat list of search results into titled sections in a fixed order: programs, challenges,
 * workouts. Each result first gets the trainers that its ids point to, then goes to the one
 * section that its type names. While the trainers are not loaded the sections are the same, only
 * without trainers.
 */
import { WorkoutsText } from '@/constants/texts';
import { uniqBy } from '@/helpers/lists';
import type { Trainer } from '@/programs/types';
import type { WorkoutSearchResult } from '../api/performSearchRequest';

/**
 * The result rows choose what to open by these same values, so a change here affects both the
 * headings and the presses.
 */
export const RESULT_TYPE = {
  Program: 'workout_guide',
  GuideChallenge: 'guide_challenge',
  CompetitionChallenge: 'competition_challenge',
} as const;

/** A result with the trainers that it names. */
export type FoundItem = WorkoutSearchResult & { trainer?: Trainer; secondary_trainer?: Trainer };

const { Program, GuideChallenge, CompetitionChallenge } = RESULT_TYPE;
/**
 * Both kinds of challenge share one heading. A type that is not listed, such as `workout`, or a
 * missing one falls back to the workouts.
 */
const GROUP_OF: Partial<Record<string, string>> = {
  [Program]: WorkoutsText.PROGRAMS,
  [GuideChallenge]: WorkoutsText.CHALLENGES,
  [CompetitionChallenge]: WorkoutsText.CHALLENGES,
};

/** What a search has found, under its headings. A workout that came twice is there once. */
export function groupItemsByType(
  results: readonly WorkoutSearchResult[] | undefined,
  trainers: readonly Trainer[],
) {
  // Anything but an array gives no sections instead of an error in `map`.
  if (!Array.isArray(results)) return [];
  const trainerWith = (wanted?: number | null) => trainers.find(({ id }) => id === wanted);
  const found = (results as WorkoutSearchResult[]).map(
    (result): FoundItem => ({
      ...result,
      trainer: trainerWith(result.trainer_id),
      ...(typeof result.secondary_trainer_id === 'number' && {
        secondary_trainer: trainerWith(result.secondary_trainer_id),
      }),
    }),
  );

  const { PROGRAMS, CHALLENGES, WORKOUTS } = WorkoutsText;
  return [PROGRAMS, CHALLENGES, WORKOUTS]
    .map((title) => {
      // Filtering keeps the order in which the results came. Only workouts are then made unique by
      // id, and the first of each stays.
      const data = found.filter(({ type }) => (GROUP_OF[type ?? ''] ?? WORKOUTS) === title);
      return { title, data: title === WORKOUTS ? uniqBy(data, ({ id }) => id) : data };
    })
    .filter(({ data }) => data.length > 0);
}
