import { StyleSheet, View } from 'react-native';
import { WorkoutsText } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type RepMaxEstimateProps = { estimate: number; unit: string };

/** What she could probably lift once. */
export const RepMaxEstimate = ({ estimate, unit }: RepMaxEstimateProps) => (
  <View style={styles.estimate}>
    <AppText
      text={WorkoutsText.EST_REP_MAX}
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      color={GraysColour.OriginalGray}
    />
    <AppText
      testID="repMaxEstimate"
      text={`${estimate} ${unit}`}
      fontSize={FONT_SIZE.Mh2}
      weight={WEIGHT.Bold}
      color={GraysColour.OriginalGray}
    />
    <AppText
      text={WorkoutsText.REP_MAX_DESCRIPTION}
      fontSize={FONT_SIZE.Xs}
      textAlign="center"
      color={GraysColour.OriginalGray}
    />
  </View>
);

const styles = StyleSheet.create({
  estimate: { alignItems: 'center', marginTop: SPACING.Xxxs },
});
