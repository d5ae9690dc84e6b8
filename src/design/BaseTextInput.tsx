import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';

export type BaseTextInputProps = ComponentPropsWithRef<typeof TextInput>;

/** The input behind every other text input of the app: the phone's font size setting does not scale it. */
export const BaseTextInput = (props: BaseTextInputProps) => (
  <TextInput {...props} allowFontScaling={false} />
);
