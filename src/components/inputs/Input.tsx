/*
 * Draws a text field in a bordered box, with an optional eye for hidden text, an optional suffix
 * and an error line below. The value belongs to the parent: typed text goes out through
 * onChangeText and comes back as a prop. Every edit, and the moment the field is left, also passes
 * through useFieldValidation, which reports results to the parent and decides which one is shown.
 * Focus and masking are the state the component holds itself.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type ViewStyle,
} from 'react-native';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { PRIMARY_THEME, SPACING } from '@/design/theme';
import { RevealButton } from './RevealButton';
import { sizedByText } from './sizedByText';
import { type FieldValidation, useFieldValidation } from './useFieldValidation';
import { ValidationError } from './ValidationError';

const { Primary, Grays } = PRIMARY_THEME.COLOUR;

export type InputProps = BaseTextInputProps &
  FieldValidation & {
    displayValidationErrors?: boolean;
    /** An error of the screen's own. It takes the place of the validators' errors, and waits until there are none. */
    customValidationError?: string;
    /** A unit or word behind the value. */
    suffixText?: string;
    /** Shows the suffix beside the placeholder too. */
    persistSuffix?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
  };

/** A text field in a box that can judge what is typed and show what is wrong with it. */
export function Input({
  ref,
  value = '',
  placeholder,
  validators,
  validatorConfig,
  onValidationStatusChange,
  forceValidation,
  validateOnExternalValueChange,
  validateOnBlurOnly,
  displayValidationErrors = true,
  customValidationError,
  secureTextEntry = false,
  suffixText,
  persistSuffix = false,
  onChangeText,
  onFocus,
  onBlur,
  containerStyle,
  style,
  ...props
}: InputProps) {
  const field = useRef<TextInput>(null);
  // The box needs the field for its own press handler, so the component keeps a ref and hands the
  // same TextInput to the caller's ref.
  useImperativeHandle(ref, () => field.current as TextInput);
  const [isFocused, setFocused] = useState(false);
  // Has an effect only together with secureTextEntry; otherwise the text is plain and no eye is
  // drawn.
  const [isMasked, setMasked] = useState(true);
  const { shown, onType, onLeave } = useFieldValidation({
    value,
    placeholder,
    validators,
    validatorConfig,
    onValidationStatusChange,
    forceValidation,
    validateOnExternalValueChange,
    validateOnBlurOnly,
  });
  // A custom error turns the shown state round. With a minimum length of 3, typing "ab" makes
  // shown invalid, so isValid becomes true here and nothing is drawn; "abc" makes shown valid, so
  // isValid becomes false and the custom text appears. This affects the display alone:
  // onValidationStatusChange still hears the validators' own result.
  const error = customValidationError
    ? { isValid: !shown.isValid, errors: [{ error: customValidationError }] }
    : shown;

  // A press on the padding or the suffix focuses the field, while the box itself stays out of the
  // tab order and is no accessibility element. Props spread into the field can replace the
  // placeholder colour, but not what is set after them, such as the value and the handlers.
  return (
    <>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => field.current?.focus()}
        style={[inputStyles.inputContainer, isFocused && styles.focused, containerStyle]}
      >
        <BaseTextInput
          placeholderTextColor={Grays.OriginalGray}
          {...props}
          ref={field}
          value={value}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry && isMasked}
          onChangeText={(text) => {
            // Judges the new text itself, because the value prop still holds the old one at this
            // point. Once the parent passes the text back, the hook's effect judges it again, so
            // one keystroke can report twice.
            onType(text);
            onChangeText?.(text);
          }}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            // Judges the current value prop, and does so only with validateOnBlurOnly.
            onLeave();
            onBlur?.(event);
          }}
          style={[
            inputStyles.input,
            styles.field,
            props.multiline && sizedByText,
            suffixText ? styles.beforeSuffix : styles.wide,
            style,
          ]}
        />
        {secureTextEntry && value !== '' && (
          <RevealButton
            isMasked={isMasked}
            onPress={() => setMasked(!isMasked)}
            maskedColor={Primary.Midnight}
            style={styles.eye}
          />
        )}
        {suffixText && (persistSuffix || value !== '') && (
          <AppText text={suffixText} fontSize={FONT_SIZE.M} style={styles.suffix} />
        )}
      </Pressable>
      {displayValidationErrors && <ValidationError {...error} />}
    </>
  );
}

export const inputStyles = StyleSheet.create({
  inputContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Grays.Gray,
    borderRadius: 5,
  },
  input: { ...Styles.text, fontSize: 16, color: Primary.Midnight },
});

/**
 * With a suffix the field is as wide as its text, so that the unit stands right behind the value
 * and the suffix takes the rest of the row. Without one, the field fills the row.
 */
const styles = StyleSheet.create({
  focused: { borderColor: Primary.ActiveBlue },
  // In a browser the box shows the focus, so the field need not.
  field: { padding: SPACING.Xs, outlineStyle: 'solid', outlineWidth: 0 },
  wide: { flex: 1, minWidth: 0 },
  beforeSuffix: { ...sizedByText, flexShrink: 1, paddingRight: SPACING.Xxxxs },
  suffix: { flex: 1, paddingRight: SPACING.Xs },
  eye: { paddingRight: SPACING.Xs },
});
