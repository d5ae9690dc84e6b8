import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const openLogin = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('landingLoginBtn').click();
};

const logIn = async (page: Page, email: string, password: string) => {
  await page.getByTestId('loginEmailInput').fill(email);
  await page.getByTestId('loginPWInput').fill(password);
  await page.getByTestId('loginBtn').click();
};

const closeAlert = async (page: Page, text: string) => {
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'OK' }).click();
};

test('the slides turn by a swipe', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByLabel('Step 1 of 4')).toBeVisible();
  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(100, 300, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByLabel('Step 2 of 4')).toBeVisible();
  await expect(page.getByText('A coach in your ear')).toBeInViewport({ ratio: 1 });
});

test('a member logs in, and is still signed in after a reload', async ({ page, backend }) => {
  await openLogin(page);
  await logIn(page, 'member@example', 'short');
  await closeAlert(page, 'Please enter a valid email & password');
  expect(await backend.requests('/api/v1/auth')).toEqual([]);

  await logIn(page, 'member@example.com', 'training1');
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  expect(await backend.requests('/api/v1/auth')).toHaveLength(1);
});

test('a refused log-in says why and keeps what was typed', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of (400|500).*auth/);
  await openLogin(page);
  await backend.answer('/api/v1/auth', {
    status: 400,
    body: { non_field_errors: ['Too many attempts. Wait a minute.'] },
  });
  await logIn(page, 'member@example.com', 'training1');
  await closeAlert(page, 'Too many attempts. Wait a minute.');

  await backend.answer('/api/v1/auth', { status: 500 });
  await page.getByTestId('loginBtn').click();
  await closeAlert(page, 'Sorry, an error occurred trying to log you in. Please try again');
  await expect(page.getByTestId('loginEmailInput')).toHaveValue('member@example.com');
});

test('the sheet stays while a log-in runs', async ({ page, backend }) => {
  await openLogin(page);
  await backend.answer('/api/v1/auth', { delayMs: 1000 });
  await logIn(page, 'member@example.com', 'training1');
  await page.getByTestId('loginFormCloseBtn').click();
  await expect(page.getByTestId('loginScreen')).toBeVisible();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('from the log-in sheet to the password reset and back', async ({ page }) => {
  await openLogin(page);
  await page.getByTestId('loginEmailInput').fill('member@example.com');
  await page.getByTestId('forgotPasswordBtn').click();
  await expect(page.getByTestId('forgotPasswordEmailInput')).toHaveValue('member@example.com');
  await page.getByText('Back', { exact: true }).click();

  await expect(page.getByTestId('loginEmailInput')).toHaveValue('member@example.com');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('loginScreen')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('landingScreen')).toBeVisible();
});

test('Google and Apple show where the server turns them on', async ({ page, backend }) => {
  const maintenanceMode = { isGoogleSsoEnabled: false, isAppleSsoEnabled: true };
  const onlyApple = { body: { slides: [], maintenanceMode }, times: 4 };
  await backend.answer('/onboarding/slides', onlyApple);

  await openLogin(page);
  await expect(page.getByTestId('loginEmailInput')).toBeVisible();
  await expect(page.getByText('OR', { exact: true })).toBeHidden();

  await page.goto('/?platform=ios');
  await expect(page.getByText('Sign up with Apple')).toBeVisible();
  await expect(page.getByText('Sign up with Google')).toBeHidden();
  await page.getByTestId('landingLoginBtn').click();
  await expect(page.getByText('OR', { exact: true })).toBeVisible();
});
