import type { SavedExercise } from '@/workout/api/weightTracker';
import { maxBy } from '@/workout/rules/benchmarkHistory';

/** The heaviest of the saved sets that are personal bests. */
export const personalBestOf = ({ sets }: SavedExercise) =>
  maxBy(
    (sets ?? []).filter(({ personalBest }) => personalBest),
    ({ weight }) => weight,
  );
