import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { type Env, type Feature, signedIn } from '../feature';
import { keepPicture } from '../uploads/keepPicture';
import { changeProfile } from './changeProfile';
import { isPassword } from './password';
import { issueTokens, memberOfToken } from './tokens';

const fitness = new Hono<Env>();
const rest = new Hono<Env>();
export const members: Feature = { fitness, rest };

fitness.post('/api/v1/auth', async (c) => {
  const { username = '', password = '' } = await c.req.json();
  const account = c.var.data.members.accounts.find(
    ({ profile }) => profile.email.toLowerCase() === username.toLowerCase(),
  );
  if (!account || !isPassword(password, account.password)) {
    return c.json({ non_field_errors: ['The e-mail address or the password is wrong.'] }, 400);
  }
  return c.json({ authenticationResult: await issueTokens(c.var.data.members, account.profile) });
});

fitness.get('/api/v1/auth/me', (c) => c.json({ user: signedIn(c) }));

fitness.post('/api/v1/refresh-token', async (c) =>
  c.json({ authenticationResult: await refreshTokens(c) }),
);

// Members who came with a legacy token swap it for a pair that works like that of the others.
fitness.post('/token-swap', async (c) =>
  c.json(legacyPair(await issueTokens(c.var.data.members, signedIn(c)))),
);
fitness.post('/refresh-token', async (c) => c.json(legacyPair(await refreshTokens(c))));

const legacyPair = ({ idToken, refreshToken }: Awaited<ReturnType<typeof issueTokens>>) => ({
  authToken: idToken,
  refreshToken,
});

async function refreshTokens(c: Context<Env>) {
  const { refreshToken = '' } = await c.req.json();
  const { members } = c.var.data;
  const member = await memberOfToken(members, 'refresh', refreshToken);
  if (!member) throw new HTTPException(401, { message: 'Please sign in again.' });
  return issueTokens(members, member);
}

rest.get('/rest-auth/user/', (c) => c.json(signedIn(c)));

rest.patch('/rest-auth/user/', async (c) => {
  const member = signedIn(c);
  const { profile_image } = await c.req.parseBody();
  if (profile_image instanceof File) {
    member.profile_image = keepPicture(c.var.data.uploads, profile_image);
    return c.json(member);
  }

  // The app reports its unread notifications under the singular name.
  const { num_notification = member.num_notifications, ...wishes } = await c.req.json();
  const refused = changeProfile(c.var.data.members.accounts, member, wishes);
  if (refused) return c.json(refused, 400);
  member.num_notifications = num_notification;
  return c.json(member);
});

// Tokens carry all that a session needs, so there is nothing to end here.
rest.post('/rest-auth/logout/', (c) => {
  signedIn(c);
  return c.json({ detail: 'Signed out.' });
});
