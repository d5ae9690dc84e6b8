import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { saySelected } from '../saySelected';

export type ButtonTouchableProps = Omit<TouchableOpacityProps, 'onPress' | 'children'> & {
  onPress?: () => void;
  /** Shows that what the press has started still goes on; a further press does nothing. */
  busy?: boolean;
  children?: ReactNode;
};

type Props = ButtonTouchableProps & {
  buttonStyle: StyleProp<ViewStyle>;
  /** The colour of the sign that the button is busy. */
  color: string;
};

/** What all buttons of the kit have in common: how they take a press and what screen readers say. */
export const ButtonTouchable = ({
  onPress,
  disabled,
  busy,
  buttonStyle,
  color,
  children,
  role,
  'aria-selected': isSelected,
  ...props
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    role={role}
    activeOpacity={0.5}
    aria-busy={busy}
    {...saySelected(isSelected, role)}
    hitSlop={8}
    {...props}
    style={buttonStyle}
    disabled={disabled || busy}
    onPress={() => onPress?.()}
  >
    {busy ? (
      <>
        <View style={styles.hidden}>{children}</View>
        <ActivityIndicator size="small" color={color} style={StyleSheet.absoluteFill} />
      </>
    ) : (
      children
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // It still gives the button its width.
  hidden: { opacity: 0 },
});
