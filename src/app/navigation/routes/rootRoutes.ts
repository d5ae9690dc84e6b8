import { AppSwitch } from '../AppSwitch';
import { RouteStack } from '../RouteStack';
import { branchRoutes } from './branchRoutes';
import type { Routes } from './registry';
import { pick } from './screens';
import { findingRoutes, workoutRoutes } from './sharedRoutes';

const workoutFilterRoutes: Routes = {
  ...pick('WorkoutFilters', 'FilteredWorkouts'),
  ...workoutRoutes,
  ...findingRoutes,
};

/** The app itself, and what stands over it as a modal. */
export const rootRoutes: Routes = {
  AppStack: { navigator: AppSwitch, routes: branchRoutes },
  ...pick('NutritionCreateRecipe', 'LoadingInterstitial', 'Tutorial', 'FullScreenVideo'),
  WorkoutFilters: {
    navigator: RouteStack,
    routes: workoutFilterRoutes,
    screenOptions: { gestureEnabled: true },
    gestureEnabled: false,
  },
};
