/*
 * Draws one action as a line with its text on the left and its icon on the right, or nothing at
 * all when it is hidden.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';

/**
 * `hide` lets a sheet list its actions in a fixed order and switch off single ones by a flag; a
 * hidden one takes no room. Text and icon are coloured separately, so a warning has to set both.
 */
type MoreActionIconButtonProps = {
  text: string;
  icon: ICON_TYPE;
  onPress: () => void;
  hide?: boolean;
  textColor?: string;
  iconFill?: string;
  style?: StyleProp<ViewStyle>;
};

/** A line of a sheet of actions. */
export const MoreActionIconButton = ({
  text,
  icon,
  onPress,
  hide,
  textColor = PrimaryColour.Midnight,
  iconFill = PrimaryColour.Midnight,
  style,
}: MoreActionIconButtonProps) =>
  hide ? null : (
    <Touchable onPress={onPress} style={[styles.row, style]}>
      <AppText text={text} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} color={textColor} />
      <SvgIcons type={icon} width={20} height={20} fill={iconFill} />
    </Touchable>
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});
