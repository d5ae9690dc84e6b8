/*
 * Draws a bordered row with a label and an icon that calls onPress when touched. It keeps no
 * state, so the list and the adding of a line belong to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type AddItemButtonProps = {
  onPress: () => void;
  text?: string;
  iconType?: ICON_TYPE;
  /**
   * Applied after the button's own style, so its values win where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** Stands at the end of a list that the member writes, and adds a line to it. */
export const AddItemButton = ({
  onPress,
  text = 'Add Item',
  iconType = ICON_TYPE.ExpandIcon,
  style,
}: AddItemButtonProps) => (
  <Touchable activeOpacity={0.7} onPress={onPress} style={[styles.button, style]}>
    <AppText text={text} color={GraysColour.OriginalGray} fontSize={FONT_SIZE.M} />
    <SvgIcons type={iconType} width={20} height={20} fill={GraysColour.OriginalGray} />
  </Touchable>
);

/**
 * A minimum height instead of a fixed one lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: SPACING.Xs,
    borderWidth: 1,
    borderColor: GraysColour.GrayMedium,
    borderRadius: 5,
  },
});
