import { useEffect, useEffectEvent } from 'react';
import { SwapText } from '@/constants/texts';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import type { Exercise, Workout, WorkoutExercise } from '@/workout/types';
import { ExerciseChoices } from './ExerciseChoices';
import { type Swapped, swapExercise, trackSwapOpened } from './swapExercise';

export type WorkoutSwapExerciseParams = {
  workout_id: number;
  workoutExerciseId: number;
  exerciseGroup: string;
  /** The planned exercise, whatever is done in its place. */
  primaryExerciseId: number;
  /** Of the exercise that is replaced. */
  exerciseName: string;
  alternative_exercises?: Exercise[] | null;
  /** Together with those that are done back to back with it. */
  workoutExercise: WorkoutExercise | WorkoutExercise[];
  trainer?: Workout['trainer'];
  // For analytics.
  routeOrigin: string;
  isGuide: boolean;
  workout_colour?: string | null;
  challengeName?: string;
  trackingData?: Record<string, unknown>;
};

/** Offers other exercises in the place of one, before its workout. */
export function WorkoutSwapExercise({ navigation, route }: ScreenProps<'WorkoutSwapExercise'>) {
  const { params } = route;
  const { trackingData = {}, challengeName, trainer } = params;
  const dispatch = useAppDispatch();
  const swapped: Swapped = {
    workoutId: params.workout_id,
    workoutExerciseId: params.workoutExerciseId,
    exerciseGroup: params.exerciseGroup,
    primaryExerciseId: params.primaryExerciseId,
    name: params.exerciseName,
    trainer,
    location: params.routeOrigin,
    isGuide: params.isGuide,
    group: [params.workoutExercise].flat()[0]?.workout_group,
    workoutColour: params.workout_colour,
  };
  const challenge = { 'Challenge Name': challengeName };
  const { Mparticle } = TrackingServices;

  const opened = useEffectEvent(() => {
    Mparticle.logEvent(MPARTICLE_EVENT.AlternativeExerciseOpened, trackingData);
    trackSwapOpened(swapped, challenge);
  });
  useEffect(() => opened(), []);

  const choose = (chosen: Exercise) => {
    Mparticle.logEvent(MPARTICLE_EVENT.AlternativeExerciseSelected, {
      ...trackingData,
      former_exercise_name: trackingData.exercise_name,
      exercise_name: chosen.name,
    });
    dispatch(swapExercise(swapped, chosen, challenge));
    navigation.pop();
  };

  return (
    <Screen
      navigation={navigation}
      bar={<NavBar navigation={navigation} navTitle={SwapText.SEARCH_EXERCISES} canGoBack />}
    >
      <ExerciseChoices
        alternatives={params.alternative_exercises}
        heading={SwapText.RECOMMENDED_EXERCISES}
        trainer={trainer}
        searchAfter={500}
        onChoose={choose}
      />
    </Screen>
  );
}
