export const SignUpText = {
  TITLE: 'Sign up',
  SUBTITLE: 'Create an account',
  AGREEMENT_INTRO: 'By continuing, I acknowledge that I have read and understood',
  USER_AGREEMENT: 'The App User Agreement',
  AND_THE: 'and the',
  PRIVACY_POLICY: 'Privacy policy',
  ONE_LAST_THING: 'One last thing',
  ALL_SIGNED_UP: 'All signed up!',
} as const;
