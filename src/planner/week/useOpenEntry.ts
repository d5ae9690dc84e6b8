import { dayText, isInWeek } from '@/helpers/dates';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { UserWorkout } from '@/workout/types';
import { plannerWeekOf } from '../api/plannerWeek';

/** Opens a planned workout. One of her program that she missed in an earlier week can move to today instead. */
export function useOpenEntry(
  navigation: Navigation,
  isFromOverview: boolean,
  onMissed: (entry: UserWorkout) => void,
) {
  const { week_start_day } = useProfileData();

  return (entry: UserWorkout) => {
    const { date = '', completed, is_guide_workout, workout } = entry;
    const { weekStartDate, weekEndDate } = plannerWeekOf(null, week_start_day);
    if (date < weekStartDate && !completed && is_guide_workout) return onMissed(entry);

    const open = getCallbackToGoToWorkoutOverview(navigation, {
      routeOrigin: isFromOverview ? 'WorkoutOverview' : 'Planner',
      workoutGroupName: workout.name,
      workoutCompleted: completed,
      userWorkout: entry,
      cameFromNextUpOrToday: date === dayText(Date.now()),
      isUserGuide: is_guide_workout,
      isThisWeekWorkout: isInWeek(date, weekStartDate, weekEndDate),
    });
    open(workout);
  };
}
