/*
 * Checks validate, which runs a list of validators over one text and gathers their errors. Birth
 * dates go through four validators together and are judged by the first error, the one a field
 * displays. The other rules are run one at a time with their own configuration. The last test
 * covers the full list of errors and their order.
 */
import { VALIDATOR_TYPE as V, type ValidationResult, validate } from './validate';
import type { ValidatorConfig } from './validationRules';

/**
 * Months count from 0, so this is 20 May 2026. Passing it in keeps the age and future-date cases
 * from depending on the day the tests run.
 */
const now = new Date(2026, 4, 20, 9, 30);
const dayFirst: ValidatorConfig = { dateFormat: 'DD/MM/YYYY', minYears: 16 };
const birthDate = [V.Required, V.Date, V.NoFutureDate, V.MinYearsDifference];

const firstError = ({ errors }: ValidationResult) => errors[0]?.error;

// The last cases lie around the limits. 20/05/2026 is today, so it is not in the future but fails
// the age check. Someone born on 21/05/2010 turns 16 tomorrow and is refused, while 20/05/2010 is
// exactly 16 years ago and passes.
test.each([
  ['', 'This field is required'],
  ['31/02/1990', 'Invalid date (dd/mm/yyyy)'],
  ['5/11/1990', 'Invalid date (dd/mm/yyyy)'],
  ['05-11-1990', 'Invalid date (dd/mm/yyyy)'],
  ['05/11/1990 ', 'Invalid date (dd/mm/yyyy)'],
  ['21/05/2026', 'Invalid date (future date)'],
  ['20/05/2026', 'You must be at least 16 years old'],
  ['21/05/2010', 'You must be at least 16 years old'],
  ['20/05/2010', undefined],
  ['05/11/1990', undefined],
])('a birth date "%s" says: %s', (text, error) => {
  expect(firstError(validate(text, birthDate, 'DD/MM/YYYY', dayFirst, now))).toBe(error);
});

// Some cases fix less obvious rules. Without a dateFormat the month comes first. Four emoji pass
// as a password because each takes two UTF-16 units, which makes a length of 8. The curly
// apostrophe is refused where the straight one passes, and a tab is not a space. A missing
// maxLength or an empty matchValue lets the text through.
test.each<[V, string, ValidatorConfig, boolean]>([
  [V.Date, '12/31/1990', {}, true],
  [V.Date, '31/12/1990', {}, false],
  [V.Email, 'ana.silva+gym@mail.gym.example.co', {}, true],
  [V.Email, 'ana@mail.c', {}, false],
  [V.Email, 'ana@mail.museum', {}, false],
  [V.Email, 'ana@mail', {}, false],
  [V.Email, 'ana@mail.c_m', {}, false],
  [V.Password, 'eight888', {}, true],
  [V.Password, 'seven77', {}, false],
  [V.Password, '💪💪💪💪', {}, true],
  [V.NoCustomCharacters, 'Zoé O\u2019Neill', {}, false],
  [V.NoCustomCharacters, "Zoé O'Neill", {}, true],
  [V.NoCustomCharacters, 'Zoé 🥑', {}, false],
  [V.NoSpaces, 'two words', {}, false],
  [V.NoSpaces, 'two\twords', {}, true],
  [V.MinLength, 'ab', { minLength: 3 }, false],
  [V.MinLength, '', { minLength: 0 }, true],
  [V.MaxLenght, 'abcd', { maxLength: 3 }, false],
  [V.MaxLenght, 'abcd', {}, true],
  [V.Match, 'Secret', { matchValue: 'secret' }, false],
  [V.Match, 'Secret', { matchValue: '' }, true],
])('%s of "%s" with %j: %s', (validator, text, config, isValid) => {
  expect(validate(text, [validator], '', config, now).isValid).toBe(isValid);
});

// "a b" is not empty, so Required adds nothing. The other three fail and are listed in the order
// the validators were given, not just up to the first failure.
test('every failed validator is listed, under the name of the field', () => {
  const { errors } = validate('a b', [V.Email, V.Required, V.NoSpaces, V.MinLength], 'Email', {
    minLength: 5,
  });
  expect(errors).toEqual([
    { placeholder: 'Email', error: 'Invalid email' },
    { placeholder: 'Email', error: 'Spaces in this field are not allowed' },
    { placeholder: 'Email', error: 'Must be at least 5 characters long' },
  ]);
});
