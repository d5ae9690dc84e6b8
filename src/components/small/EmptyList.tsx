import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type EmptyListProps = {
  /** Stands above the text. */
  icon?: ICON_TYPE;
  text?: string;
  fontSize?: FONT_SIZE;
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Says that there is nothing in a list yet. */
export function EmptyList({
  icon,
  text,
  fontSize = FONT_SIZE.H4,
  color = GraysColour.OriginalGray,
  style,
  children,
}: EmptyListProps) {
  if (!text && !children) return null;
  return (
    <View style={[styles.panel, style]}>
      {icon && (
        <View style={styles.icon}>
          <SvgIcons type={icon} width={40} height={40} fill={PrimaryColour.FireOrange} />
        </View>
      )}
      {text && <AppText text={text} fontSize={fontSize} color={color} textAlign="center" />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.S,
    padding: SPACING.L,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 96,
    borderRadius: 48,
    backgroundColor: PrimaryColour.WarmYellow,
  },
});
