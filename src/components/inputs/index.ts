/** `older/` holds other components of some of these names. */
export { Input, type InputProps, inputStyles } from './Input';
export { PasswordInput } from './PasswordInput';
export { RaisedTextInput } from './RaisedTextInput';
export { TickBox } from './TickBox';
export { TruncatedTextInput } from './TruncatedTextInput';
export { ValidationError } from './ValidationError';
export { VALIDATOR_TYPE, type ValidationResult, validate } from './validate';
export * from './validationRules';
