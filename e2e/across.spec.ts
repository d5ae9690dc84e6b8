/*
 * Follows a signed-in member through journeys that cross several parts of the app: from a class to
 * the planner and the stats, from an editors' page to the meal plan and the shopping list, and
 * from a push message to a forum thread. Each test enters by a `link` in the address and then
 * checks the effect on another screen.
 */
import type { Page } from '@playwright/test';
import { expect, test, today } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

/**
 * Several screens can hold a button of the same name, so hidden ones are left out and the last
 * visible one is taken.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

test('a class that she plans and does counts in her planner and in her stats', async ({ page }) => {
  const stats = page.getByText(/^\d+ $/).first();
  // Loads the app anew each time, so the number cannot be left over from an earlier screen.
  const countWorkouts = async () => {
    await page.goto('/');
    await button(page, 'View my stats').click();
    await expect(stats).toBeVisible();
    return Number(await stats.textContent());
  };
  // Taken before anything is planned, so the test holds whatever number the member starts with.
  const before = await countWorkouts();

  await page.goto('/?link=OnDemandOverview/workout=~obj/workout-id=2501');
  await button(page, 'Add to planner').click();
  await page.getByTestId(`calendarDay-${today}`).last().click();
  await button(page, 'Add to planner').click();
  const planned = page.getByTestId(`plannerDay-${today}`);
  await planned.getByText('Cardio Party').click();
  await button(page, 'Start Workout').click();
  await page.locator('video').evaluate(async (player: HTMLVideoElement) => {
    await player.play();
    // Jumps to half a second before the end, so that the video still ends by playing.
    player.currentTime = player.duration - 0.5;
  });
  const complete = page.getByTestId('workoutCompleteScreen');
  await complete.getByRole('button', { name: /^Continue$/i }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  expect(await countWorkouts()).toBe(before + 1);
});

test('a recipe on a page of the editors gets into her plan, and what it needs onto her list', async ({
  page,
}) => {
  await page.goto('/?link=ContentScreen/pageId=at-home');
  await page.getByText('Overnight Oats with Berries').click();
  await button(page, 'Add to plan').click();
  await page.getByTestId(`calendarDay-${today}`).last().click();
  await button(page, 'Continue').click();
  await button(page, 'Shopping list').click();
  await expect(page.getByText('Rolled oats')).toBeVisible();
});

test('a push message leads into its thread, wherever she is', async ({ page, backend }) => {
  const { results } = await backend.asMember('member@example.com', 'GET', '/forum/');
  const { id, title } = results.at(-1);
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
  await expect(button(page, 'Start Workout')).toBeVisible();
  // Stands in for the device: the app hears of an opened push through this window event, with the
  // thread's id as a string.
  await page.evaluate(
    (detail) => {
      window.dispatchEvent(new CustomEvent('push-opened', { detail }));
    },
    { forum_post_id: String(id) },
  );
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
});
