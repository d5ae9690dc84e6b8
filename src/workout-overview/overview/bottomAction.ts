import { Constants } from '@/constants/appConstants';

/** What the foot of an overview offers. */
export type BottomAction =
  | { kind: 'none' }
  | { kind: 'loading' }
  | { kind: 'notAvailable' }
  | { kind: 'addToPlanner'; disabled: boolean }
  /** The label is missing while it is not known whether pages come first. */
  | { kind: 'start'; label: 'Start Workout' | 'Next' | null; canRecover: boolean }
  /** On days as 2025-03-05. */
  | { kind: 'completed' | 'scheduled'; date: string };

export type OverviewState = {
  isLoaded: boolean;
  hasExercises: boolean;
  /** The player lies over the overview. */
  isPlayerShown: boolean;
  workoutStarted: boolean;
  workoutCompleted: boolean;
  completedAt?: string | null;
  plannedFor?: string;
  /** Missing until they are known. */
  introPages?: readonly unknown[] | null;

  // How the overview was opened.
  offline?: boolean;
  canAddToPlanner: boolean;
  addToPlannerDisabled?: boolean;
  /** From the plan of her program. */
  isUserGuide?: boolean;
  hideWorkout?: boolean;
  isThisWeekWorkout?: boolean;
  cameFromNextUpOrToday?: boolean;
};

export function bottomAction(overview: OverviewState): BottomAction {
  const { isUserGuide, hideWorkout, isThisWeekWorkout, workoutCompleted } = overview;
  if (overview.isPlayerShown) return { kind: 'none' };
  if (!overview.isLoaded) return { kind: 'loading' };

  const isHersNow = !isUserGuide || !!hideWorkout || !!isThisWeekWorkout;
  const canStart =
    Constants.simulate.FORCE_START_WORKOUT_BUTTON || (isHersNow && !workoutCompleted);
  if (canStart && overview.canAddToPlanner) {
    return { kind: 'addToPlanner', disabled: !!overview.addToPlannerDisabled };
  }
  if (!overview.hasExercises) return { kind: 'notAvailable' };
  if (!canStart) return isUserGuide ? dayOf(overview) : { kind: 'none' };
  if (overview.workoutStarted) return { kind: 'none' };

  const { introPages, offline, cameFromNextUpOrToday } = overview;
  const label = introPages?.length ? 'Next' : 'Start Workout';
  return {
    kind: 'start',
    label: introPages === undefined ? null : label,
    canRecover: !!isUserGuide && !!hideWorkout && !offline && !cameFromNextUpOrToday,
  };
}

function dayOf({ completedAt, plannedFor }: OverviewState): BottomAction {
  if (completedAt) return { kind: 'completed', date: completedAt };
  return plannedFor ? { kind: 'scheduled', date: plannedFor } : { kind: 'none' };
}
