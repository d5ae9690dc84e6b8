import { NavigationScreens } from '@/constants/routes';
import type { ParamsOf } from '@/shell/navigation/AppParams';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getNavigationDataForUserPlannerWorkout } from './rules/planner';
import { workoutScreens } from './rules/workoutScreens';
import type { UserWorkout, Workout } from './types';

/**
 * Opens the pressed workout on the screen of its kind. With `onThemeChange` the headers take the colour
 * of a challenge of several days while it is open.
 */
export const getCallbackToGoToWorkoutOverview =
  (
    navigation: Navigation,
    params?: Record<string, unknown>,
    onThemeChange?: (colour?: string | null) => void,
  ) =>
  (workout: Workout) => {
    const withWorkout = { workout, ...params };
    const { is_live_workout, is_video_workout, children, workout_colour } = workout;
    if (is_live_workout) {
      navigation.navigate(NavigationScreens.ON_DEMAND_OVERVIEW, withWorkout);
    } else if (is_video_workout) {
      navigation.navigate(NavigationScreens.VIDEO_WORKOUT_SCREEN, withWorkout);
    } else if (children?.length) {
      onThemeChange?.(workout_colour);
      navigation.navigate(NavigationScreens.WORKOUT_CHALLENGE_OVERVIEW, {
        ...withWorkout,
        resetNavThemeOnUnmount: Boolean(onThemeChange),
      });
    } else {
      // Content pages tell the kind of a class by its type alone.
      const screen = workoutScreens.get(workout.type_of_workout);
      navigation.navigate(screen ?? NavigationScreens.WORKOUT_OVERVIEW, withWorkout);
    }
  };

export function handleNavigationForUserWorkout(
  plannerWorkout: UserWorkout | null | undefined,
  navigation: Pick<Navigation, 'navigate'>,
) {
  const { route, params } = getNavigationDataForUserPlannerWorkout(plannerWorkout);
  if (route) navigation.navigate(route, params as ParamsOf<typeof route>);
}
