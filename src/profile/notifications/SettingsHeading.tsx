/*
 * A heading with a smaller grey explanation under it, set off from the switches above by a wider
 * margin than from those below.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

export const SettingsHeading = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.heading}>
    <H3 text={title} />
    <AppText text={text} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: SPACING.Xxxxs, marginTop: SPACING.M, marginBottom: SPACING.Xxxs },
});
