import { profileFormError, refusalText } from './profileForm';

const form = {
  first_name: 'Maya',
  last_name: 'Lindqvist',
  date_of_birth: '1993-04-12',
  email: 'maya@example.com',
};

test.each([
  [{}, undefined],
  [{ first_name: '', last_name: '' }, 'Please enter your first name'],
  [{ last_name: '', email: '' }, 'Please enter your last name'],
  [{ date_of_birth: '1993-4-12' }, 'Please enter your date of birth'],
  [{ email: 'maya @example.com' }, 'Please enter a valid email address'],
  [{ email: 'maya@example.fitness' }, undefined],
])('%j: %s', (changes, error) => {
  expect(profileFormError({ ...form, ...changes }, 'maya@example.fitness')).toBe(error);
});

test.each([
  [{ data: { email: ['Taken.', 'Too long.'] } }, 'Taken., Too long.'],
  [{ data: null }, 'Request Failed. Could not update at the moment.'],
  [new Error('offline'), 'Request Failed. Could not update at the moment.'],
])('a refusal %j reads "%s"', (failure, text) => {
  expect(refusalText(failure)).toBe(text);
});
