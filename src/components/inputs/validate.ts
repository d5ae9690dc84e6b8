/*
 * Turns validator names into a verdict on one text, with a message for each rule that fails. A
 * table pairs a rule with its message, and each rule is handed the text, the config and the same
 * `now`. A failing rule doesn't stop the later ones, so a field can show several errors at once.
 */
import type { ValueOf } from '@/constants/valueOf';
import type { ValidatorConfig } from './validationRules';
import * as rules from './validationRules';

export const VALIDATOR_TYPE = {
  Required: 'required',
  Email: 'email',
  Password: 'password',
  Date: 'date',
  NoSpaces: 'no-spaces',
  NoCustomCharacters: 'no-custom-characters',
  Match: 'match',
  MinLength: 'minLength',
  MaxLenght: 'maxLength',
  NoFutureDate: 'no-future-date',
  MinYearsDifference: 'min-years-difference',
} as const;
export type VALIDATOR_TYPE = ValueOf<typeof VALIDATOR_TYPE>;

export type ValidationResult = {
  isValid: boolean;
  /** One for each validator that failed, in their order. */
  errors: { placeholder?: string; error: string }[];
};

type Validator = {
  passes: (text: string, config: ValidatorConfig, now: Date) => boolean;
  error: string | ((config: ValidatorConfig) => string);
};

const VALIDATORS: Record<VALIDATOR_TYPE, Validator> = {
  required: { passes: rules.validationRuleRequired, error: 'This field is required' },
  email: { passes: rules.validationRuleIsValidEmail, error: 'Invalid email' },
  password: { passes: rules.validationRulePassword, error: 'Password is too short' },
  date: { passes: rules.validationRuleDate, error: 'Invalid date (dd/mm/yyyy)' },
  'no-spaces': {
    // The rule is true when it finds a space, hence the negation: 'a b' gives true there and fails
    // here.
    passes: (text) => !rules.validationRuleNoSpaces(text),
    error: 'Spaces in this field are not allowed',
  },
  'no-custom-characters': {
    passes: (text) => !rules.validationRuleCustomCharacters(text),
    error: 'Invalid characters found',
  },
  match: { passes: rules.validationRuleMatch, error: 'Field values do not match' },
  minLength: {
    passes: rules.validationRuleMinLength,
    // The rule passes while `minLength` is absent or 0, so this message is built only with a real
    // number in it.
    error: ({ minLength }) => `Must be at least ${minLength} characters long`,
  },
  maxLength: {
    passes: rules.validationRuleMaxLength,
    error: ({ maxLength }) => `Must be not longer than ${maxLength} characters long`,
  },
  'no-future-date': {
    passes: rules.validationRuleNoFutureDate,
    error: 'Invalid date (future date)',
  },
  'min-years-difference': {
    passes: rules.validationRuleMinYearsDifference,
    error: ({ minYears }) => `You must be at least ${minYears} years old`,
  },
};

/** Holds a text against each validator. `placeholder` names the field in the errors. */
export function validate(
  value: string | null | undefined,
  validators: readonly VALIDATOR_TYPE[] = [],
  placeholder?: string,
  config: ValidatorConfig = {},
  now = new Date(),
): ValidationResult {
  // With 'ab', required and minLength 3, the first passes and 2 >= 3 fails, which leaves one
  // error. Comparing with false skips a name the table lacks, as that gives undefined. Null counts
  // as '', which a minLength of 3 also rejects.
  const errors = validators
    .map((name) => VALIDATORS[name])
    .filter((validator) => validator?.passes(value ?? '', config, now) === false)
    .map(({ error }) => ({
      placeholder,
      error: typeof error === 'string' ? error : error(config),
    }));
  return { isValid: errors.length === 0, errors };
}
