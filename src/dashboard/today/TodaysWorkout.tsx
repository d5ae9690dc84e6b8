import { AlternativeImageType } from '@/components/images/alternativeImages';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { UserWorkout } from '@/workout/types';
import { PictureCard } from '../PictureCard';

type TodaysWorkoutProps = { navigation: Navigation; plannerWorkout: UserWorkout };

export function TodaysWorkout({ navigation, plannerWorkout }: TodaysWorkoutProps) {
  const { workout, completed, is_guide_workout, week_number } = plannerWorkout;
  const open = getCallbackToGoToWorkoutOverview(navigation, {
    userWorkout: plannerWorkout,
    cameFromNextUpOrToday: true,
    workoutCompleted: completed,
  });
  return (
    <PictureCard
      image={workout.image}
      alternative={AlternativeImageType.WORKOUT}
      title={workout.name}
      subtitle={
        is_guide_workout && week_number
          ? `Week ${week_number}`
          : withNames(getTrainerDisplayName(workout.trainer))
      }
      completed={completed}
      onPress={() => open(workout)}
    />
  );
}
