/*
 * Puts a text field inside PasswordField, which decides whether the text is masked.
 */
import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '@/design/legacy';
import { PasswordField } from '../../inputs/PasswordField';

type PasswordInputProps = TextInputProps & { secureIconSize?: number };

/**
 * `secureTextEntry` follows the spread, so a caller's own value can't override the eye.
 */
export const PasswordInput = ({ secureIconSize, style, ...props }: PasswordInputProps) => (
  <PasswordField eyeSize={secureIconSize} eyeRight={0}>
    {(isMasked) => (
      <TextInput {...props} secureTextEntry={isMasked} style={[styles.besideEye, style]} />
    )}
  </PasswordField>
);

const styles = StyleSheet.create({ besideEye: { paddingRight: 35 } });
