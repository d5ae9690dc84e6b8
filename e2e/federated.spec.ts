/*
 * Signs members in through the pages of Google and Apple, which open in a popup, and checks what
 * the app does with the outcome: a session, a renewal, a cancelled attempt or a new account that
 * still lacks a date of birth. `signInWith` returns once the popup has closed, so what follows
 * looks at the app's own page. The back end's journal shows how often tokens were fetched, and
 * `expire` makes them invalid at a chosen moment.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** Opens the page of Google or Apple and presses a button there. */
async function signInWith(page: Page, provider: string, choice: string) {
  // Listens before the click, since the popup may open before a later call could notice it. The
  // same holds for its closing below.
  const opened = page.waitForEvent('popup');
  await page.getByText(`Sign up with ${provider}`).click();
  const hosted = await opened;
  await expect(hosted.getByRole('heading')).toHaveText(`Sign in with ${provider}`);
  const closed = hosted.waitForEvent('close');
  await hosted.getByRole('button', { name: choice }).click();
  await closed;
}

async function tellBirthDate(page: Page) {
  await page.getByRole('button', { name: 'Date of birth' }).click();
  // Scrolls the list of years up by 1200 pixels to reach an earlier year. The browser stops at the
  // top, so a shorter list would end at its first entry.
  await page.getByRole('radiogroup', { name: 'Year' }).evaluate((list) => {
    list.scrollTop -= 30 * 40;
  });
  await page.getByRole('button', { name: 'Confirm' }).click();
}

// Makes one test for each provider; Apple's starts with the platform set in the address.
for (const [provider, start] of [
  ['Google', '/'],
  ['Apple', '/#platform=ios'],
] as const) {
  test(`a member signs in with ${provider}, and stays signed in`, async ({
    page,
    backend,
    expectError,
  }) => {
    expectError(/status of 401/);
    await page.goto(start);
    await signInWith(page, provider, 'member@example.com');
    await expect(page.getByTestId('dashboardScreen')).toBeVisible();
    // Exactly one exchange and one look at the member: a code that is redeemed twice would show
    // here.
    expect(await backend.requests('/oauth2/token')).toHaveLength(1);
    expect(await backend.requests('/api/v1/auth/me')).toHaveLength(1);

    // The page that is left must not renew it too.
    await page.goto('about:blank');
    // The refresh token stays valid, so the app can renew the session without asking her. A single
    // renewal is expected, even if several requests are refused at once.
    await backend.expire('identity');
    await page.goto(start);
    await expect(page.getByTestId('dashboardScreen')).toBeVisible();
    expect(await backend.requests('/api/v1/refresh-token')).toHaveLength(1);
  });
}

test('after a session that has expired nobody is signed in as its member', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 401/);
  await page.goto('/');
  // The screen has to be there first, so that there is a session to end. With both kinds of token
  // refused the app cannot renew it, and the reload brings up a message that she confirms.
  const endSession = async (screen: string) => {
    await expect(page.getByTestId(screen)).toBeVisible();
    await backend.expire('all');
    await page.reload();
    await page.getByRole('button', { name: 'OK' }).click();
  };
  await signInWith(page, 'Google', 'member@example.com');
  await endSession('dashboardScreen');
  // Another member who comes by e-mail changes nothing about that.
  await page.getByTestId('landingLoginBtn').click();
  await page.getByTestId('loginEmailInput').fill('second@example.com');
  await page.getByTestId('loginPWInput').fill('training1');
  await page.getByTestId('loginBtn').click();
  await endSession('allSignedUpScreen');
  await signInWith(page, 'Google', 'second@example.com');
  await expect(page.getByText('Hey, Noor!')).toBeVisible();
  // Keeps the pages that the browser opened at the provider. The logout has to come between the
  // two sign-ins, or the provider could carry on with the first member. The sign-in by e-mail
  // opens no such page.
  const pages = (await backend.requests()).filter(
    ({ api, method }) => api === 'identity' && method === 'GET',
  );
  expect(pages.map(({ path }) => path)).toEqual([
    '/oauth2/authorize',
    '/logout',
    '/oauth2/authorize',
  ]);
});

test('an answer that is not hers ends no sign-in', async ({ page, context }) => {
  await page.goto('/');
  const opened = page.waitForEvent('popup');
  await page.getByText('Sign up with Google').click();
  const hosted = await opened;
  // Comes back with a `state` that this sign-in did not hand out, while the real popup is still
  // open. The app must ignore it and go on waiting, so the choice made afterwards still counts.
  await (await context.newPage()).goto('/return.html?code=stolen&state=theirs');
  await hosted.getByRole('button', { name: 'member@example.com' }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('whoever closes the page or cancels stays where she is', async ({ page }) => {
  await page.goto('/');
  const opened = page.waitForEvent('popup');
  await page.getByText('Sign up with Google').click();
  // Closed without a choice. The next lines press the same button again, so the abandoned attempt
  // must not block a new one.
  await (await opened).close();

  await signInWith(page, 'Google', 'Cancel');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('You have not signed in with Google.');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
  await expect(page.getByText('Sign up with Google')).toBeVisible();
});

test('a new member tells her date of birth before anything is stored', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 400/);
  await page.goto('/');
  await signInWith(page, 'Google', 'new@example.com');
  await expect(page.getByText('One last thing')).toBeVisible();
  // Reads the names only, and only those with the prefix under which the tokens are kept.
  const stored = () =>
    page.evaluate(() => Object.keys(localStorage).filter((name) => name.startsWith('secret.')));
  expect(await stored()).toEqual([]);

  // Escape must not lead past this step; the button is still there to be pressed, and without a
  // date it brings up the message.
  await page.keyboard.press('Escape');
  await page.getByTestId('continueDOB').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Date of birth: This field is required');
  await alert.getByRole('button', { name: 'OK' }).click();

  await tellBirthDate(page);
  // Refuses the account once. The next press sends it again without a new choice of date, so the
  // form must have kept what she entered.
  await backend.answer('/api/v1/user/', { status: 400, body: { email: ['Not this one.'] } });
  await page.getByTestId('continueDOB').click();
  await expect(alert).toContainText('Not this one.');
  await alert.getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('continueDOB').click();
  await expect(page.getByText('All signed up!')).toBeVisible();
  expect(await stored()).toContain('secret.CognitoRefreshToken');
});

test('a new member whose sign-in has run out signs in once more', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 401/);
  await page.goto('/');
  await signInWith(page, 'Google', 'new@example.com');
  await tellBirthDate(page);
  // The token runs out after the sign-in but before the account is made, so the refusal comes at
  // 'continue'. She then starts over and gives her date again.
  await backend.expire('identity');
  await page.getByTestId('continueDOB').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Session expired');
  await alert.getByRole('button', { name: 'OK' }).click();

  await signInWith(page, 'Google', 'new@example.com');
  await tellBirthDate(page);
  await page.getByTestId('continueDOB').click();
  await expect(page.getByText('All signed up!')).toBeVisible();
});
