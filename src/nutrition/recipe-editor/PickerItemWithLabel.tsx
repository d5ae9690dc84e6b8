/*
 * Draws a bordered field with a value in its middle and, unless hidden, an arrow, and passes a
 * press on. The parent owns both the value and the wheel; isPickerVisible does no more than colour
 * the border. A value is formatted by feUnitTypeFormat for the eye and for the screen reader
 * alike.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { feUnitTypeFormat } from '@/helpers/units';

type PickerItemWithLabelProps = {
  /** For screen readers, before the value. */
  label: string;
  /**
   * Null, undefined and '' all count as nothing picked.
   */
  itemValue?: string | null;
  /**
   * Stands in gray while nothing is picked. A screen reader then gets `label` alone and not this
   * text.
   */
  placeholderText: string;
  onPress: () => void;
  isPickerVisible: boolean;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows what was picked on a wheel, and opens it. */
export const PickerItemWithLabel = ({
  label,
  itemValue,
  placeholderText,
  onPress,
  isPickerVisible,
  hideIcon,
  style,
}: PickerItemWithLabelProps) => (
  <Touchable
    aria-label={itemValue ? `${label}: ${feUnitTypeFormat(itemValue)}` : label}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.field, isPickerVisible && styles.open, style]}
  >
    <AppText
      text={itemValue ? feUnitTypeFormat(itemValue) : placeholderText}
      color={itemValue ? PrimaryColour.Midnight : GraysColour.OriginalGray}
      numberOfLines={2}
      textAlign="center"
      style={styles.value}
    />
    {!hideIcon && <SvgIcons type={ICON_TYPE.ArrowDown} width={20} height={20} />}
  </Touchable>
);

/**
 * Later styles win: `open` replaces the border colour of `field`, and the caller's `style` comes
 * after both.
 */
const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxxxs,
    paddingHorizontal: SPACING.Xxxs,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GraysColour.LighterGray,
    backgroundColor: PrimaryColour.White,
  },
  open: { borderColor: PrimaryColour.ActiveBlue },
  value: { flexShrink: 1 },
});
