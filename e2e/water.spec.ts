import { expect, test } from './fixtures';

test('what a member drinks counts until the day is over', async ({ page, signIn }) => {
  await signIn();
  await page.clock.setFixedTime('2024-05-08T22:00');
  await page.goto('/');
  const openTracker = () => page.getByRole('button', { name: 'Water tracker' }).click();
  await openTracker();
  await expect(page.getByText('Drank 0% of target')).toBeVisible();
  await page.getByText('+1l').click();
  await page.getByText('+500ml').click();
  await page.getByRole('button', { name: 'Custom Measurement' }).click();
  await page.getByPlaceholder('e.g. 150').fill('300');
  await page.getByRole('button', { name: 'Remove' }).click();
  await expect(page.getByText('Drank 40% of target')).toBeVisible();

  await page.reload();
  await openTracker();
  await expect(page.getByText('Drank 40% of target')).toBeVisible();

  // She is still up after midnight.
  await page.clock.setFixedTime('2024-05-09T00:10');
  await page.getByText('+250ml').click();
  await expect(page.getByText('Drank 8% of target')).toBeVisible();
});
