/*
 * Shows the chosen exercise in a box that unfolds into a scrolling list. Only whether it is open
 * is kept here; the choice goes to the parent through onChoose and comes back as a name in chosen.
 * Until the exercises have arrived, a spinner stands in the arrow's place and the box cannot be
 * opened.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { inputStyles } from '@/components/inputs';
import { PersonalBestsText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { PersonalBestExercise } from '../api/personalBests';

/**
 * An empty list is not the same as a missing one: with an empty list the box opens and shows no
 * options, with none it stays shut and the spinner turns.
 */
type ExercisePickerProps = {
  /** Missing while they are on their way. */
  exercises?: PersonalBestExercise[];
  /** The name of the chosen one. */
  chosen?: string;
  /**
   * Greys the box, blocks the press and takes the arrow away. A spinner still shows if the
   * exercises are missing.
   */
  disabled?: boolean;
  /**
   * Gets the whole record, though only the name is needed for showing the choice.
   */
  onChoose: (exercise: PersonalBestExercise) => void;
};

/** A box that opens into a list of exercises. */
export function ExercisePicker({ exercises, chosen, disabled, onChoose }: ExercisePickerProps) {
  // Starts closed. Pressing the line turns it over, and choosing an exercise closes it.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[inputStyles.inputContainer, styles.box, disabled && styles.disabled]}>
      <Touchable
        aria-expanded={isOpen}
        disabled={disabled || !exercises}
        onPress={() => setOpen(!isOpen)}
        style={styles.line}
      >
        <AppText
          text={chosen ?? PersonalBestsText.EXERCISE}
          fontSize={FONT_SIZE.M}
          color={chosen ? PrimaryColour.Midnight : GraysColour.OriginalGray}
          style={styles.name}
        />
        {exercises ? (
          !disabled && (
            <SvgIcons
              type={isOpen ? ICON_TYPE.ArrowUpIcon : ICON_TYPE.ArrowDown}
              size={ICON_SIZE.S}
              fill={GraysColour.OriginalGray}
            />
          )
        ) : (
          <ActivityIndicator size="small" color={PrimaryColour.ActiveBlue} />
        )}
      </Touchable>
      {isOpen && (
        <ScrollView style={styles.list}>
          {exercises?.map((exercise) => (
            <Touchable
              key={exercise.exerciseId}
              onPress={() => {
                // Choosing the exercise that is already chosen calls back as well; nothing is
                // compared here.
                onChoose(exercise);
                setOpen(false);
              }}
              style={styles.option}
            >
              <AdvancedImage
                url={exercise.exerciseImageUrl}
                width={50}
                height={50}
                style={styles.picture}
              />
              <AppText text={exercise.exerciseName} style={styles.name} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The box's direction, wrapping and alignment come after inputContainer in the style list and so
 * win over it, which lets the list stand below the line instead of beside it. The list grows to
 * 240 at most and scrolls beyond that; with pictures 50 high, fewer than five rows fit at once.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  disabled: { borderColor: GraysColour.BleakGray, backgroundColor: GraysColour.BleakGray },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs, padding: SPACING.Xs },
  name: { flex: 1 },
  list: { maxHeight: 240, borderTopWidth: 1, borderColor: GraysColour.LighterGray },
  option: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs, padding: SPACING.Xxxs },
  picture: { width: 50, height: 50, borderRadius: 8 },
});
