import { useEffect, useEffectEvent } from 'react';
import { SwapText } from '@/constants/texts';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { useAppDispatch } from '@/store/hooks';
import type { Exercise } from '@/workout/types';
import { CardFrame } from '../cards/CardFrame';
import type { SwapCardModel } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import { useStandardWorkout } from '../useStandardWorkout';
import { ExerciseChoices } from './ExerciseChoices';
import { type Swapped, swapExercise, trackSwapOpened } from './swapExercise';

/** Offers other exercises in the place of the one that she is at. */
export function SwapExerciseCard({ card }: { card: SwapCardModel }) {
  const { workout, workoutExercise, exercise, isGuide, hasStarted } = card;
  const player = usePlayer();
  const dispatch = useAppDispatch();
  const { trackStandardWorkoutEvent } = useStandardWorkout();
  const swapped: Swapped = {
    workoutId: workout.id,
    workoutExerciseId: workoutExercise.id,
    exerciseGroup: workoutExercise.exercise_group,
    primaryExerciseId: workoutExercise.exercise.id,
    name: exercise.name,
    trainer: workout.trainer,
    location: hasStarted ? 'Workout In Progress Active' : 'Workout In Progress',
    isGuide,
    group: workoutExercise.workout_group,
    workoutColour: workout.workout_colour,
  };
  const opened = useEffectEvent(() => trackSwapOpened(swapped));
  useEffect(() => opened(), []);

  const choose = (chosen: Exercise) => {
    trackStandardWorkoutEvent(MPARTICLE_EVENT.AlternativeExerciseSelected, {
      ...player.getExercisePropsForTracking(workoutExercise),
      former_exercise_name: exercise.name,
      exercise_name: chosen.name,
    });
    dispatch(swapExercise(swapped, chosen));
    player.closeCover();
  };

  return (
    <CardFrame testID="swapExerciseCard" isScrolled>
      <ExerciseChoices
        alternatives={exercise.alternative_exercises}
        heading={SwapText.RECOMMENDED_ALTERNATIVES}
        trainer={workout.trainer}
        searchAfter={0}
        onChoose={choose}
      />
    </CardFrame>
  );
}
