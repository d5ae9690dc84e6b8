import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { hold } from './hold';

const dashboard = (page: Page) => page.getByRole('tab', { name: 'DASHBOARD' });
const alert = (page: Page, title: string) => page.getByRole('alertdialog', { name: title });

test('a session that has ended leads to the landing screen, with one message', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 401/);
  await signIn();
  await backend.expire('all');
  await page.goto('/');

  await expect(alert(page, 'Error')).toContainText('Session expired');
  await alert(page, 'Error').getByRole('button').click();
  await expect(page.getByText('Log in')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  const stored = await page.evaluate(() => Object.keys(localStorage));
  expect(stored.filter((key) => key.startsWith('secret.'))).toEqual([]);
});

test('a renewal without an answer costs no session', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of (401|503)/);
  await signIn();
  await page.goto('/');
  await expect(dashboard(page)).toBeVisible();
  // Or what the home screen still loads would get the answer that the next start is to get.
  await page.goto('about:blank');
  await backend.expire('identity');
  await backend.answer('/api/v1/refresh-token', { status: 503 });
  await page.goto('/');

  await alert(page, 'Error').getByRole('button').click();
  await alert(page, 'Technical issue').getByRole('button').click();
  await expect(dashboard(page)).toBeVisible();
  await page.getByTestId('profileBtn').click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Yes, log me out' }).click();
  await expect(page.getByTestId('landingScreen')).toBeVisible();
  const logOut = (await backend.requests('/rest-auth/logout/')).at(-1);
  expect(logOut).toMatchObject({ status: 200, member: 'member@example.com' });
});

test('a session that ends in the middle of a run leads to the landing screen, once', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 401/);
  await signIn();
  const release = await hold(page, '**/users/workouts/next-workout/');
  await page.goto('/');
  await expect(dashboard(page)).toBeVisible();
  await backend.expire('all');
  release();

  await expect(alert(page, 'Error')).toContainText('Session expired');
  await alert(page, 'Error').getByRole('button').click();
  await expect(page.getByTestId('landingScreen')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a start that fails in part says so and goes on', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500.*trainers/);
  await signIn();
  await backend.answer('/people/trainers/', { status: 500 });
  await page.goto('/');

  await alert(page, 'Error').getByRole('button').click();
  await alert(page, 'Technical issue').getByRole('button').click();
  await expect(dashboard(page)).toBeVisible();
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
});

for (const [where, width] of [
  ['', 390],
  [', in a window that is wider than a phone', 1200],
] as const) {
  test(`a link signs her in who registered on the web, and only once${where}`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    const phone = width > 500 ? page.frameLocator('iframe.phone') : page;
    await page.goto('/?registered_on_web=true&email=second@example.com&token=web-second');
    await expect(phone.getByText('All signed up!')).toBeVisible();
    await page.reload();
    await phone.getByTestId('profileBtn').click();
    await phone.getByRole('button', { name: 'Log Out' }).click();
    await phone.getByRole('button', { name: 'Yes, log me out' }).click();
    await expect(phone.getByTestId('landingScreen')).toBeVisible();
    await page.reload();
    await expect(phone.getByTestId('landingScreen')).toBeVisible();
    expect(
      page
        .frames()
        .map((frame) => frame.url())
        .join(),
    ).not.toContain('token');
  });
}
