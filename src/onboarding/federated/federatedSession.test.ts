import { AMPLIFY_AUTH_RESULT } from '@/constants/contentModel';
import { alert } from '@/platform/alert';
import { announce } from '@/services/identity/identityEvents';
import { getUser } from '@/services/session/member';
import { federatedSignIn } from './federatedSession';

jest.mock('@/platform/alert');
jest.mock('@/services/session/member');

const signIn = { event: AMPLIFY_AUTH_RESULT.SIGN_IN, session: { idToken: 'identity' } } as const;
const fail = () => announce({ event: AMPLIFY_AUTH_RESULT.SIGN_IN_FAILURE, message: 'Not today.' });

test('a sign-in that ends after she has gone on opens no session, and leaves nobody waiting', () => {
  const leave = federatedSignIn.watch(() => {});
  announce({ event: 'codeReceived' });
  expect(federatedSignIn.isRunning()).toBe(true);
  leave();
  announce(signIn);
  expect(getUser).not.toHaveBeenCalled();
  expect(federatedSignIn.isRunning()).toBe(false);
});

test('the same failure is told once, and again when she has been away', () => {
  const leave = federatedSignIn.watch(() => {});
  fail();
  fail();
  expect(alert).toHaveBeenCalledTimes(1);
  leave();
  federatedSignIn.watch(() => {});
  fail();
  expect(alert).toHaveBeenCalledTimes(2);
});
