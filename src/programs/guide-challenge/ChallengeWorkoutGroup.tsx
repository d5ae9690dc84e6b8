import { ListItem } from '@/components/rows/ListItem';
import { WorkoutsText } from '@/constants/texts';
import { dayName } from '@/helpers/guideChallenges';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { UserWorkout, Workout } from '@/workout/types';
import { WeekOfWorkouts } from '../overview/WeekOfWorkouts';

type ChallengeWorkoutGroupProps = {
  navigation: Navigation;
  name?: string;
  /** With their places in her planner, if they are there. */
  workouts: readonly { workout: Workout; userWorkout?: UserWorkout }[];
};

/** Some workouts of a challenge, such as those of a week. */
export const ChallengeWorkoutGroup = ({
  navigation,
  name = '',
  workouts,
}: ChallengeWorkoutGroupProps) => (
  <WeekOfWorkouts title={name}>
    {workouts.map(({ workout, userWorkout }) => (
      <ListItem
        key={userWorkout?.id ?? workout.id}
        testID={dayName(workout)}
        itemMeta={dayName(workout)}
        itemTitle={workout.name}
        itemImage={workout.image}
        optionalText={workout.is_optional ? WorkoutsText.OPTIONAL : undefined}
        completed={userWorkout?.completed}
        workoutColor={workout.workout_colour}
        onPress={() =>
          getCallbackToGoToWorkoutOverview(navigation, userWorkout && { userWorkout })(workout)
        }
      />
    ))}
  </WeekOfWorkouts>
);
