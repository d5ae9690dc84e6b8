/*
 * Draws a planned workout as a pill, with a border that depends on the workout. It keeps no state
 * and knows nothing of dragging; the presses come from whoever draws it, and DragLayer gives none.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ONE_SECOND } from '@/constants/time';
import { pallette, Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { getPlannerWorkoutBorderStyle } from '@/design/workoutTypeColours';
import type { UserWorkout } from '@/workout/types';
import { PlannerWorkoutLabel } from './PlannerWorkoutLabel';

/**
 * Other files count on it: useChipDrag adds half of it to find the middle of a dropped chip, and
 * the completed button and the loading placeholder take it as their height.
 */
export const CHIP_HEIGHT = 30;

type PlannerChipProps = { entry: UserWorkout; onPress?: () => void; onLongPress?: () => void };

/** A workout that is still to do. */
export const PlannerChip = ({ entry, ...presses }: PlannerChipProps) => (
  <Pressable
    role="button"
    testID={entry.workout.name?.toUpperCase()}
    delayLongPress={ONE_SECOND}
    {...presses}
    style={({ pressed }) => [
      styles.chip,
      getPlannerWorkoutBorderStyle(entry.workout),
      pressed && styles.pressed,
    ]}
  >
    <PlannerWorkoutLabel item={entry} />
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    height: CHIP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: PrimaryColour.White,
    ...Styles.shadowBlackDark,
    // A long press is no wish to copy the name.
    userSelect: 'none',
  },
  pressed: { backgroundColor: pallette.brandGreySecondary },
});
