import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { start } from './playWorkout';

/** What keeps somebody who can't see the screen, or has only a keyboard, from using a part of it. */
async function barriers(page: Page) {
  // The brand gives the colours, so their contrast is not judged.
  const { violations } = await new AxeBuilder({ page }).disableRules('color-contrast').analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
}

/** Links, and what shows that their screens are there. */
const SCREENS = {
  Dashboard: 'Hey, Maya!',
  Planner: 'Planner',
  Workouts: 'This month',
  'OnDemandOverview/workout=~obj/workout-id=2501': 'Cardio Party',
  PlanOverview: 'Week 1',
  Nutrition: 'Recipe of the week',
  'Nutrition/index=1': 'Calorie range',
  SearchMeals: 'Oat Pancakes',
  Community: 'I turned 61 and did 61 squats',
  CommunityCreateThread: 'Start Discussion',
  NotificationCentre: 'ines_runs liked your post',
  Profile: 'My Profile',
  ProfileEdit: 'Maya Lindqvist',
  ShareStats: 'Stars earned',
  Achievements: 'Warmed Up',
  CompetitionChallengeProgressScreen: 'Find your feet',
  'ContentScreen/pageId=explore': 'Start here',
};

test('a member gets through every feature by ear and keyboard', async ({
  page,
  signIn,
  expectError,
}) => {
  // The editors' page names a workout that has gone.
  expectError(/status of 404 .*\/workouts\/9999\//);
  await signIn();
  for (const [link, text] of Object.entries(SCREENS)) {
    await page.goto(`/?link=${link}`);
    const sign = page.getByText(text, { exact: true }).filter({ visible: true });
    await expect(sign.first()).toBeVisible();
    expect.soft(await barriers(page), link).toEqual([]);
  }

  await page.goto('/?link=NextWorkoutInThePlanner');
  await expect(page.getByTestId('startWorkoutBtn')).toBeVisible();
  expect.soft(await barriers(page), 'overview of a workout').toEqual([]);
  await start(page);
  expect.soft(await barriers(page), 'workout player').toEqual([]);
  await page.getByTestId('playPauseBtn').click();
  await expect(page.getByText('PAUSED', { exact: true })).toBeVisible();
  expect.soft(await barriers(page), 'pause of a workout').toEqual([]);
});

test('a visitor signs up by ear and keyboard', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('landingSignUpBtn')).toBeVisible();
  expect.soft(await barriers(page), 'landing').toEqual([]);
  await page.getByTestId('landingSignUpBtn').click();
  await expect(page.getByTestId('signupBtn')).toBeVisible();
  expect.soft(await barriers(page), 'sign-up').toEqual([]);
});

test('the Tab key stays in an open sheet, and comes back to what has opened it', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Community');
  await page.getByText('How I learned to brace').first().click();
  const button = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  const more = button('More').first();
  await more.press('Enter');
  await expect(button('Report this post')).toBeVisible();

  const back = page.getByLabel('Back').filter({ visible: true }).first();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    await expect(back).not.toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(more).toBeFocused();
});
