import { useRef, useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useStore } from 'react-redux';
import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { playWorkoutAudio } from '@/workout/audio/playWorkoutAudio';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getAudioSlugForWorkout } from '@/workout/rules/audioCueNames';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import { getWorkoutExerciseTrackingAttributes } from '@/workout/rules/workoutTracking';
import type { Exercise, WorkoutExercise } from '@/workout/types';
import { exerciseCues } from './exerciseCues';
import type { WorkoutOverviewParams } from './OverviewParams';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { PlayerLayer } from './usePlayerLayer';
import type { WorkoutTracking } from './useWorkoutTracking';

const { EMOM, TABATA } = ExerciseGroupingTypes;

type Surroundings = {
  navigation: Navigation;
  overview: OverviewWorkout;
  layer: PlayerLayer;
  tracking: WorkoutTracking;
  params: WorkoutOverviewParams;
};

/** What she can do with an exercise of the list. */
export function useExerciseActions({
  navigation,
  params,
  overview,
  layer,
  tracking,
}: Surroundings) {
  const { workout, exerciseOf } = overview;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const openRow = useRef<SwipeableMethods>(null);
  const isResting = useRef(false);
  const [openedHistory, setOpenedHistory] = useState<{ exercise: Exercise }>();
  const audioSlug = getAudioSlugForWorkout(workout);

  const playExerciseAudio = (slot: WorkoutExercise) => {
    if (!audioSlug) return;
    const { backToBackLookup } = overview.getAllExercises();
    const audio = exerciseCues({
      slot,
      exercise: exerciseOf(slot),
      slug: audioSlug,
      backToBackLookup,
    });
    dispatch(playWorkoutAudio({ audio }));
  };

  /** Opens the player at an exercise. The groups that set the pace keep her in their order. */
  const openExercise = (slot: WorkoutExercise) => {
    const { workoutStarted, activeExercise } = store.getState().workoutInProgress;
    const grouping = getGroupingTypeForWorkoutExercise(slot);
    const isPaced = grouping === TABATA || grouping === EMOM;
    const isInGroup = activeExercise?.workout_group?.id === slot.workout_group?.id;
    if (isPaced && workoutStarted && isInGroup) return;

    if (workoutStarted && !isResting.current && !isCircuitRounds(slot)) playExerciseAudio(slot);
    tracking.trackWorkoutEvents('Exercise Opened', {
      'Exercise Group': slot.exercise_group || 'null',
      'Exercise Type': slot.exercise_type || 'null',
      'Exercise ID': slot.exercise.id,
      'Exercise Name': slot.exercise.name,
    });
    layer.open({ workoutExercise: slot, showMinimizedRest: true });
  };

  const swapExercise = (
    slot: WorkoutExercise,
    exercise: Exercise,
    item: WorkoutExercise | WorkoutExercise[],
    routeOrigin = 'Workout Overview',
  ) => {
    const running = layer.player.current?.getExercisePropsForTracking();
    navigation.navigate(NavigationScreens.WORKOUT_SWAP_EXERCISE, {
      workoutExerciseId: slot.id,
      primaryExerciseId: slot.exercise.id,
      alternative_exercises: exercise.alternative_exercises,
      workout_id: workout.id,
      exerciseGroup: slot.exercise_group,
      routeOrigin,
      exerciseName: slot.exercise.name ?? 'none',
      isGuide: !!workout.is_guide_workout,
      trainer: workout.trainer,
      workoutExercise: item,
      workout_colour: workout.workout_colour,
      challengeName: params.challenge?.name ?? 'None',
      trackingData: tracking.context.getPropsForStandardWorkoutEvent(
        running ?? getWorkoutExerciseTrackingAttributes(slot),
      ),
    });
  };

  return {
    openRow,
    audioSlug,
    playExerciseAudio,
    onRestPeriodChanged: (isRest: boolean) => {
      isResting.current = isRest;
    },
    openExercise,
    swapExercise,
    openedHistory,
    openExerciseHistory: (exercise: Exercise) => {
      openRow.current?.close();
      setOpenedHistory({ exercise });
    },
  };
}
