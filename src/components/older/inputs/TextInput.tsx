import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput as TextInputRef,
  View,
  type ViewStyle,
} from 'react-native';
import { TextInput as KitInput, type TextInputProps as KitInputProps } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { growing } from './growing';

export type TextInputProps = KitInputProps & {
  /** Takes the place of the field. */
  input?: ReactNode;
  innerRef?: Ref<TextInputRef>;
  /** Lets the field grow with its text. */
  useAutoGrowing?: boolean;
  iconRight?: ReactNode;
  iconRightStyle?: StyleProp<ViewStyle>;
};

/** A field with room for an icon at its right end. */
export const TextInput = ({
  input,
  innerRef,
  useAutoGrowing,
  iconRight,
  iconRightStyle,
  style,
  ...props
}: TextInputProps) => (
  <View style={Styles.justifyCenter}>
    {input ?? (
      <KitInput
        {...props}
        ref={innerRef}
        style={[useAutoGrowing && growing, !!iconRight && styles.besideIcon, style]}
      />
    )}
    {iconRight && <View style={[styles.iconRight, iconRightStyle]}>{iconRight}</View>}
  </View>
);

const styles = StyleSheet.create({
  besideIcon: { paddingRight: 30 },
  iconRight: { position: 'absolute', right: 0 },
});
