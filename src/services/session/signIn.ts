import type { ApiFailure } from '@/services/api/ApiClient';
import { fitnessApi } from '@/services/api/clients';
import {
  type AuthenticationResult,
  COGNITO_REFRESH_TOKEN_KEY,
  replaceTokens,
  USERNAME,
} from '@/services/api/tokens';
import type { UserProfile } from '@/services/profile/UserProfile';
import { getUser } from './member';

/** The identity token with which a session starts, and its member. */
export type SignedIn = { key: string; user: UserProfile };

export type SignupForm = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  marketingEmails: boolean;
  /** YYYY-MM-DD */
  dob: string;
};

export async function loginAuth(
  username: string,
  password: string,
): Promise<SignedIn | { error: ApiFailure | null }> {
  const [error, signedIn] = await enter('/api/v1/auth', { username, password }, username);
  return signedIn ?? { error };
}

/** Both are null when the account was made but its member did not come back. */
export const registerAuth = (form: SignupForm) => enter('/api/v1/signup/', form, form.email);

async function enter(
  path: string,
  payload: object,
  username: string,
): Promise<[error: ApiFailure | null, signedIn: SignedIn | null]> {
  const [refusal, response] = await fitnessApi.fetch<{
    authenticationResult?: Partial<AuthenticationResult>;
  } | null>(path, { method: 'post', anonymous: true, payload });
  if (refusal) return [refusal, null];

  const { idToken, refreshToken } = response?.data?.authenticationResult ?? {};
  const { error, user } = await getUser(idToken);
  if (!idToken || !user) return [error, null];
  await replaceTokens(
    refreshToken ? { [COGNITO_REFRESH_TOKEN_KEY]: refreshToken, [USERNAME]: username } : {},
  );
  return [null, { key: idToken, user }];
}
