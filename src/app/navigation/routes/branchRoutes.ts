import { loadedAlready } from '@/components/hooks/useLoaded';
import { First } from '../../start/First';
import { RouteStack } from '../RouteStack';
import { appRoutes } from './appRoutes';
import { offlineRoutes } from './offlineRoutes';
import { onboardingRoutes, programSetupRoutes } from './onboardingRoutes';
import type { Routes } from './registry';

const backBySwipe = { gestureEnabled: true };

/**
 * The branches of the app switch. `Offline` stands before `App`, because its screens are also there:
 * who opens them from the start-up page isn't signed in.
 */
export const branchRoutes: Routes = {
  First: { screen: loadedAlready(First) },
  Offline: {
    navigator: RouteStack,
    routes: offlineRoutes,
    screenOptions: { gestureEnabled: false },
  },
  App: { navigator: RouteStack, routes: appRoutes, screenOptions: backBySwipe },
  Onboarding: { navigator: RouteStack, routes: onboardingRoutes, screenOptions: backBySwipe },
  OnboardingStack2: {
    navigator: RouteStack,
    routes: programSetupRoutes,
    screenOptions: backBySwipe,
  },
};
