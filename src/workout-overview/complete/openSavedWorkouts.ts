import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';

/** Where a workout leads that has ended without a connection. One from the server goes: it could not load again. */
export function openSavedWorkouts(
  navigation: Navigation,
  { offline }: Pick<CompletedWorkout, 'offline'>,
) {
  if (offline) return navigation.navigate(NavigationScreens.SAVED_WORKOUTS);
  navigation.reset([{ name: NavigationScreens.MAIN }, { name: NavigationScreens.SAVED_WORKOUTS }]);
}
