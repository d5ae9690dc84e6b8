import { AppSwitch } from '../AppSwitch';
import { later } from '../PlaceholderScreen';
import { RouteStack } from '../RouteStack';
import { branchRoutes } from './branchRoutes';
import { httpsIn } from './httpsIn';
import type { Routes } from './registry';
import { workoutRoutes } from './sharedRoutes';

const workoutFilterRoutes: Routes = {
  WorkoutFilters: { screen: later, byLink: true },
  FilteredWorkouts: { screen: later, byLink: true },
  ...workoutRoutes,
};

/** The app itself, and what stands over it as a modal. */
export const rootRoutes: Routes = {
  AppStack: { navigator: AppSwitch, routes: branchRoutes },
  NutritionCreateRecipe: { screen: later, byLink: true },
  LoadingInterstitial: {
    screen: async () =>
      (await import('@/components/small/LoadingInterstitial')).LoadingInterstitial,
    byLink: true,
  },
  Tutorial: { screen: later, byLink: true },
  FullScreenVideo: { screen: later, byLink: httpsIn('uri') },
  WorkoutFilters: {
    navigator: RouteStack,
    routes: workoutFilterRoutes,
    screenOptions: { gestureEnabled: true },
    options: { gestureEnabled: false },
  },
};
