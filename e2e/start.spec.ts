import { expect, test } from './fixtures';

test('the app opens with its name', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Rivazuru')).toBeVisible();
});

test('a prepared answer comes once, then the usual one', async ({ page, backend, expectError }) => {
  expectError(/status of 500.*onboarding\/slides/);
  await backend.answer('/onboarding/slides', { status: 500 });

  await page.goto('/');
  await expect.poll(() => backend.requests('/onboarding/slides')).toMatchObject([{ status: 500 }]);
  await page.reload();
  await expect
    .poll(() => backend.requests('/onboarding/slides'))
    .toMatchObject([{ status: 500 }, { status: 200 }]);
});
