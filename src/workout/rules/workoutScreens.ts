import { NavigationScreens } from '@/constants/routes';
import { TYPE_OF_WORKOUT } from '../enums';

/** The screen of each kind of workout. This app may not know all. */
export const workoutScreens = new Map<
  string | null | undefined,
  'WorkoutOverview' | 'OnDemandOverview' | 'VideoWorkoutScreen'
>([
  [TYPE_OF_WORKOUT.StandardWorkout, NavigationScreens.WORKOUT_OVERVIEW],
  [TYPE_OF_WORKOUT.LiveWorkout, NavigationScreens.ON_DEMAND_OVERVIEW],
  [TYPE_OF_WORKOUT.GuideChallenge, NavigationScreens.ON_DEMAND_OVERVIEW],
  [TYPE_OF_WORKOUT.VideoWorkout, NavigationScreens.VIDEO_WORKOUT_SCREEN],
]);
