/*
 * Draws one figure as a white square with a title and, if given, icons and a subtitle. With a
 * click handler the square can be pressed; without one the same content stands in a plain view.
 * The size comes from the device width, so that two tiles fit side by side.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { ICON_SIZE, type ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, H1, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type ShareStatsTileProps = {
  /**
   * Drawn with a space after it, which parts it from the icon. Text is taken as it is, so any
   * formatting has to be done by the caller.
   */
  count: number | string;
  title: string;
  subtitle?: string;
  /**
   * Shows only together with a subtitle; without one the whole line is left out.
   */
  subtitleSuffixIcon?: ICON_TYPE;
  icon?: ICON_TYPE;
  /**
   * Used for the count and the icon beside it, but not for the title or subtitle.
   */
  color: string;
  click?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One number that she can be proud of. */
export function ShareStatsTile({
  count,
  title,
  subtitle,
  subtitleSuffixIcon,
  icon,
  color,
  click,
  style,
}: ShareStatsTileProps) {
  const content: ReactNode = (
    <>
      <View style={styles.line}>
        <H1 text={`${count} `} color={color} />
        {icon && <SvgIcons type={icon} size={ICON_SIZE.M} fill={color} />}
      </View>
      <AppText text={title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} textAlign="center" />
      {!!subtitle && <ShareStatsTileSubtitle text={subtitle} suffixIcon={subtitleSuffixIcon} />}
    </>
  );
  // A tile without a handler isn't wrapped in Touchable, so it doesn't take presses.
  return click ? (
    <Touchable activeOpacity={1} onPress={click} style={[styles.tile, style]}>
      {content}
    </Touchable>
  ) : (
    <View style={[styles.tile, style]}>{content}</View>
  );
}

const ShareStatsTileSubtitle = ({ text, suffixIcon }: { text: string; suffixIcon?: ICON_TYPE }) => (
  <View style={styles.line}>
    <AppText
      text={text}
      fontSize={FONT_SIZE.S}
      color={GraysColour.OriginalGray}
      textAlign="center"
    />
    {suffixIcon && (
      <SvgIcons type={suffixIcon} size={ICON_SIZE.S} fill={GraysColour.OriginalGray} />
    )}
  </View>
);

/**
 * Keeps 40 points of the width free and halves the rest: a width of 390 gives (390 - 40) / 2 =
 * 175. Worked out once when the module loads, so it doesn't follow a later change of width.
 */
const SIDE = (DeviceWidth - 40) / 2;

const styles = StyleSheet.create({
  tile: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.Xxs,
    borderRadius: 5,
    backgroundColor: PrimaryColour.White,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
