import { expect, test } from './fixtures';

test('the walk through the dashboard leads back to the tutorials, or home', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=ChooseTutorial');
  await expect(page.getByText('Strong From Start Guide')).toBeVisible();
  await page.getByText('Dashboard', { exact: true }).click();
  await page.getByRole('link', { name: 'Skip' }).click();
  await expect(page.getByTestId('tutorialScreen')).toBeHidden();
  await expect(page.getByText('Choose Tutorial')).toBeVisible();

  await page.goto('/?link=Tutorial');
  for (const name of ["Let's Go!", 'Next', 'Next', 'Next']) {
    await page.getByRole('button', { name }).click();
  }
  await expect(page.getByText('Quick Access Button')).toBeVisible();
  await expect(page.getByTestId('waterTracker')).toBeDisabled();
  await page.getByRole('button', { name: 'Finish' }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('her trainer greets a new member on the way to her first week', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/?link=HealthKitSetup');
  await page.getByRole('link', { name: 'Not now' }).click();
  await expect(page.getByText('Creating Your Program')).toBeVisible();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});
