import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

export type ChoiceRowProps = {
  title: string;
  smallLabel?: boolean;
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Chips to choose from, under what they stand for. */
export const ChoiceRow = ({
  title,
  smallLabel,
  noBorder,
  style,
  children,
}: ChoiceRowProps & { children: ReactNode }) => (
  <View style={[styles.row, !noBorder && styles.border, style]}>
    <AppText
      text={title}
      weight={WEIGHT.SemiBold}
      fontSize={smallLabel ? FONT_SIZE.R : FONT_SIZE.M}
      color={smallLabel ? GraysColour.OriginalGray : PrimaryColour.Midnight}
    />
    <View style={styles.chips}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: SPACING.Xxxs, paddingVertical: SPACING.S },
  border: { borderBottomWidth: 1, borderColor: GraysColour.LighterGray },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
});
