import type { Page } from '@playwright/test';
import type { BackendControl } from './controlBackend';
import { expect, test } from './fixtures';

const MEMBER = 'member@example.com';

/** Plans the dinner of a day; one serving has 100 grams of black beans. */
async function planBeans(backend: BackendControl, date: string) {
  const [meal] = await backend.asMember(MEMBER, 'GET', '/meals/meal-plan-meals/?q=Smoky%20Bean');
  const planned = { date, time_slot: 'dinner', meal: meal.id };
  await backend.asMember(MEMBER, 'POST', '/meals/user-meal-plan/', planned);
}

async function openList(page: Page) {
  await page.getByRole('tab', { name: 'Nutrition' }).click();
  await page.getByRole('tab', { name: 'Meal Plan' }).click();
  await page.getByText('Shopping list').click();
}

test('a member shops for her week; what she ticks stays ticked on the next day', async ({
  page,
  backend,
  signIn,
}) => {
  await backend.changeMember(MEMBER, { default_metric_unit: 'IMPERIAL' });
  await planBeans(backend, '2024-05-12');
  await signIn();
  await page.clock.setFixedTime('2024-05-08T18:00');
  await page.goto('/');
  await openList(page);

  await expect(page.getByText('Week 6th May 2024')).toBeVisible();
  const beans = page.getByRole('checkbox', { name: 'Black beans' });
  await expect(beans).toContainText('3.5oz');
  const [asked] = await backend.requests({ operation: 'getShoppingList' });
  expect(asked?.body).toMatchObject({
    variables: {
      dateFrom: expect.stringMatching(/^2024-05-06T/),
      dateTo: expect.stringMatching(/^2024-05-12T/),
    },
  });
  await beans.click();
  await page.getByText('Add Item').click();
  await page.keyboard.type('Candles');
  const candles = page.getByRole('checkbox', { name: 'Candles' });
  await candles.click();
  // The app writes changes down a moment later.
  await page.waitForTimeout(1000);

  for (const day of ['2024-05-08T18:05', '2024-05-09T09:00']) {
    await page.clock.setFixedTime(day);
    await page.reload();
    await openList(page);
    await expect(beans).toBeChecked();
    await expect(candles).toBeChecked();
  }
});

test('in a shop without connection her own items are there, and the list can be asked for again', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/500 .*graphql/);
  await backend.answer('/graphql', { match: { operation: 'getShoppingList' }, status: 500 });
  await signIn();
  await page.goto('/');
  await openList(page);
  await page.getByText('Add Item').click();
  await page.keyboard.type('Candles');

  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('checkbox', { name: 'Soya milk' })).toBeVisible();
  await expect(page.getByPlaceholder('Start Typing...')).toHaveValue('Candles');
});
