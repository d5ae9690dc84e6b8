/** The inputs of the older screens. `@/components/inputs` holds other components of some of these names. */
export { FullHeightTextArea } from './FullHeightTextArea';
export { PasswordInput } from './PasswordInput';
export * from './plainInputs';
export { RaisedTextInput } from './RaisedTextInput';
export { TextInput, type TextInputProps } from './TextInput';
