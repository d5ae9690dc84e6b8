/*
 * Draws a bordered button with its text on the left and an icon on the right, and leaves the
 * adding itself to the caller's `onPress`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

/**
 * The defaults step in only for `undefined`, so an empty `text` stays empty. `style` is applied
 * after the button's own style and wins where both set the same thing.
 */
type AddItemButtonProps = {
  text?: string;
  iconType?: ICON_TYPE;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands below a list that it makes longer. */
export const AddItemButton = ({
  text = 'Add Item',
  iconType = ICON_TYPE.ExpandIcon,
  onPress,
  style,
}: AddItemButtonProps) => (
  <Touchable activeOpacity={0.7} onPress={onPress} style={[styles.button, style]}>
    <AppText text={text} fontSize={FONT_SIZE.M} color={GraysColour.OriginalGray} />
    <SvgIcons type={iconType} width={20} height={20} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.Xs,
    paddingVertical: SPACING.Xxs,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GraysColour.GrayMedium,
  },
});
