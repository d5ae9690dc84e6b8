import { StyleSheet, View } from 'react-native';
import { GraysColour, SPACING } from '@/design/theme';

/** Between the rows of a list. */
export const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: SPACING.S, backgroundColor: GraysColour.LighterGray },
});
