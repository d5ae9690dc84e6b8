/*
 * Draws a bordered password field whose text PasswordField hides or reveals: it holds the masked
 * state, places the eye and passes the state to the function that draws the field.
 */
import { StyleSheet } from 'react-native';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { Styles } from '@/design/styles';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { inputStyles } from './Input';
import { PasswordField } from './PasswordField';

/**
 * The autofill hint and the masking follow the spread props, so a caller cannot replace them; the
 * caller's style comes last and wins.
 */
export const PasswordInput = ({ style, ...props }: BaseTextInputProps) => (
  <PasswordField eyeRight={15}>
    {(isMasked) => (
      <BaseTextInput
        placeholderTextColor={GraysColour.OriginalGray}
        {...props}
        autoComplete="current-password"
        secureTextEntry={isMasked}
        style={[inputStyles.input, Styles.borderedGray, getSpacerStyles('p-xs'), styles.box, style]}
      />
    )}
  </PasswordField>
);

/**
 * The right padding keeps text from running under the eye: 15 from the edge plus the default size
 * of 24 takes 39 of the 50.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 5, paddingRight: 50, outlineColor: PrimaryColour.ActiveBlue },
});
