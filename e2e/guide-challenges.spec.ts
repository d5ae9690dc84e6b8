import { expect, test } from './fixtures';

test('a member swaps her challenge while her program waits, and leaves the new one', async ({
  page,
  backend,
  signIn,
}) => {
  test.slow();
  await signIn();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const joined = async () =>
    (await backend.requests('/workouts/guide-challenges/registrations/'))
      .filter(({ method }) => method === 'POST')
      .map(({ body }) => body);
  const today = new Date().toLocaleDateString('sv');
  const chooseToday = async () => {
    await button('Join Challenge').click();
    await page.getByTestId(`startDate-${today}`).click();
    await button('Choose').click();
    await expect(page.getByText('Swap your Challenge?')).toBeVisible();
  };

  await page.goto('/?link=ExploreGuideChallenges/id=33');
  await button('Preview Challenge').click();
  await chooseToday();
  await button('Cancel').last().click();
  await expect(page.getByTestId('multipleActionModal')).toBeHidden();
  expect(await joined()).toEqual([]);

  await chooseToday();
  await button('Confirm').click();
  await expect(page.getByText('Pause your Program?')).toBeVisible();
  await button('Yes').click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  expect(await joined()).toEqual([
    { guide_challenge: 33, to_move_user_guide_workouts: true, start_date: today },
  ]);

  await page.getByText('Run the Month').click();
  await button('More actions').last().click();
  await button('Quit Challenge').click();
  await button('Confirm').click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Join a challenge now')).toBeVisible();
});
