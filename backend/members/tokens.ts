import { randomUUID } from 'node:crypto';
import { sign, verify } from 'hono/jwt';
import { timeNow } from '../clock';
import type { Members, UserProfile } from './accounts';

/** In seconds. */
const LIFETIME = { identity: 60 * 60, refresh: 30 * 24 * 60 * 60 };
type Kind = keyof typeof LIFETIME;

// Nothing but demo data on the loopback address stands behind this key. It is fixed, so that a
// developer stays signed in when the back end restarts.
const KEY = 'the key of the local back end';
const ALGORITHM = 'HS256';

/** An identity token for an hour, and the refresh token that brings the next pair. */
export const issueTokens = async (members: Members, member: UserProfile) => ({
  idToken: await issueToken(members, 'identity', member),
  refreshToken: await issueToken(members, 'refresh', member),
});

const issueToken = (members: Members, kind: Kind, { id }: UserProfile) =>
  sign(
    {
      member: id,
      kind,
      round: members.round[kind],
      exp: Math.floor(timeNow() / 1000) + LIFETIME[kind],
      jti: randomUUID(),
    },
    KEY,
    ALGORITHM,
  );

/** The member a token was issued to; undefined when it is forged, expired or refused. */
export async function memberOfToken({ accounts, round }: Members, kind: Kind, token: string) {
  // The library would go by this machine's clock.
  const check = { alg: ALGORITHM, exp: false } as const;
  const claims = await verify(token, KEY, check).catch(() => undefined);
  if (claims?.kind !== kind || Number(claims.round) < round[kind]) return undefined;
  if (Number(claims.exp) * 1000 <= timeNow()) return undefined;
  return accounts.find(({ profile }) => profile.id === claims.member)?.profile;
}

/** The member named by "Bearer <identity token>" or "Token <legacy token>". */
export async function memberOfHeader(members: Members, authorization = '') {
  const [scheme, token = ''] = authorization.split(' ');
  if (scheme === 'Bearer') return memberOfToken(members, 'identity', token);
  if (scheme !== 'Token') return undefined;
  return members.accounts.find(({ legacyToken }) => legacyToken === token)?.profile;
}

/** Refuses the tokens of these kinds that were issued so far. */
export function refuseTokens({ round }: Members, kinds: Kind[]) {
  for (const kind of kinds) round[kind] += 1;
}
