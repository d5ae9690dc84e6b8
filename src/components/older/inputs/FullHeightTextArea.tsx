/*
 * Lays a text field over the full height of its parent, with an optional icon on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput, type TextInputProps } from '@/design/legacy';

type FullHeightTextAreaProps = TextInputProps & {
  /** In the upper left corner. */
  icon?: ReactNode;
  /** Takes the place of the field. */
  input?: ReactNode;
};

/**
 * `style` and the other props go to the built-in field, so they have no effect when `input` is
 * given.
 */
export const FullHeightTextArea = ({ icon, input, style, ...props }: FullHeightTextAreaProps) => (
  <View style={styles.full}>
    {icon && <View style={styles.icon}>{icon}</View>}
    {input ?? <TextInput {...props} style={[styles.full, style]} />}
  </View>
);

const styles = StyleSheet.create({
  full: { height: '100%' },
  icon: { position: 'absolute', top: 5, left: 0 },
});
