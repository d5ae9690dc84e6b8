import { getAuthToken, getCognitoToken, OLD_AUTH_TOKEN_KEY } from '@/services/api/tokens';

export type AuthCredential = {
  /** The whole value of "Authorization"; null when nobody is signed in. */
  idToken: string | null;
};

/** The stored credential for a direct request. It never fails. */
export async function getLoginCredentials(): Promise<AuthCredential> {
  try {
    const identityToken = await getCognitoToken();
    if (identityToken) return { idToken: `Bearer ${identityToken}` };
    const legacyToken = (await getAuthToken()) ?? (await getAuthToken(OLD_AUTH_TOKEN_KEY));
    return { idToken: legacyToken && `Token ${legacyToken}` };
  } catch {
    return { idToken: null };
  }
}
