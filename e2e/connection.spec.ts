import { expect, test } from './fixtures';

test('on an iPhone a sheet tells that the connection is lost, each time anew', async ({
  page,
  context,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  await page.clock.install();
  await page.goto('/?platform=ios');
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
  const sheet = page.getByText('Rivazuru is offline');

  await context.setOffline(true);
  await page.clock.fastForward(5000);
  await expect(sheet).toBeVisible();

  // She drags it shut, once it has come to rest.
  await sheet.hover();
  const { x = 0, y = 0 } = (await sheet.boundingBox()) ?? {};
  await page.mouse.move(x, y - 20);
  await page.mouse.down();
  await page.mouse.move(x, y + 200, { steps: 10 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();

  await context.setOffline(false);
  await context.setOffline(true);
  await page.clock.fastForward(5000);
  await page.getByText('Or go to saved workouts').click();
  await expect(page.getByText('Offline', { exact: true })).toBeVisible();
});

test('a start without a connection leads to the saved workouts', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/onboarding\/slides/);
  await signIn();
  await backend.answer('/onboarding/slides', { drop: true });
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.goto('/');
  await expect(page.getByText('Offline', { exact: true })).toBeVisible();
  expect(await backend.requests('/rest-auth/user/')).toEqual([]);
});
