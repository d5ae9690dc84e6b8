import { expect, test } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

test('a link opens its screen above the tab, and back leads to the tab', async ({ page }) => {
  const id = 'nutrition-meal-oat-pancakes'.replaceAll('-', '%252D');
  await page.goto(`/?link=Meal/meal=~obj/meal-id=${id}`);
  await expect(page.getByRole('heading', { name: 'Oat Pancakes' })).toBeVisible();
  // A reload does not follow it again.
  expect(page.url()).not.toContain('link=');

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Meal Plan' })).toBeVisible();

  await page.goto(`/?link=Meal/mealId=${id}/adaptCalorieRange=true`);
  await expect(page.getByRole('heading', { name: 'Oat Pancakes' })).toBeVisible();
});

test('a link that would run a script leads home', async ({ page }) => {
  const dialogs: string[] = [];
  page.on('dialog', (dialog) => dialogs.push(dialog.message()));
  await page.goto('/?link=FullscreenWebView/url=javascript:alert(1)');
  await expect.poll(() => page.url()).not.toContain('link=');
  await page.waitForTimeout(300);
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  expect(dialogs).toEqual([]);
});

test('a text that a stranger puts over the screen closes with back', async ({ page }) => {
  await page.goto('/?link=LoadingInterstitial/text=Wait');
  await expect(page.getByText('Wait')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('a link opens the next planned workout, or the planner without one', async ({
  page,
  backend,
}) => {
  await page.goto('/?link=NextWorkoutInThePlanner');
  await expect(page.getByTestId('workoutOverviewScreen')).toBeVisible();

  await backend.answer('/users/workouts/next-planner-workout/', { body: null });
  await page.goto('/?link=NextWorkoutInThePlanner');
  await expect(page.getByText('Planner', { exact: true })).toBeVisible();
});
