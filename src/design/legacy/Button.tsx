import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import {
  ActivityIndicator,
  Platform,
  Pressable,
  type PressableProps,
  StyleSheet,
} from 'react-native';
import { colour, Styles } from '@/design/styles';
import { BaseText } from '@/design/text/BaseText';

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  /** Called when there is no `onPress`. */
  onClick?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Shows that what the press has started still goes on; a further press does nothing. */
  busy?: boolean;
  children?: React.ReactNode;
};

const ripple = { color: 'rgba(255,255,255,.5)', foreground: true };

/** The plain block of the older screens. The themed pill is another `Button`, in `@/design/buttons`. */
export const Button = ({
  onClick,
  onPress = onClick,
  style,
  textStyle,
  busy = false,
  disabled,
  children,
  ...props
}: ButtonProps) => (
  <Pressable
    role="button"
    android_ripple={ripple}
    {...props}
    onPress={onPress}
    disabled={disabled || busy}
    aria-busy={busy}
    style={({ pressed }) => [
      Styles.buttonGroup,
      style,
      disabled && styles.disabled,
      pressed && Platform.OS !== 'android' && { opacity: colour.buttonActiveOpacity },
    ]}
  >
    <Content busy={busy} textStyle={textStyle}>
      {children}
    </Content>
  </Pressable>
);

function Content({
  busy,
  textStyle,
  children,
}: Pick<ButtonProps, 'busy' | 'textStyle' | 'children'>) {
  if (busy) return <ActivityIndicator color="white" />;
  if (typeof children !== 'string') return children;
  return <BaseText style={[styles.label, textStyle]}>{children}</BaseText>;
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.8 },
  label: { color: 'white', letterSpacing: 2, fontSize: 15, fontFamily: 'ProximaNova-Bold' },
});
