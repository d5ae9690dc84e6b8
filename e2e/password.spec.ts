import { expect, test } from './fixtures';

test('a member who has forgotten her password sets a new one', async ({ page, expectError }) => {
  expectError(/status of 400/);
  await page.goto('/');
  await page.getByTestId('landingLoginBtn').click();
  await page.getByTestId('loginEmailInput').fill('member@example.com');
  await page.getByTestId('forgotPasswordBtn').click();
  await page.getByTestId('forgotPasswordSubmitBtn').click();

  const code = page.getByTestId('verificationCodeInput');
  const password = page.getByTestId('passwordFirstInstanceInput');
  const confirmation = page.getByTestId('passwordSecondInstanceInput');
  const send = page.getByTestId('confirmPasswordSubmitBtn');
  const alert = page.getByRole('alertdialog');
  const ok = alert.getByRole('button', { name: 'OK' });
  await code.fill('12345');
  await password.fill('seven77');
  await confirmation.fill('training2');
  await send.click();
  await expect(alert).toContainText(
    /Invalid reset code\..*at least 8 characters long\..*passwords does not match\./s,
  );
  await ok.click();

  await code.fill('999999');
  await expect(password).toBeFocused();
  await password.fill('training2');
  await send.click();
  await expect(alert).toContainText('Verification code is incorrect');
  await ok.click();
  await expect(code).toHaveValue('');
  await expect(password).toHaveValue('training2');

  await code.fill('123456');
  await send.click();
  await expect(page.getByText('Password was reset successfully!')).toBeVisible();
  await page.getByTestId('passwordResetLoginBtn').click();
  await expect(page.getByTestId('loginEmailInput')).toHaveValue('member@example.com');
  await page.getByTestId('loginPWInput').fill('training2');
  await page.getByTestId('loginBtn').click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});
