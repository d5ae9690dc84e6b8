/*
 * Adds a title, a suffix and an input mask to BaseTextInput, each of them optional. Every edit
 * goes through `change`, which hands the text straight on or, with a mask, first runs it through
 * `maskedText` together with the text entered before. A ref holds that earlier text, and an effect
 * brings it in line when the caller's value changes.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { pallette, Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { maskedText } from './inputMask';
import { Flex, Row, VerticalPadding } from './layout';
import { Text } from './texts';

export type TextInputProps = Omit<BaseTextInputProps, 'onBlur'> & {
  title?: string;
  suffix?: string;
  /** "11/11": two digits, a slash, two digits. `inputMask` knows all characters. */
  mask?: string;
  disabled?: boolean;
  onBlur?: () => void;
};

export function TextInput({
  title,
  suffix,
  mask,
  disabled,
  value,
  onChangeText,
  onBlur,
  style,
  ...props
}: TextInputProps) {
  const entered = useRef('');
  useEffect(() => {
    entered.current = value ?? '';
  }, [value]);

  const change = (text: string) => {
    if (!mask) return onChangeText?.(text);
    const masked = maskedText(mask, entered.current, text);
    // A null drops the edit: the ref keeps its text and the caller isn't told.
    if (masked === null) return;
    // Stored at once, so that a second edit before the next render starts from this text and not
    // from an older one.
    entered.current = masked;
    onChangeText?.(masked);
  };

  // Props behind the spread can't be replaced by the caller, while those before it, such as
  // `aria-label` and `editable`, can.
  const input = (
    <BaseTextInput
      aria-label={title}
      editable={!disabled}
      placeholderTextColor={pallette.brandGrey}
      {...props}
      value={value}
      onChangeText={change}
      onBlur={() => onBlur?.()}
      style={[
        Styles.textInput,
        styles.field,
        suffix !== undefined && Styles.textCenter,
        disabled && styles.disabled,
        style,
      ]}
    />
  );

  return (
    <>
      {title !== undefined && (
        <VerticalPadding>
          <Text style={[Styles.inputLabel, styles.title]}>{title}</Text>
        </VerticalPadding>
      )}
      {suffix === undefined ? (
        input
      ) : (
        <Row>
          <Flex>{input}</Flex>
          <Text>{suffix}</Text>
        </Row>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // A browser frames the field that has the focus, in black if it may choose.
  field: { outlineColor: PrimaryColour.ActiveBlue },
  disabled: { opacity: 0.5 },
  // The palette's own colour for labels is too pale to read.
  title: { color: pallette.brandNavyLight },
});
