import { format } from 'date-fns/format';
import { ListItem } from '@/components/rows/ListItem';
import { AppStrings, ImmutableText, WorkoutsText } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import { isUserWorkoutDateWithinNextWeek } from '@/helpers/weeks';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { UserWorkout } from '@/workout/types';
import { WeekOfWorkouts } from './WeekOfWorkouts';

type PlanWeekProps = {
  navigation: Navigation;
  name?: string;
  /** What is planned of the week, and what she has taken out of her planner. */
  planned: readonly UserWorkout[];
};

/** A week of the member's program. */
export function PlanWeek({ navigation, name = '', planned }: PlanWeekProps) {
  const { week_start_day } = useProfileData();
  const open = (userWorkout: UserWorkout, place: number) =>
    getCallbackToGoToWorkoutOverview(navigation, {
      workoutGroupName: `${ImmutableText.DAY} ${place + 1}`,
      isUserGuide: true,
      hideWorkout: userWorkout.hide_workout,
      userWorkout,
      workoutCompleted: userWorkout.completed,
      isThisWeekWorkout: isUserWorkoutDateWithinNextWeek(userWorkout.date, week_start_day),
    })(userWorkout.workout);

  return (
    <WeekOfWorkouts title={name}>
      {planned.map((userWorkout, place) => {
        const { id, workout, date, hide_workout, completed } = userWorkout;
        return (
          <ListItem
            key={id}
            testID={`${name} ${workout.name}`}
            itemTitle={workout.name}
            itemMeta={
              date && !hide_workout
                ? format(toDate(date), 'MMM do')
                : AppStrings.workouts.REMOVED_FROM_PLANNER
            }
            optionalText={workout.is_optional ? WorkoutsText.OPTIONAL : undefined}
            itemImage={workout.image}
            completed={completed}
            onPress={() => open(userWorkout, place)}
          />
        );
      })}
    </WeekOfWorkouts>
  );
}
