export const LandingText = {
  SIGN_UP_WITH_EMAIL: 'Sign up with email',
  TERMS_INTRO: 'By signing up you agree to our',
  TERMS: 'Terms of Service',
  PRIVACY: 'Privacy Policy',
  LOGIN_TITLE: 'LOG IN',
  OR: 'OR',
  invalidFields: (names: string[]) => `Please enter a valid ${names.join(' & ')}`,
} as const;
