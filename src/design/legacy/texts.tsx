/*
 * Builds the text components of the older screens from three factories over `BaseText`. Each
 * factory takes the fixed styles once and returns a component that sets them before the caller's
 * `style`, so a caller can override any of them. The exported constants differ only in the styles
 * handed to their factory.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Styles, styleVariables } from '@/design/styles';
import { BaseText, type BaseTextProps } from '@/design/text/BaseText';

/**
 * `own` stays a nested array, which React Native flattens in order; where two of the styles set
 * the same property, the later one wins.
 */
const styledText =
  (...own: TextStyle[]) =>
  ({ style, ...props }: BaseTextProps) => <BaseText {...props} style={[own, style]} />;

/**
 * The role stands before the spread props, so a caller can replace it.
 */
const heading =
  (own: TextStyle) =>
  ({ style, ...props }: BaseTextProps) => (
    <BaseText role="heading" {...props} style={[own, Styles.textNavy, style]} />
  );

export const Text = styledText(Styles.text);
export const Bold = styledText(Styles.bold);
export { Bold as Strong };

export const H1 = heading(Styles.h1);
export const H2 = heading(Styles.h2);
export const H3 = heading(Styles.h3);
export const H4 = heading(Styles.h4);

export const NavyXSText = styledText(Styles.text, Styles.textNavy, Styles.textSmall);
export const NavySText = styledText(Styles.text, Styles.textNavy, Styles.textMedium);
export const NavyRText = styledText(Styles.text, Styles.textNavy);
export const SemiBNavyRText = styledText(Styles.textNavy, Styles.semiBold);
export const BoldNavyRText = styledText(Styles.textNavy, Styles.bold);
export const BoldNavyMText = styledText(Styles.textNavy, Styles.bold, Styles.textBase);
export const BoldNavyXLText = styledText(Styles.textNavy, Styles.bold, Styles.textXLarge);

export type SizedTextProps = BaseTextProps & {
  bold?: boolean;
  semiBold?: boolean;
  xtraBold?: boolean;
};

/**
 * The weights are applied in a fixed order whatever the order of the props: with `bold` and
 * `xtraBold` both set, the extra bold style comes later and wins. `size` follows `Styles.text` and
 * the weights so that its font size prevails over theirs.
 */
const sizedText =
  (size?: StyleProp<TextStyle>) =>
  ({ bold, semiBold, xtraBold, style, ...props }: SizedTextProps) => (
    <BaseText
      {...props}
      style={[
        Styles.text,
        bold && Styles.bold,
        semiBold && Styles.semiBold,
        xtraBold && Styles.extraBold,
        Styles.textNavy,
        size,
        style,
      ]}
    />
  );

export const TextXS = sizedText({ fontSize: styleVariables.fontSizeSmall });
export const TextS = sizedText({ fontSize: styleVariables.fontSizeBaseSmall });
/**
 * Without a size the undefined entry is ignored and the size of the styles before it holds.
 */
export const TextR = sizedText();
export const TextM = sizedText({ fontSize: styleVariables.fontSizeLarge });
export const TextL = sizedText(Styles.textXL);
export const TextXXXL = sizedText(Styles.textXXXL);
