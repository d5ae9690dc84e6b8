import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { useTheme } from '@/design/theme';

type TagLabelProps = { text: string; color?: string; style?: StyleProp<ViewStyle> };

/** A filled pill that names a kind: "LIVE", "CHALLENGE". */
export function TagLabel({ text, color, style }: TagLabelProps) {
  const { ActiveBlue, White } = useTheme().COLOUR.Primary;
  return (
    <View style={[styles.pill, { backgroundColor: color ?? ActiveBlue }, style]}>
      <AppText
        text={text}
        uppercase
        color={White}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 360, paddingVertical: 4, paddingHorizontal: 12 },
});
