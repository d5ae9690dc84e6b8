/*
 * Makes buttons that differ only in their styles. `variant` takes a box style and a label style
 * and returns a component that passes them to Button, with the caller's styles behind them so that
 * those win.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { pallette } from '@/design/styles';
import { BaseText } from '@/design/text/BaseText';
import { Button, type ButtonProps } from './Button';

const variant =
  (look?: ViewStyle, label?: TextStyle) =>
  ({ style, textStyle, ...props }: ButtonProps) => (
    <Button {...props} style={[look, style]} textStyle={[label, textStyle]} />
  );

export const ButtonPrimary = variant({ backgroundColor: pallette.primary });
export const ButtonSecondary = variant({ backgroundColor: pallette.secondary });
export const ButtonTertiary = variant(
  { backgroundColor: 'white', borderWidth: 1, borderColor: pallette.brandNavy },
  { color: pallette.brandNavy },
);
export const ButtonAlt = variant({ backgroundColor: 'transparent' });
export const ButtonGoogle = variant({ backgroundColor: pallette.errorColor });
/**
 * These names all stand for the plain Button, so they look alike until a caller styles them.
 */
export { Button as ButtonDashed, Button as ButtonFlat, Button as ButtonOutlinePrimary };

const pill: ViewStyle = {
  height: 34,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'center',
  alignItems: 'center',
};

/**
 * Draws its label itself, so `textStyle` goes to the BaseText and not to Button.
 */
export const TabPillButton = ({ style, textStyle, children, ...props }: ButtonProps) => (
  <Button {...props} style={[pill, style]}>
    <BaseText style={[{ color: pallette.brandNavy }, textStyle]}>{children}</BaseText>
  </Button>
);
