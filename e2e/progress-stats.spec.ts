/*
 * Checks the numbers a member sees about herself: her stats with their shareable cover, and her
 * personal bests. The stats test compares the tabs with the one request behind them, then follows
 * a cover from the file chooser into browser storage, across a page load and out again. The
 * personal bests test adds, edits and removes rows and watches their count and units.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const counted = { operation: 'getEventsCountsByTypeAndPeriod' };

test('her stats come with one request, and are shared with her own cover', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await button(page, 'View my stats').click();
  const workouts = page.getByText(/^\d+ $/).first();
  // Gathers the count under each tab, from the shortest period to the longest.
  const all = [];
  for (const interval of ['Week', 'Month', 'Year', 'All']) {
    await page.getByRole('tab', { name: interval, exact: true }).click();
    all.push(Number(await workouts.textContent()));
  }
  // A longer period contains the shorter ones, so the counts may stay equal but never fall: 2, 5,
  // 5, 9 would pass, 2, 5, 4, 9 would not.
  expect(all).toEqual([...all].sort((one, other) => one - other));
  // Strictly greater, so that four equal numbers, as from tabs that change nothing, cannot pass.
  expect(all[3]).toBeGreaterThan(all[2] ?? 0);
  const requests = await backend.requests(counted);
  expect(requests).toHaveLength(1);
  // The empty objects match any period, so this checks just that four of them travel in the single
  // request.
  expect(requests).toMatchObject([{ body: { variables: { periods: Array(4).fill({}) } } }]);

  await button(page, 'Change cover').click();
  // The wait begins before the click; begun afterwards, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose From Gallery').click();
  await (await chooser).setFiles('src/images/rest-day.jpg');
  const cover = page.getByTestId(/^image-background-blob:/);
  await expect(cover).toBeVisible();
  const isStored = () => page.evaluate(() => JSON.stringify(localStorage).includes('stats-cover'));
  // Loading the next page drops whatever is not stored yet, so the test waits for the entry first.
  await expect.poll(isStored).toBe(true);
  await page.goto('/?link=ShareStats/interval=Year');
  await expect(page.getByRole('tab', { name: 'Year', selected: true })).toBeVisible();
  await expect(cover).toBeVisible();

  const download = page.waitForEvent('download');
  await button(page, 'Share').click();
  expect((await download).suggestedFilename()).toBe('Share Stats.jpg');

  await button(page, 'Change cover').click();
  await button(page, 'Delete photo').click();
  await expect(page.getByText('Worth it')).toBeVisible();
  // Counts the files in the cache itself. The picture can vanish from the screen while its file is
  // still kept, hence the poll after the deletion.
  const kept = () =>
    page.evaluate(async () => (await (await caches.open('saved files')).keys()).length);
  await expect.poll(kept).toBe(0);
});

test('who has no program finds the way to one', async ({ page, backend, signIn }) => {
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=ShareStats');
  await page.getByText('Join one').click();
  await expect(page.getByText('All programs')).toBeVisible();
});

test('a personal best is added, changed and deleted', async ({ page, backend, signIn }) => {
  await signIn();
  await backend.changeMember('member@example.com', { default_metric_unit: 'IMPERIAL' });
  await page.goto('/?link=PersonalBests');
  const rows = page.getByRole('button', { name: /REPS/ });
  // The starting count; after one addition and one deletion the list has to be back at it.
  await expect(rows).toHaveCount(6);

  await button(page, 'Add personal best').click();
  await button(page, 'Exercise').click();
  await page.getByText('Biceps curl').click();
  await page.getByPlaceholder('Weight').fill('20');
  await page.getByPlaceholder('Reps').fill('12');
  await button(page, 'Save personal best').click();
  await expect(rows.filter({ hasText: 'Biceps curl' })).toContainText('20lbs');

  // It keeps the unit in which it was written down.
  await rows.filter({ hasText: 'Barbell back squat' }).click();
  await page.getByPlaceholder('Weight').fill('65.5');
  await button(page, 'Save personal best').click();
  // This row stays in kg although her default is imperial. The 65.5 typed in is shown as 65, and a
  // row reading 65.5kg would not contain this text.
  await expect(rows.filter({ hasText: 'Barbell back squat' })).toContainText('65kg');

  await rows.filter({ hasText: 'Biceps curl' }).click();
  await button(page, 'Delete').click();
  await button(page, 'Confirm').click();
  await expect(rows).toHaveCount(6);
});
