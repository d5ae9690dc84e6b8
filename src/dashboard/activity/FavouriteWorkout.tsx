import { memo } from 'react';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { buildWorkoutPrefixLine } from '@/content/items/buildWorkoutPrefixLine';
import { getTrainerDisplayName } from '@/helpers/trainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { Workout } from '@/workout/types';
import { PictureCard } from '../PictureCard';

type FavouriteWorkoutProps = { navigation: Navigation; workout: Workout };

export const FavouriteWorkout = memo(function FavouriteWorkout({
  navigation,
  workout,
}: FavouriteWorkoutProps) {
  const dispatch = useAppDispatch();
  const open = getCallbackToGoToWorkoutOverview(navigation, {}, (colour) =>
    dispatch(setNavColorTheme(colour ?? null)),
  );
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
