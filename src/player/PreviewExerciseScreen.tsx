import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Incline } from '@/design/legacy';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppSelector } from '@/store/hooks';
import { summariseSets } from '@/workout/rules/formatSets';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import type { TrackedSet, Workout, WorkoutExercise } from '@/workout/types';
import { CardHeading } from './cards/CardHeading';
import { CardSwapExerciseIcon } from './cards/cardIcons';
import { ExercisePicture } from './cards/ExercisePicture';
import { ExerciseMethod } from './cards/exercise/ExerciseMethod';
import { CARD_HEIGHT, SIDE } from './cards/upNextGeometry';
import { DeckBackground } from './deck/DeckBackground';
import { canSwap, mediaOf } from './rules/exerciseCard';

export type PreviewExerciseParams = {
  workoutId: number;
  workoutExercise: WorkoutExercise;
  workoutExerciseId: number;
  exerciseGroup: string;
  /** As the player adjusts them; else the planned ones. */
  sets?: TrackedSet[] | null;
  /** The workout runs from its saved copy. */
  offline?: boolean;
  isGuide?: boolean;
  trainer?: Workout['trainer'];
};

/** One exercise of a workout, to have a look at it before the workout runs. */
export function PreviewExerciseScreen({ navigation, route }: ScreenProps<'PreviewExerciseScreen'>) {
  const { workoutId, workoutExercise, offline = false, sets, ...params } = route.params;
  const exercise = useAppSelector(({ workouts }) =>
    getExerciseOrAlternative(workoutExercise, offline ? null : workouts.preferences, workoutId),
  );
  const [isExplained, setExplained] = useState(false);
  const slot = sets ? { ...workoutExercise, sets } : workoutExercise;
  const shown = {
    workoutExercise: slot,
    exercise,
    media: mediaOf(exercise, offline),
    isMirrored: false,
  };
  const summary = summariseSets({
    sets: slot.sets ?? [],
    exerciseType: slot.exercise_type,
    requiresBothSides: exercise.requires_both_sides,
    grouping: slot.workout_group?.grouping_type,
    rounds: slot.workout_group?.number_of_rounds,
    asMaxReps: true,
    workoutExercise: slot,
  });

  const swap = () =>
    navigation.navigate(NavigationScreens.WORKOUT_SWAP_EXERCISE, {
      workoutExerciseId: params.workoutExerciseId,
      primaryExerciseId: workoutExercise.exercise.id,
      alternative_exercises: exercise.alternative_exercises,
      workout_id: workoutId,
      exerciseGroup: params.exerciseGroup,
      routeOrigin: 'Preview Exercise',
      exerciseName: exercise.name ?? 'none',
      isGuide: !!params.isGuide,
      trainer: params.trainer,
      workoutExercise,
    });

  return (
    <Screen navigation={navigation} bar={null} signs="light-content" style={styles.screen}>
      <DeckBackground />
      <View style={styles.card}>
        {isExplained ? (
          <ExerciseMethod {...shown} />
        ) : (
          <>
            {!offline && (
              <CardHeading
                name={exercise.name ?? ''}
                summary={summary.toUpperCase()}
                progress={null}
              />
            )}
            <Touchable
              aria-label={WorkoutsText.HOW_TO}
              activeOpacity={0.9}
              onPress={() => setExplained(true)}
              style={styles.picture}
            >
              <ExercisePicture media={shown.media} isPlaying isMirrored={false} />
            </Touchable>
            {!offline && (
              <View style={styles.icons}>
                {slot.incline != null && <Incline incline={slot.incline} />}
                <CardSwapExerciseIcon
                  show={canSwap(slot)}
                  testID="swapExerciseBtn"
                  onPress={swap}
                />
              </View>
            )}
          </>
        )}
      </View>
      <Button
        label={ButtonText.BACK}
        type={BUTTON_TYPE.Secondary}
        size={BUTTON_SIZE.Large}
        onPress={isExplained ? () => setExplained(false) : navigation.pop}
        style={styles.back}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: SPACING.Xs, paddingHorizontal: SIDE },
  card: {
    height: CARD_HEIGHT,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: PrimaryColour.White,
  },
  picture: { flex: 1, marginTop: SPACING.Xxs, marginHorizontal: SPACING.Xs },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.M,
    minHeight: SPACING.S,
    marginVertical: SPACING.Xxs,
  },
  back: { alignSelf: 'center', width: 200 },
});
