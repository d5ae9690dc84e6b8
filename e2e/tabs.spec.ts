import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { start } from './playWorkout';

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

  // Also in a tab that only a link has opened.
  await page.goto('/?link=SearchMeals/timeSlot=lunch');
  await expect(page.getByPlaceholder('Search recipes')).toBeVisible();
  await tab('NUTRITION').click();
  await expect(tab('Meal Plan')).toBeVisible();

  // The count comes with the profile, and the device keeps it.
  await expect(tab('COMMUNITY, 3 unread')).toBeVisible();
  await page.reload();
  await expect(tab('COMMUNITY, 3 unread')).toBeVisible();
});

test.describe('on a low phone with three buttons of its own at the foot', () => {
  const screen = { width: 360, height: 740 };
  const BUTTONS = 48;
  test.use({ viewport: screen });

  test('names of tabs, buttons and sheets stand above these', async ({ page, context, signIn }) => {
    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: BUTTONS } });
    const expectFree = async (foot: Locator) => {
      await expect(foot).toBeVisible();
      const bottomOf = async () => {
        const { y, height } = (await foot.boundingBox()) ?? { y: screen.height, height: 0 };
        return y + height;
      };
      await expect.poll(bottomOf).toBeLessThanOrEqual(screen.height - BUTTONS);
    };

    await signIn();
    await page.goto('/?link=Planner');
    await expectFree(page.getByRole('tab', { name: 'WORKOUTS' }));

    await page.goto('/?link=NextWorkoutInThePlanner');
    await expectFree(page.getByTestId('startWorkoutBtn'));
    await page.getByTestId('overviewMoreAction').click();
    await page.getByRole('button', { name: 'Mark Workout Complete' }).click();
    await expectFree(page.getByRole('button', { name: 'Choose' }));
    await page.keyboard.press('Escape');

    await start(page);
    await expectFree(page.getByText('Cat and cow').last());
  });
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
