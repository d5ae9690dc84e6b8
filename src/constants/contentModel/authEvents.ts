import type { ValueOf } from '../valueOf';

export const AMPLIFY_AUTH_RESULT = {
  SIGN_IN: 'signIn',
  SIGN_UP: 'signUp',
  SIGN_OUT: 'signOut',
  SIGN_IN_FAILURE: 'signIn_failure',
  COGNITO_HOSTED_UI: 'cognitoHostedUI',
  CONFIGURED: 'configured',
} as const;
export type AMPLIFY_AUTH_RESULT = ValueOf<typeof AMPLIFY_AUTH_RESULT>;
