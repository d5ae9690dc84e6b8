/*
 * Draws a centred text, with any children below it, in a padded panel that fills the room it is
 * given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type EmptyListProps = {
  text?: string;
  fontSize?: FONT_SIZE;
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Says that there is nothing in a list yet. */
export function EmptyList({
  text,
  fontSize = FONT_SIZE.H4,
  color = GraysColour.OriginalGray,
  style,
  children,
}: EmptyListProps) {
  // An empty text counts as none, so '' without children leaves out the panel and its padding too.
  if (!text && !children) return null;
  return (
    <View style={[styles.panel, style]}>
      {text && <AppText text={text} fontSize={fontSize} color={color} textAlign="center" />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.L },
});
