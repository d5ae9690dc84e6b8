import { tokenStore } from './tokenStore';

/** The identity token, and what renews it: a refresh token together with the name its member signs in with. */
export const COGNITO_TOKEN_KEY = 'CognitoToken';
export const COGNITO_REFRESH_TOKEN_KEY = 'CognitoRefreshToken';
export const USERNAME = 'username';
/** The token of a member who registered on the web, as JSON: `{"idToken": "…"}`. */
export const AUTH_TOKEN_KEY = 'AuthToken';
/** The same, as earlier versions of the app stored it. */
export const OLD_AUTH_TOKEN_KEY = 'LoginCredentials';
/** The pair for which the fitness API swaps such a token. */
export const JWT_TOKEN_KEY = 'JwtAuthToken';
export const JWT_REFRESH_TOKEN_KEY = 'refreshToken';
/** The id of the member who is signed in with them. */
export const MEMBER_ID_KEY = 'MemberId';

/** What ends with the session. The name stays. */
export const SESSION_TOKEN_KEYS = [
  COGNITO_TOKEN_KEY,
  COGNITO_REFRESH_TOKEN_KEY,
  AUTH_TOKEN_KEY,
  OLD_AUTH_TOKEN_KEY,
  JWT_TOKEN_KEY,
  JWT_REFRESH_TOKEN_KEY,
  MEMBER_ID_KEY,
];

export type AuthenticationResult = { idToken: string; refreshToken: string };

export const getCognitoToken = () => tokenStore.getItem(COGNITO_TOKEN_KEY);
export const saveCognitoToken = (token: string) => tokenStore.setItem(COGNITO_TOKEN_KEY, token);

/** What a member signs in with takes the place of all that another one may have left. */
export async function replaceTokens(tokens: Record<string, string>) {
  const { session } = tokenStore;
  await tokenStore.removeItems(SESSION_TOKEN_KEYS);
  await tokenStore.setItems(tokens, session);
}

/** What renews the session of a member who has just signed in. Without it, what another one may have left still goes. */
export const saveCognitoRefreshToken = (refreshToken: string | undefined, username: string) =>
  replaceTokens(
    refreshToken ? { [COGNITO_REFRESH_TOKEN_KEY]: refreshToken, [USERNAME]: username } : {},
  );

/** The token of a member who registered on the web; null when there is none. */
export async function getAuthToken(key = AUTH_TOKEN_KEY) {
  const text = await tokenStore.getItem(key);
  if (text === null) return null;
  try {
    return sanitize(JSON.parse(text)?.idToken ?? '') || null;
  } catch {
    // The parser's own message would quote the token.
    throw new Error(`What is stored as ${key} is not JSON`);
  }
}
export const saveAuthToken = (token: string) =>
  tokenStore.setItem(AUTH_TOKEN_KEY, JSON.stringify({ idToken: sanitize(token) }));

/** The credential of the member who is signed in; null when nobody is. */
export const getStoredCredential = async () => (await getCognitoToken()) ?? (await getAuthToken());

/** A token without the scheme in front of it; null when nothing else is left. */
export const sanitize = (token: string) =>
  token
    .split(' ')
    .filter((word) => word !== 'Token')
    .at(-1) ?? null;
