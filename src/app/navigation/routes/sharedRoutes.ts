import { pick } from './screens';

/** What a member opens from a workout, and what opens from there. It comes up above the screen that she is on. */
export const workoutRoutes = pick(
  'WorkoutOverview',
  'OnDemandOverview',
  'VideoWorkoutScreen',
  'WorkoutChallengeOverview',
  'WorkoutVideoPreview',
  'PreviewExerciseScreen',
  'WorkoutSwapExercise',
  'WorkoutComplete',
  'BenchmarkResults',
  'GuideWeekNote',
);

/** Finding workouts and the way to a program, in the signed-in app and among the filtered workouts. */
export const findingRoutes = pick(
  'WorkoutGroup',
  'WorkoutAddToCalendar',
  'Planner',
  'SearchWorkouts',
  'SearchScreen',
  'SearchResultsScreen',
  'ContentScreen',
  'CustomWorkoutScreen',
  'Survey',
  'RecommendationsSetup',
  'RecommendedPrograms',
  'CategorisedPrograms',
);

/** Guide challenges, during sign-up and in the signed-in app. */
export const guideChallengeRoutes = pick(
  'CustomiseChallengeGuide',
  'GuideChallengeWorkoutsOverviewScreen',
);
