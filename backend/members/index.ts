/*
 * Answers the requests about members on two routers, one for the fitness API and one for the REST
 * API. Both work on the members held in the request's data. Sign-in, sign-up, refresh and token
 * swap end in a new pair from issueTokens, while profile edits go through changeProfile, which
 * alters the member in place. Refused input comes back as 400 with its reasons listed by field, a
 * refresh token that does not hold as 401.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { type Env, type Feature, signedIn } from '../feature';
import { keepPicture } from '../uploads/keepPicture';
import { findAccount } from './accounts';
import { changeProfile } from './changeProfile';
import { hashPassword, isPassword } from './password';
import { type SignUpForm, signUp } from './signUp';
import { issueTokens, memberOfToken } from './tokens';

const fitness = new Hono<Env>();
const rest = new Hono<Env>();

/** No mail leaves this machine, so every member gets the same code. */
const RESET_CODE = '123456';

export const members: Feature = { fitness, rest };

fitness.post('/api/v1/auth', async (c) => {
  const { username = '', password = '' } = await c.req.json();
  const { members } = c.var.data;
  const account = findAccount(members, username);
  // An unknown address and a wrong password give the same answer, so it does not tell which of the
  // two it was.
  if (!account || !isPassword(password, account.password)) {
    return c.json({ non_field_errors: ['The e-mail address or the password is wrong.'] }, 400);
  }
  return c.json({ authenticationResult: await issueTokens(members, account.profile) });
});

fitness.post('/api/v1/signup/', async (c) => {
  const { members } = c.var.data;
  const form: SignUpForm = await c.req.json();
  // Has to come before signUp, which adds the account without looking for a duplicate.
  if (findAccount(members, form.email)) {
    return c.json({ email: ['Another member already uses this e-mail address.'] }, 400);
  }
  const profile = signUp(members, form);
  return c.json({ authenticationResult: await issueTokens(members, profile) });
});

fitness.get('/api/v1/auth/me', (c) => c.json({ user: signedIn(c) }));

fitness.patch('/api/v1/user/', async (c) => {
  const member = signedIn(c);
  const refused = changeProfile(c.var.data.members.accounts, member, await c.req.json());
  // On success changeProfile gives undefined and has already changed the member, so she can be
  // sent as she is.
  return refused ? c.json(refused, 400) : c.json(member);
});

// The answer does not tell whether there is such a member.
fitness.post('/api/v1/forgot-password/', async (c) => {
  const { username = '' } = await c.req.json();
  const account = findAccount(c.var.data.members, username);
  if (account) account.resetCode = RESET_CODE;
  return c.json({});
});

fitness.post('/api/v1/confirm-forgot-password/', async (c) => {
  const { username = '', code, password } = await c.req.json();
  const account = findAccount(c.var.data.members, username);
  // The first half matters: with no code pending, a body without a code would otherwise compare
  // undefined with undefined and pass.
  if (!account?.resetCode || account.resetCode !== code) {
    return c.json({ token: ['This code is not valid.'] }, 400);
  }
  account.password = hashPassword(password);
  // A code works once; the next reset needs a new request for one.
  account.resetCode = undefined;
  return c.json({});
});

fitness.post('/api/v1/refresh-token', async (c) =>
  c.json({ authenticationResult: await refreshTokens(c) }),
);

// Members who came with a legacy token swap it for a pair that works like that of the others.
fitness.post('/token-swap', async (c) =>
  c.json(legacyPair(await issueTokens(c.var.data.members, signedIn(c)))),
);
fitness.post('/refresh-token', async (c) => c.json(legacyPair(await refreshTokens(c))));

/**
 * The same two tokens as elsewhere, with idToken under the name authToken.
 */
const legacyPair = ({ idToken, refreshToken }: Awaited<ReturnType<typeof issueTokens>>) => ({
  authToken: idToken,
  refreshToken,
});

/**
 * Goes by the refresh token alone; other fields in the body are not read. It throws instead of
 * returning an answer, because both callers wrap its result in a body of their own.
 */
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
  // A picture comes as a form. For a JSON body parseBody gives an empty object, so the request
  // falls through to the JSON branch.
  if (profile_image instanceof File) {
    member.profile_image = keepPicture(c.var.data.uploads, profile_image);
    return c.json(member);
  }

  // The app reports its unread notifications under the singular name too.
  const { num_notification, num_notifications = num_notification, ...wishes } = await c.req.json();
  const refused = changeProfile(c.var.data.members.accounts, member, wishes);
  if (refused) return c.json(refused, 400);
  // Set here because changeProfile would drop the count, and only after its refusal, so that a
  // refused request changes nothing. With ?? a count of 0 is kept; the old one stays only when
  // neither name brought a value.
  member.num_notifications = num_notifications ?? member.num_notifications;
  return c.json(member);
});

// Tokens carry all that a session needs, so there is nothing to end here.
rest.post('/rest-auth/logout/', (c) => {
  signedIn(c);
  return c.json({ detail: 'Signed out.' });
});
