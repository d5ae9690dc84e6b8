import { makeQueryParams } from '@/helpers/requestParams';
import { randomText, sha256 } from '@/platform/crypto';
import { authConfig } from './authConfig';

const { oauth, userPoolWebClientId: client_id } = authConfig.Auth;

/** What proves that an answer belongs to the sign-in that was begun here. */
export type Proof = { state: string; verifier: string; challenge: string };

export async function makeProof(): Promise<Proof> {
  const verifier = randomText();
  return { state: randomText(), verifier, challenge: await sha256(verifier) };
}

export const signInAddress = (provider: string, { state, challenge }: Proof) =>
  `${oauth.domain}/oauth2/authorize?${makeQueryParams({
    response_type: oauth.responseType,
    client_id,
    redirect_uri: oauth.redirectSignIn,
    scope: oauth.scope.join(' '),
    identity_provider: provider,
    state,
    code_challenge: challenge,
    code_challenge_method: 'S256',
  })}`;

export const signOutAddress = () =>
  `${oauth.domain}/logout?${makeQueryParams({ client_id, logout_uri: oauth.redirectSignOut })}`;

/** What the hosted page has led back with; null for an address that does not answer this sign-in. */
export function readReturn(address: string, { state }: Proof) {
  const [page, query = ''] = address.split(/[?#]/);
  const answer = new URLSearchParams(query);
  if (page !== oauth.redirectSignIn || answer.get('state') !== state) return null;
  return {
    code: answer.get('code'),
    refusal: answer.get('error_description') ?? answer.get('error') ?? undefined,
  };
}

type TokenAnswer = { id_token?: string; refresh_token?: string; error_description?: string };

/** Exchanges the code for tokens. Fails when no answer comes. */
export async function fetchTokens(code: string, { verifier }: Proof): Promise<TokenAnswer> {
  const answer = await fetch(`${oauth.domain}/oauth2/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: makeQueryParams({
      grant_type: 'authorization_code',
      client_id,
      code,
      redirect_uri: oauth.redirectSignIn,
      code_verifier: verifier,
    }),
  });
  return answer.json();
}
