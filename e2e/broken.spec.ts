/*
 * Checks that a screen whose code fails to load shows an error, lets her go back, and opens once
 * the file can be fetched.
 */
import { expect, test } from './fixtures';

test('a screen whose file does not arrive can be asked for again', async ({
  page,
  signIn,
  expectError,
}) => {
  expectError(/ERR_FAILED|ProfileScreen/);
  await signIn();
  await page.goto('/');
  const profile = page.getByTestId('profileBtn');
  await expect(profile).toBeVisible();

  await page.route(/ProfileScreen/, (route) => route.abort());
  await profile.click();
  await expect(page.getByText('We are experiencing issues at the moment.')).toBeVisible();
  await page.getByTestId('navBackBtn').last().click();
  await expect(profile).toBeVisible();

  await profile.click();
  // Lifted only after the second click, because "Try again" shows just when that attempt has
  // failed too.
  await page.unroute(/ProfileScreen/);
  await page.getByLabel('Try again').click();
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeVisible();
});
