import { StyleSheet, View } from 'react-native';
import { AppText, type WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

const { White } = PrimaryColour;

/** A text at each end of a line. */
export const TextPair = ({
  left,
  right,
  weight,
}: {
  left: string;
  right: string;
  weight?: WEIGHT;
}) => (
  <View style={styles.line}>
    <AppText text={left} weight={weight} color={White} style={styles.left} />
    <AppText text={right} weight={weight} color={White} textAlign="right" />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.Xxxs },
  left: { flexShrink: 1 },
});
