/*
 * Draws a rounded, coloured label of one line, with no press handling, so that the touch belongs
 * to the card around it.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

/** Says what a press on the card around it does. */
export const ActionPill = ({ label, color }: { label?: string | null; color: string }) => (
  <View style={[styles.pill, { backgroundColor: color }]}>
    <AppText
      text={label ?? ''}
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      letterSpacing={LETTER_SPACING.Medium}
      uppercase
      numberOfLines={1}
      color={PrimaryColour.White}
    />
  </View>
);

/**
 * The radius is half the height (28 / 2 = 14), which makes the ends half circles.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: '50%',
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: SPACING.Xs,
    borderRadius: 14,
  },
});
