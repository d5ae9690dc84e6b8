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
