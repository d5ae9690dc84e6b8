import { expect, morning, test } from './fixtures';

test('a visitor is greeted, and her slides are asked for once', async ({ page, backend }) => {
  await page.goto('/');
  await expect(page.getByText('Every rep counts')).toBeVisible();
  await expect(page.getByText('Log in')).toBeVisible();
  expect(await backend.requests('/onboarding/slides')).toHaveLength(1);
});

test('the app opens although its slides are refused', async ({ page, backend, expectError }) => {
  expectError(/status of 500.*onboarding\/slides/);
  await backend.answer('/onboarding/slides', { status: 500 });
  await page.goto('/');
  await expect(page.getByText('Log in')).toBeVisible();
});

for (const [what, body] of [
  ['without slides', { maintenanceMode: null }],
  ['with null in every place', { slides: null, maintenanceMode: null }],
] as const) {
  test(`an answer to the slides that is ${what} keeps nobody out`, async ({
    page,
    backend,
    signIn,
  }) => {
    await backend.answer('/onboarding/slides', { status: 200, body, times: 9 });
    await page.goto('/');
    await expect(page.getByText('Log in')).toBeVisible();
    await signIn();
    await page.goto('/');
    await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
  });
}

test('maintenance keeps a member out, but not from her saved workouts', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();

  await backend.reset(morning);
  const maintenance = (message: string) => ({
    status: 200,
    body: {
      slides: [],
      maintenanceMode: { isEnabled: true, message, showOfflineWorkoutsBtn: true },
    },
  });
  await backend.answer('/onboarding/slides', maintenance('Back at noon, [firstName]!'));
  await page.reload();
  await expect(page.getByText('Back at noon, Maya!')).toBeVisible();
  expect(await backend.requests('/rest-auth/user/')).toEqual([]);
  await page.getByRole('button', { name: 'Saved Workouts' }).click();
  await expect(page.getByText('Back at noon')).toBeHidden();

  await backend.answer('/onboarding/slides', maintenance(''));
  await page.reload();
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
});

test('with a network that does not answer, a member waits for seconds', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();

  const never = { delayMs: 60_000, times: 9 };
  await backend.answer('/onboarding/slides', never);
  await backend.answer('/rest-auth/user/', never);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
  await expect(page.getByText('Error')).toBeHidden();
});
