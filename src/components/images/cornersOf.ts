import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The corners of a box, for the picture in it, which does not take them over. */
export function cornersOf(style: StyleProp<ViewStyle | ImageStyle>) {
  const {
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  } = StyleSheet.flatten(style) ?? {};
  return {
    borderRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
}
