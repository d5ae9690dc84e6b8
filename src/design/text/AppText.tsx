/*
 * Turns names for size, weight and spacing into one text style and draws it with `BaseText`, or
 * with `AnimatedText` if `animated` is set. Later sources win: first the defaults, then the single
 * props, then `style`. Inside another text the defaults are left out, so that only what is asked
 * for differs from the text around it.
 */
import { useContext } from 'react';
import { type Animated, StyleSheet, type TextStyle } from 'react-native';
import { useTheme } from '@/design/theme';
import { AnimatedText } from './AnimatedText';
import { BaseText, type BaseTextProps, InsideText } from './BaseText';
import type { FONT_SIZE, LETTER_SPACING, WEIGHT } from './textNames';
import { FACE, SPACING_BETWEEN_LETTERS, TYPE_SCALE } from './typeScale';

export type AppTextProps = Omit<BaseTextProps, 'style'> & {
  /** What is shown, if it does not stand between the tags. */
  text?: string | number;
  fontSize?: FONT_SIZE;
  weight?: WEIGHT;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  letterSpacing?: LETTER_SPACING;
  uppercase?: boolean;
  underline?: boolean;
  strikeThrough?: boolean;
  /** Lets `style` hold animated values. */
  animated?: boolean;
  style?: Animated.WithAnimatedValue<BaseTextProps['style']>;
};

export function AppText({
  text,
  children,
  fontSize,
  weight,
  color,
  textAlign,
  letterSpacing,
  uppercase,
  underline,
  strikeThrough,
  animated,
  style,
  ...props
}: AppTextProps) {
  const isInside = useContext(InsideText);
  const { Midnight } = useTheme().COLOUR.Primary;
  const Text = (animated ? AnimatedText : BaseText) as typeof BaseText;
  // One style key has to hold both lines: with both flags set it becomes 'underline line-through'.
  const lines = [underline && 'underline', strikeThrough && 'line-through'].filter(Boolean);

  // The order counts. `letterSpacing` comes after the type scale, so it replaces the -0.5 that
  // `H1` brings along.
  const look: TextStyle = {
    ...(!isInside && { color: Midnight, fontFamily: FACE.Regular, ...TYPE_SCALE.R }),
    ...(fontSize && TYPE_SCALE[fontSize]),
    ...(weight && { fontFamily: FACE[weight] }),
    ...(color && { color }),
    ...(textAlign && { textAlign }),
    ...(letterSpacing && { letterSpacing: SPACING_BETWEEN_LETTERS[letterSpacing] }),
    ...(uppercase && { textTransform: 'uppercase' }),
    ...(lines.length > 0 && {
      textDecorationLine: lines.join(' ') as TextStyle['textDecorationLine'],
    }),
  };

  // `style` may be a nested list, so it is flattened to find a size in any part of it. `look` is
  // made anew at each render, so the `delete` leaves `TYPE_SCALE` as it is.
  const ownStyle = StyleSheet.flatten(style as TextStyle);
  // The line of the type scale does not fit letters of another size.
  if (ownStyle?.fontSize) delete look.lineHeight;

  // The props are spread after the role, so a role from the caller wins over 'link'. A `text` of 0
  // or '' still goes before the children, as only null and undefined let them through.
  return (
    <Text accessibilityRole={props.onPress && 'link'} {...props} style={[look, style as TextStyle]}>
      {text ?? children}
    </Text>
  );
}
