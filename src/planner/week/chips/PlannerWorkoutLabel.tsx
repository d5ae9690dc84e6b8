/*
 * Draws what planned and completed chips have in common: the name on one line, followed by the
 * marks that apply to the workout. It only reads the entry and has no presses of its own; those
 * belong to the chip around it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoIcon } from '@/components/icons';
import { WorkoutsText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import { canShowVideoIconForPlannerWorkout } from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';
import { isKept } from '../removeEntry';

/** The name of a planned workout, and what kind it is. */
export const PlannerWorkoutLabel = memo(function PlannerWorkoutLabel({
  item,
}: {
  /**
   * memo compares this by reference, so a changed workout has to arrive as a new object; one
   * altered in place would not be drawn again.
   */
  item: UserWorkout;
}) {
  // completed decides how the star looks, not whether there is one. That is up to isKept, the same
  // test that makes a deletion ask first, so a star also marks the workouts that do not go without
  // a question.
  const { workout, completed } = item;
  return (
    <View style={styles.label}>
      <AppText
        text={workout.name}
        uppercase
        numberOfLines={1}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
        letterSpacing={LETTER_SPACING.Low}
      />
      {workout.is_optional && <AppText text={WorkoutsText.OPTIONAL} fontSize={FONT_SIZE.Xs} />}
      {isKept(item) && <PlannerWorkoutStar completed={completed} />}
      {canShowVideoIconForPlannerWorkout(workout) && <VideoIcon fill={PrimaryColour.Midnight} />}
    </View>
  );
});

/** Marks a workout of her program or of a competition. */
const PlannerWorkoutStar = ({ completed }: Pick<UserWorkout, 'completed'>) => (
  <SvgIcons
    type={completed ? ICON_TYPE.StarFilled : ICON_TYPE.Star}
    size={ICON_SIZE.S}
    fill={completed ? SecondaryColour.Orange : GraysColour.OriginalGray}
  />
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
