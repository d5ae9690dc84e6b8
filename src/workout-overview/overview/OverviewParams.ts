import type { HandedOver } from '@/shell/navigation/handOver';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { UserWorkout, Workout } from '@/workout/types';

export type WorkoutOverviewParams = {
  /** What is known of it; its id is enough. */
  workout: Omit<Partial<Workout>, 'exercises'> & Pick<Workout, 'id'>;
  /** Shows the copy that is saved on the device. */
  offline?: boolean;
  userWorkout?: UserWorkout | null;
  workoutCompleted?: boolean;
  /** Goes on with this workout, which was interrupted. */
  resumeWorkout?: WorkoutInProgressSnapshot & { sessionId?: string };
  /** She has read the pages before the workout, which she began to open at `startDate`. */
  autostart?: boolean;
  startDate?: string;

  /** The list that the workout was opened from. */
  workoutGroupName?: string;
  challenge?: { name?: string } | null;
  multiDayChallenge?: Partial<Workout> | null;
  routeOrigin?: string;
  /** From the plan of her program. */
  isUserGuide?: boolean;
  isThisWeekWorkout?: boolean;
  /** She has missed it. */
  hideWorkout?: boolean;
  cameFromNextUpOrToday?: boolean;
  /** Takes the place of the start. */
  onAddToPlanner?: HandedOver<(workout: Partial<Workout>) => void>;
  addToPlannerDisabled?: boolean;
  /** The headers keep their colour when the overview closes. */
  resetThemeFromParent?: boolean;
  // For analytics.
  hotThisWeek?: boolean;
  trackingData?: Record<string, unknown>;

  // Written by the overview itself, for the navigator: no swipe leads back, and links wait.
  workoutStarted?: boolean;
  showInProgress?: boolean;
};

export type ShownWorkout = WorkoutOverviewParams['workout'];
