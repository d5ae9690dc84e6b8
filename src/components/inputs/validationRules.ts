import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { regex } from '@/constants/regex';

export type ValidatorConfig = {
  minLength?: number;
  maxLength?: number;
  matchValue?: string;
  /** Of "DD", "MM", "YYYY" and what stands between them. */
  dateFormat?: string;
  minYears?: number;
};

type Value = string | null | undefined;

const customCharacters = /[©®\u{2000}-\u{3300}\u{1F000}-\u{1FBFF}]/u;

/** The start of the day that a text names, when it is written in the format to the letter. */
function readDay(text: Value, { dateFormat = 'MM/DD/YYYY' }: ValidatorConfig) {
  const pattern = dateFormat.replace('DD', 'dd').replace('YYYY', 'yyyy');
  const day = parse(text ?? '', pattern, new Date(0));
  return isValid(day) && format(day, pattern) === text ? day : null;
}

export const validationRuleRequired = (text: Value) => !!text;
export const validationRuleIsValidEmail = (text: Value) => regex.emailRegex.test(text ?? '');
export const validationRulePassword = (text: Value) => (text ?? '').length >= 8;

/** True when the text CONTAINS a space. */
export const validationRuleNoSpaces = (text: Value) => !!text?.includes(' ');
/** True when the text CONTAINS an emoji, a curly quote or another sign that names do without. */
export const validationRuleCustomCharacters = (text: Value) => customCharacters.test(text ?? '');

export const validationRuleMatch = (text: Value, { matchValue }: ValidatorConfig = {}) =>
  !matchValue || (text ?? '') === matchValue;
export const validationRuleMinLength = (text: Value, { minLength }: ValidatorConfig = {}) =>
  !minLength || (text ?? '').length >= minLength;
export const validationRuleMaxLength = (text: Value, { maxLength }: ValidatorConfig = {}) =>
  !maxLength || (text ?? '').length <= maxLength;

export const validationRuleDate = (text: Value, config: ValidatorConfig = {}) =>
  readDay(text, config) !== null;

export function validationRuleNoFutureDate(
  text: Value,
  config: ValidatorConfig = {},
  now = new Date(),
) {
  const day = readDay(text, config);
  return day !== null && day <= now;
}

export function validationRuleMinYearsDifference(
  text: Value,
  config: ValidatorConfig = {},
  now = new Date(),
) {
  if (!config.minYears) return true;
  const day = readDay(text, config);
  return day !== null && differenceInYears(now, day) >= config.minYears;
}
