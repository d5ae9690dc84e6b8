import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { saySelected } from './saySelected';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The opacity while it is pressed. */
  activeOpacity?: number;
};

/** What can be pressed, whatever it looks like. It fades under the finger. */
export const Touchable = ({
  activeOpacity = 0.5,
  style,
  role = 'button',
  'aria-selected': isSelected,
  ...props
}: TouchableProps) => (
  <Pressable
    role={role}
    {...saySelected(isSelected, role)}
    {...props}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
