import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pallette } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type OptionalTextPillProps = { label?: string; style?: StyleProp<ViewStyle> };

/** A small grey label: "Optional". */
export const OptionalTextPill = memo(function OptionalTextPill({
  label,
  style,
}: OptionalTextPillProps) {
  if (!label) return null;
  return (
    <View style={[styles.pill, style]}>
      <AppText
        text={label}
        color={PrimaryColour.White}
        fontSize={FONT_SIZE.Xs}
        weight={WEIGHT.SemiBold}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    borderRadius: 5,
    paddingHorizontal: 5,
    paddingVertical: 3,
    backgroundColor: pallette.brandGreyLight,
  },
});
