import { later } from '../PlaceholderScreen';
import type { Routes } from './registry';

/** A workout that runs is not left by a swipe. */
const untilStarted = ({ workoutStarted, showInProgress }: Record<string, unknown>) => ({
  gestureEnabled: workoutStarted !== true && showInProgress !== true,
});

/** Workouts and the way to a program, in the signed-in app and among the filtered workouts. */
export const workoutRoutes: Routes = {
  WorkoutChallengeOverview: { screen: later, byLink: true },
  WorkoutGroup: { screen: later, byLink: true },
  WorkoutOverview: { screen: later, byLink: true, options: untilStarted },
  OnDemandOverview: { screen: later, byLink: true },
  VideoWorkoutScreen: { screen: later, byLink: true },
  WorkoutAddToCalendar: { screen: later, byLink: true },
  Planner: { screen: later, byLink: true },
  ContentScreen: { screen: later, byLink: true },
  CustomWorkoutScreen: { screen: later, byLink: true },
  Survey: { screen: later, byLink: true },
  RecommendationsSetup: { screen: later, byLink: true },
  RecommendedPrograms: { screen: later, byLink: true },
  CategorisedPrograms: { screen: later, byLink: true },
};

/** Guide challenges, during sign-up and in the signed-in app. */
export const guideChallengeRoutes: Routes = {
  CustomiseChallengeGuide: { screen: later, byLink: true },
  GuideChallengeWorkoutsOverviewScreen: { screen: later, byLink: true },
};
