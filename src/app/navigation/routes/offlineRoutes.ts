import { pick } from './screens';

/** Saved workouts without a connection. */
export const offlineRoutes = pick(
  'Offline',
  'SavedWorkouts',
  'WorkoutOverview',
  'PreviewExerciseScreen',
  'WorkoutComplete',
  'BenchmarkResults',
);
