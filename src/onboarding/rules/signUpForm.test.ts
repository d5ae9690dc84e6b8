import { birthDateProblems, signUpProblems } from './signUpForm';

const now = new Date(2025, 2, 10, 12);
const valid = {
  firstName: 'Mary Ann',
  lastName: 'Lindqvist',
  email: 'mary@example.com',
  password: 'training1',
  dob: '10/03/2009',
};
const TOO_YOUNG = 'You must be at least 16 years old';

test('an untouched form tells all that is missing, in the order of its fields', () => {
  const untouched = { firstName: '', lastName: '', email: '', password: '', dob: '' };
  expect(signUpProblems(untouched, now)).toEqual([
    'First name: This field is required',
    'First name: Must be at least 3 characters long',
    'Last name: This field is required',
    'Last name: Must be at least 3 characters long',
    'Email address: Invalid email',
    'Email address: This field is required',
    'Password: Password is too short',
    'DD/MM/YYYY: This field is required',
    'DD/MM/YYYY: Invalid date (dd/mm/yyyy)',
    'DD/MM/YYYY: Invalid date (future date)',
    `DD/MM/YYYY: ${TOO_YOUNG}`,
  ]);
});

test.each([
  ['on her sixteenth birthday, with a space in her first name', {}, []],
  ['a day too early', { dob: '11/03/2009' }, [`DD/MM/YYYY: ${TOO_YOUNG}`]],
  [
    'with a space in her last name',
    { lastName: 'van Dyk' },
    ['Last name: Spaces in this field are not allowed'],
  ],
  [
    'with an emoji in her password',
    { password: 'training💪' },
    ['Password: Invalid characters found'],
  ],
])('she signs up %s', (_case, changes, problems) => {
  expect(signUpProblems({ ...valid, ...changes }, now)).toEqual(problems);
});

test('a date of birth that is asked for alone is called by its name', () => {
  expect(birthDateProblems('11/03/2009', now)).toEqual([`Date of birth: ${TOO_YOUNG}`]);
  expect(birthDateProblems('10/03/2009', now)).toEqual([]);
});
