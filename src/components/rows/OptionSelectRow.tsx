import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { Checkbox } from '@/design/legacy/Checkbox';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type OptionSelectRowProps = {
  option: { description?: string | null; thumbnail?: string | null };
  onPress: () => void;
  selected?: boolean;
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One of several answers, with a picture if it has one. */
export const OptionSelectRow = ({
  option: { description, thumbnail },
  onPress,
  selected = false,
  noBorder = false,
  style,
}: OptionSelectRowProps) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.row, !noBorder && styles.border, style]}
  >
    {thumbnail && (
      <AdvancedImage forcedLoad url={thumbnail} width={50} height={50} style={styles.picture} />
    )}
    <View style={styles.text}>
      <AppText text={description ?? ''} weight={WEIGHT.SemiBold} />
    </View>
    <Checkbox value={selected} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingVertical: SPACING.Xxs,
  },
  border: { borderBottomWidth: 1, borderColor: GraysColour.LighterGray },
  picture: { width: 50, height: 50, borderRadius: 8 },
  text: { flex: 1 },
});
