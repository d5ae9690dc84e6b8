import { expect, test } from './fixtures';

test('each tab keeps its place, and a press on the open tab leads to its first screen', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Planner');
  const tab = (name: string) => page.getByRole('tab', { name });
  const planner = page.getByText('Planner', { exact: true });
  await expect(planner).toBeVisible();

  await tab('WORKOUTS').click();
  await expect(planner).toBeHidden();
  await tab('DASHBOARD').click();
  await expect(planner).toBeVisible();
  await tab('DASHBOARD').click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  // The count comes with the profile, and the device keeps it.
  await expect(tab('COMMUNITY, 3 unread')).toBeVisible();
  await page.reload();
  await expect(tab('COMMUNITY, 3 unread')).toBeVisible();
});

test('a member logs out, and no token stays on the device', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/');
  await page.getByTestId('profileBtn').click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Stay logged in' }).click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Yes, log me out' }).click();
  await expect(page.getByTestId('landingScreen')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('landingScreen')).toBeVisible();
  const kept = await page.evaluate(() => Object.keys(localStorage).join());
  expect(kept).not.toMatch(/token/i);
});
