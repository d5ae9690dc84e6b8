import type { ApiFailure } from '@/services/api/ApiClient';
import { fitnessApi } from '@/services/api/clients';
import { isRefusal } from '@/services/api/isRefusal';
import { type AuthenticationResult, saveCognitoRefreshToken } from '@/services/api/tokens';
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
  const [refusal, tokens] = await askForTokens('/api/v1/auth', { username, password });
  if (refusal) return { error: refusal };
  return enter(tokens, username);
}

/** Both are null when the account was made but its member could not come in. */
export async function registerAuth(
  form: SignupForm,
): Promise<[error: ApiFailure | null, signedIn: SignedIn | null]> {
  const [refusal, tokens] = await askForTokens('/api/v1/signup/', form);
  if (isRefusal(refusal)) return [refusal, null];
  // Although the answer was lost, the account may have been made.
  const entering = refusal ? loginAuth(form.email, form.password) : enter(tokens, form.email);
  const entered = await entering.catch(() => null);
  return entered && 'key' in entered ? [null, entered] : [refusal, null];
}

type Tokens = Partial<AuthenticationResult>;

async function askForTokens(
  path: string,
  payload: object,
): Promise<[refusal: ApiFailure, tokens: null] | [refusal: null, tokens: Tokens]> {
  const [refusal, response] = await fitnessApi.fetch<{ authenticationResult?: Tokens } | null>(
    path,
    { method: 'post', anonymous: true, payload },
  );
  return refusal ? [refusal, null] : [null, response?.data?.authenticationResult ?? {}];
}

async function enter(
  { idToken, refreshToken }: Tokens,
  username: string,
): Promise<SignedIn | { error: ApiFailure | null }> {
  const { error, user } = await getUser(idToken);
  if (!idToken || !user) return { error };
  await saveCognitoRefreshToken(refreshToken, username);
  return { key: idToken, user };
}
