import { newPasswordRefusal } from './passwordRefusal';
import { newPasswordProblems } from './passwordRules';

test('all that is wrong with a new password is told at once', () => {
  expect(newPasswordProblems('12345', 'seven77', 'training2')).toEqual([
    'Invalid reset code.',
    'Please check password fields and and make sure that they are at least 8 characters long.',
    'Your entered passwords does not match.',
  ]);
  expect(newPasswordProblems('123456', 'training2', 'training2')).toEqual([]);
});

test.each([
  ['a password', { new_password2: ['Too common.'], token: ['x'] }, 'Too common.', 'passwords'],
  ['an unknown address', { email: ['Invalid value'] }, 'Invalid email address', undefined],
  ['too many tries', { non_field_errors: ['Wait.'], token: ['x'] }, 'Wait.', undefined],
  ['a code', { data: { token: ['x'] } }, 'Verification code is incorrect', 'code'],
  ['nothing known', null, 'Sorry something went wrong resetting your password.', undefined],
])('the server refuses %s', (_what, answer, message, wrong) => {
  expect(newPasswordRefusal(answer)).toEqual({ message, wrong });
});
