import { VALIDATOR_TYPE, validate } from '@/components/inputs/validate';
import type { ValidatorConfig } from '@/components/inputs/validationRules';
import type { SignupForm } from '@/services/session/signIn';

/** What a visitor enters to sign up, as she reads it. */
export type SignUpEntries = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  /** DD/MM/YYYY */
  dob: string;
};

const { Required, NoCustomCharacters, NoSpaces, MinLength, Email, Password } = VALIDATOR_TYPE;
const { Date: ValidDate, NoFutureDate, MinYearsDifference } = VALIDATOR_TYPE;

type FieldRule = {
  placeholder: string;
  validators: readonly VALIDATOR_TYPE[];
  config?: ValidatorConfig;
};

export const BIRTH_DATE = {
  placeholder: 'DD/MM/YYYY',
  config: { dateFormat: 'DD/MM/YYYY', minYears: 16 },
} as const;

/** In the order in which their problems are told. */
export const SIGN_UP_FIELDS: Record<keyof SignUpEntries, FieldRule> = {
  firstName: {
    placeholder: 'First name',
    validators: [Required, NoCustomCharacters, MinLength],
    config: { minLength: 3 },
  },
  lastName: {
    placeholder: 'Last name',
    validators: [Required, NoCustomCharacters, NoSpaces, MinLength],
    config: { minLength: 3 },
  },
  email: { placeholder: 'Email address', validators: [Email, Required] },
  password: { placeholder: 'Password', validators: [Password, NoCustomCharacters, NoSpaces] },
  dob: { ...BIRTH_DATE, validators: [Required, ValidDate, NoFutureDate, MinYearsDifference] },
};

const problemsOf = (
  value: string,
  name: string,
  { validators, config }: Omit<FieldRule, 'placeholder'>,
  now: Date,
) => validate(value, validators, name, config, now).errors.map(({ error }) => `${name}: ${error}`);

/** What keeps an account from being made, a line for each rule that is broken. */
export const signUpProblems = (entries: SignUpEntries, now: Date) =>
  (Object.keys(SIGN_UP_FIELDS) as (keyof SignUpEntries)[]).flatMap((field) =>
    problemsOf(entries[field], SIGN_UP_FIELDS[field].placeholder, SIGN_UP_FIELDS[field], now),
  );

/** The same for a date of birth that is asked for alone. */
export const birthDateProblems = (date: string, now: Date) =>
  problemsOf(
    date,
    'Date of birth',
    { ...BIRTH_DATE, validators: [Required, ValidDate, MinYearsDifference] },
    now,
  );

/** 31/12/1999 as 1999-12-31. */
export const toServerDate = (date: string) => date.split('/').reverse().join('-');

export const signUpRequest = (entries: SignUpEntries, wantsNoMail: boolean): SignupForm => ({
  ...entries,
  dob: toServerDate(entries.dob),
  marketingEmails: !wantsNoMail,
});
