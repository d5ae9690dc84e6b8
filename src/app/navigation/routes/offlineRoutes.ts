import { later } from '../PlaceholderScreen';
import type { Routes } from './registry';

/** Saved workouts without a connection. */
export const offlineRoutes: Routes = {
  Offline: {
    screen: async () => (await import('@/profile/offline/OfflineScreen')).OfflineScreen,
    byLink: true,
  },
  SavedWorkouts: { screen: later, byLink: true },
  WorkoutOverview: { screen: later, byLink: true },
  PreviewExerciseScreen: { screen: later, byLink: true },
  WorkoutComplete: { screen: later, byLink: false, options: { isModal: true } },
};
