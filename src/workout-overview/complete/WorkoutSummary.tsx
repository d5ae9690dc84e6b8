import { StyleSheet, View } from 'react-native';
import { WorkoutsText } from '@/constants/texts';
import { H3, H4 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { getDisplayTextForCircuitGuideData } from '@/workout/rules/groupComplete';

/** What was done in rounds or against the clock, a line for each; empty for all other workouts. */
export const summaryLines = ({
  isCircuitGuide,
  circuitGuideData,
  completedWorkoutGroupData = {},
}: Partial<CompletedWorkout>) => [
  ...(isCircuitGuide && circuitGuideData
    ? [getDisplayTextForCircuitGuideData(circuitGuideData)]
    : []),
  ...Object.values(completedWorkoutGroupData).map(({ totalTimeSpent }) =>
    Format.timeForDisplay(totalTimeSpent),
  ),
];

export const WorkoutSummary = ({ lines }: { lines: string[] }) =>
  lines.length > 0 && (
    <View style={styles.box}>
      <H3 text={WorkoutsText.WORKOUT_SMASHED} color={PrimaryColour.White} textAlign="center" />
      {lines.map((line, place) => (
        // Two groups can take as long.
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <H4 key={place} text={line} color={PrimaryColour.White} textAlign="center" />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  box: {
    gap: SPACING.Xxxxs,
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xxxs,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: PrimaryColour.White,
  },
});
