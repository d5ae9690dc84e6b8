import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';

export type BaseTextInputProps = ComponentPropsWithRef<typeof TextInput>;

/** The input behind every other text input of the app. The phone's font size setting scales it only on request. */
export const BaseTextInput = (props: BaseTextInputProps) => (
  <TextInput
    allowFontScaling={false}
    {...props}
    // An iPhone reads out a placeholder only while the field is empty.
    aria-label={props['aria-label'] ?? props.placeholder}
  />
);
