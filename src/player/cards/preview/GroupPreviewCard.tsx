import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { useScreenNavigation } from '@/shell/navigation/useScreenNavigation';
import { ExerciseGroupList } from '@/workout/exercise-list/ExerciseGroupList';
import type { WorkoutExercise } from '@/workout/types';
import type { PreviewCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame, DragHandle, StripTitle } from '../CardFrame';
import { useTestIDs } from '../useCardPlace';

/** Introduces a group before it starts, and shows the rest between two circuits. */
export function GroupPreviewCard({ card }: { card: PreviewCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const navigation = useScreenNavigation();
  const openRow = useRef<SwipeableMethods>(null);
  const start = () => player.forward();
  const preview = (slot: WorkoutExercise) => {
    openRow.current?.close();
    navigation.push(NavigationScreens.PREVIEW_EXERCISE_SCREEN, {
      workoutExerciseId: slot.id,
      workoutExercise: slot,
      sets: slot.sets,
      offline: card.isOffline,
      workoutId: card.workout.id,
      exerciseGroup: slot.exercise_group,
      isGuide: card.isGuide,
      trainer: card.workout.trainer,
    });
  };

  return (
    <CardFrame
      testID={card.testID}
      isScrolled
      strip={<StripTitle text={card.title} />}
      footer={
        card.skipLabel && (
          <Button
            testID={nameFor('skipOptionalGroupBtn')}
            label={card.skipLabel}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            onPress={player.skipOptionalGroup}
            hPadding
            style={styles.skip}
          />
        )
      }
    >
      <DragHandle style={styles.texts}>
        <ZaravovadiText text={card.title} fontSize={FONT_SIZE.H2} uppercase textAlign="center" />
        {!!card.metadata && (
          <AppText
            text={card.metadata}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={GraysColour.OriginalGray}
            textAlign="center"
          />
        )}
        <AppText text={card.description} textAlign="center" />
        {card.isOptional && (
          <>
            <Button
              testID={nameFor('startPreviewGroupBtn')}
              label={card.startLabel}
              size={BUTTON_SIZE.Large}
              onPress={start}
              style={styles.start}
            />
            <View style={styles.divider}>
              <View style={styles.line} />
              <AppText text={PlayerText.PREVIEW} color={GraysColour.OriginalGray} />
              <View style={styles.line} />
            </View>
          </>
        )}
      </DragHandle>
      <ScrollView bounces={false} style={styles.list}>
        <ExerciseGroupList
          group={card.group}
          hideHeading
          workoutId={card.workout.id}
          offline={card.isOffline}
          workoutColor={card.workout.workout_colour}
          isOptional={card.isOptional}
          openRow={openRow}
          onPress={preview}
          swapExercise={(slot, exercise, item) =>
            player.swapExercise(slot, exercise, item, 'Preview Exercise')
          }
          style={styles.rows}
        />
      </ScrollView>
      {!card.isOptional && (
        <View style={styles.buttons}>
          {card.canGoBack && (
            <ButtonHollow
              label={ButtonText.GO_BACK}
              size={BUTTON_SIZE.Large}
              onPress={player.leavePreview}
              style={styles.button}
            />
          )}
          <Button
            testID={nameFor('startCircuitGroupBtn')}
            label={card.startLabel}
            size={BUTTON_SIZE.Large}
            onPress={start}
            style={styles.button}
          />
        </View>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  texts: { gap: SPACING.Xxxs, padding: SPACING.S, paddingBottom: SPACING.Xxs },
  start: { marginTop: SPACING.Xxs },
  // A long name has smaller letters.
  skip: { flexShrink: 1 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs },
  line: { flex: 1, height: 1, backgroundColor: GraysColour.LighterGray },
  list: { flex: 1 },
  rows: { marginTop: 0 },
  buttons: { flexDirection: 'row', gap: SPACING.Xxs, padding: SPACING.Xs },
  button: { flex: 1 },
});
