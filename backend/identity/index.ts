/*
 * Plays through an OAuth sign-in with a code and PKCE. The authorize page lists the accounts, each
 * link takes its own code back to the app, and the token route trades that code for tokens.
 * Between the two requests the codes wait in the shared data. A member without an account is
 * signed up at the exchange, not when the page opens.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { Env, Feature } from '../feature';
import { findAccount, type Members } from '../members/accounts';
import { signUp } from '../members/signUp';
import { issueTokens } from '../members/tokens';
import { issueCode, redeemCode } from './codes';
import { errorPage, signInPage } from './pages';

const routes = new Hono<Env>();

/** Plays the hosted service on whose page members sign in with Google or Apple. */
export const identity: Feature = { identity: routes };

const CLIENT = 'rivazuru-app';
/** The app on a phone, and its page on this machine. */
const RETURN =
  /^(rivazuru:\/\/signed-in|https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/return\.html)$/;

const PROVIDERS: Record<string, string> = { Google: 'Google', SignInWithApple: 'Apple' };

/** She has an account with Google and Apple, and none here before she first signs in. */
const NEW_MEMBER = 'new@example.com';

/**
 * The pattern has to match the whole address, so one with a query or another path is refused. The
 * authorize route relies on this when it appends its own question mark.
 */
const isKnown = (clientId = '', address = '') => clientId === CLIENT && RETURN.test(address);

routes.get('/oauth2/authorize', (c) => {
  const { client_id, redirect_uri, state = '', code_challenge, ...wish } = c.req.query();
  const provider = PROVIDERS[wish.identity_provider ?? ''];
  // This check comes first and answers with a page of its own, because an unknown address must not
  // be led back to, not even with an error.
  if (!client_id || !redirect_uri || !isKnown(client_id, redirect_uri)) {
    return c.html(errorPage('Nobody here knows the app that has sent you.'), 400);
  }
  if (!provider || !code_challenge || wish.code_challenge_method !== 'S256') {
    return c.html(errorPage('The app has not said how it wants you to sign in.'), 400);
  }

  const { members, signInCodes } = c.var.data;
  const back = (answer: Record<string, string>) =>
    `${redirect_uri}?${new URLSearchParams({ ...answer, state })}`;
  // Once the new member has signed up, her address is among the accounts as well, and the set
  // keeps it from being listed twice.
  const emails = new Set([...members.accounts.map(({ profile }) => profile.email), NEW_MEMBER]);
  const accounts = [...emails].map((email) => {
    const wanted = { email, clientId: client_id, redirectUri: redirect_uri };
    // The choice is a plain link, so each listed account needs its code before she picks one. The
    // code is tied to the client, the return address and the challenge, which the exchange
    // compares again.
    const code = issueCode(signInCodes, { ...wanted, challenge: code_challenge });
    return { label: email, address: back({ code }) };
  });
  const cancel = back({
    error: 'access_denied',
    error_description: `You have not signed in with ${provider}.`,
  });
  return c.html(signInPage(provider, accounts, cancel));
});

routes.post('/oauth2/token', async (c) => {
  const form = new URLSearchParams(await c.req.text());
  const { members, signInCodes } = c.var.data;
  // With another grant type redeemCode is not called, so the request does not use up the code.
  const email =
    form.get('grant_type') === 'authorization_code' ? redeemCode(signInCodes, form) : undefined;
  if (!email) {
    const error_description = 'This sign-in is not valid any more. Please try again.';
    return c.json({ error: 'invalid_grant', error_description }, 400);
  }
  const { idToken, refreshToken } = await issueTokens(members, memberOf(members, email));
  return c.json({
    id_token: idToken,
    access_token: idToken,
    refresh_token: refreshToken,
    token_type: 'Bearer',
    expires_in: 3600,
  });
});

routes.get('/logout', (c) => {
  const { client_id, logout_uri = '' } = c.req.query();
  return isKnown(client_id, logout_uri)
    ? c.redirect(logout_uri)
    : c.html(errorPage('Nobody here knows the app that has sent you.'), 400);
});

/**
 * A known address gets its existing profile unchanged. Only an unknown one is signed up, with a
 * fixed name and a random password that is not handed back to the caller.
 */
const memberOf = (members: Members, email: string) =>
  findAccount(members, email)?.profile ??
  signUp(members, {
    email,
    firstName: 'Iris',
    lastName: 'Okafor',
    password: randomUUID(),
    marketingEmails: false,
    // The providers don't tell it.
    dob: '',
  });
