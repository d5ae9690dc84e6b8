import { StyleSheet, View } from 'react-native';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { OnboardingSurveyQuestion } from '../api/survey';

type SurveyProgressTrackerProps = {
  surveys: readonly OnboardingSurveyQuestion[];
  activeSurveyIndex: number;
};

/** A bar for each question, filled up to the current one. */
export const SurveyProgressTracker = ({
  surveys,
  activeSurveyIndex,
}: SurveyProgressTrackerProps) => (
  <View
    role="progressbar"
    aria-label={`Question ${activeSurveyIndex + 1} of ${surveys.length}`}
    style={styles.row}
  >
    {surveys.map(({ id }, place) => (
      <View key={id} style={[styles.bar, place <= activeSurveyIndex && styles.reached]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', paddingLeft: SPACING.Xxs },
  bar: {
    flex: 1,
    height: 4,
    marginHorizontal: 3,
    borderRadius: 2,
    backgroundColor: PrimaryColour.White,
  },
  reached: { backgroundColor: PrimaryColour.ActiveBlue },
});
