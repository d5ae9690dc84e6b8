/*
 * Follows a saved workout through a lost connection: it is downloaded, played and deleted offline,
 * then reported to the backend once the network is back. The order matters, since the download
 * must be finished before the context goes offline. The counter on the page shows how many
 * workouts still wait to be sent.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { finish, start } from './playWorkout';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('a saved workout is done and deleted without a connection, and still counts', async ({
  page,
  context,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
  await page.getByTestId('downloadWorkoutBtn').click();
  await button(page, 'OK').click();
  await page.getByRole('alertdialog', { name: 'Success!' }).getByText('OK').click();

  await page.goto('/?link=SavedWorkouts');
  await expect(page.getByText('Expiry Time')).toBeVisible();
  // Lets running requests end first; cutting them off would leave the page half loaded.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await page.getByText('Lower Body Power').click();
  await start(page);
  await finish(page);
  await button(page, 'Continue').click();

  await expect(page.getByText('1 Workouts')).toBeVisible();
  const { x = 0, y = 0 } = (await page.getByText('Expiry Time').boundingBox()) ?? {};
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Ten small moves make a real drag of 150 pixels to the left, which uncovers the delete strip.
  await page.mouse.move(x - 150, y, { steps: 10 });
  await page.mouse.up();
  // The whole strip answers, not only the icon on it.
  await button(page, 'Delete saved workout').click({ position: { x: 3, y: 3 } });
  await button(page, 'OK').click();
  await expect(page.getByText('Completed Offline')).toBeVisible();
  await expect(page.getByText('Expiry Time')).toBeHidden();

  await context.setOffline(false);
  await expect(page.getByText('0 Workouts')).toBeVisible();
  const done = await backend.requests('/workouts/2001/complete_workout/');
  // A single entry means that the workout was sent once, although its saved copy was already gone.
  expect(done).toMatchObject([{ status: 200 }]);
});
