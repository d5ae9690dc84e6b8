import { expect, test } from './fixtures';

test('a link plays a video, and back leads home', async ({ page, signIn }) => {
  await signIn();
  const address = 'https://videos.example.com/class.mp4';
  await page.route(address, (route) =>
    route.fulfill({ path: 'backend/media/moves/videos/class.mp4' }),
  );
  const link = `FullScreenVideo/uri=${encodeURIComponent(address)}`;
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  const length = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.duration);
  await expect.poll(length).toBeGreaterThan(20);

  await page.keyboard.press('Escape');
  await expect(page.getByTestId('fullScreenVideoScreen')).toBeHidden();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('a class that she leaves after half of it can count, once', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=OnDemandOverview/workout=~obj/workout-id=2501');
  await page.getByRole('button', { name: 'Start Workout' }).click();
  const video = page.locator('video');
  await video.evaluate(async (player: HTMLVideoElement) => {
    await player.play();
    player.currentTime = player.duration * 0.6;
  });

  // It goes with the buttons of the video, and comes back with a tap.
  const close = page.getByRole('button', { name: 'Close' });
  await expect(close).toBeDisabled();
  await video.click({ position: { x: 100, y: 300 } });
  await close.click();
  await page.getByRole('button', { name: 'Yes' }).click();

  const complete = page.getByTestId('workoutCompleteScreen');
  await expect(complete.getByText('Cardio Party')).toBeVisible();
  await complete.getByRole('button', { name: /^Continue$/i }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  expect(await backend.requests('/workouts/2501/complete_workout/')).toHaveLength(1);
});
