export const AUTHENTICATION_TEXT = {
  LOG_IN_WITH_APPLE: 'Log in with Apple',
  SIGN_UP_WITH_APPLE: 'Sign up with Apple',
  LOG_IN_WITH_GOOGLE: 'Log in with Google',
  SIGN_UP_WITH_GOOGLE: 'Sign up with Google',
} as const;
