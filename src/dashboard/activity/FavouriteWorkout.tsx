import { memo } from 'react';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { buildWorkoutPrefixLine } from '@/content/items/buildWorkoutPrefixLine';
import { getTrainerDisplayName } from '@/helpers/trainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { Workout } from '@/workout/types';
import { useOpenWorkout } from '@/workout/useOpenWorkout';
import { PictureCard } from '../PictureCard';

type FavouriteWorkoutProps = { navigation: Navigation; workout: Workout };

export const FavouriteWorkout = memo(function FavouriteWorkout({
  navigation,
  workout,
}: FavouriteWorkoutProps) {
  const open = useOpenWorkout(navigation);
  return (
    <PictureCard
      image={workout.image}
      alternative={AlternativeImageType.WORKOUT}
      prefix={buildWorkoutPrefixLine(workout)}
      title={workout.name}
      subtitle={getTrainerDisplayName(workout.trainer)}
      onPress={() => open(workout)}
    />
  );
});
