import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import { getCallbackToGoToWorkoutOverview } from './openWorkout';
import type { Workout } from './types';

/** Opens a pressed workout. The headers take the colour of a challenge of several days while it is open. */
export function useOpenWorkout(navigation: Navigation) {
  const dispatch = useAppDispatch();
  return (workout: Workout, params?: Record<string, unknown>) =>
    getCallbackToGoToWorkoutOverview(navigation, params, (colour) =>
      dispatch(setNavColorTheme(colour ?? null)),
    )(workout);
}
