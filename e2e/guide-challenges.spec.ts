/*
 * Takes members through joining a guide challenge, once as a swap with questions to confirm and
 * once fitted to a new member's wishes. What counts is the registration that reaches the back end,
 * read from its journal, besides the screens shown on the way. The fixed day from the fixtures
 * serves as the start date, so the expected bodies can be written out in full.
 */
import { expect, test, today } from './fixtures';

const REGISTRATIONS = '/workouts/guide-challenges/registrations/';

test('a member swaps her challenge while her program waits, and leaves the new one', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  // Exact names, because Playwright otherwise accepts a part of a name too.
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const joined = async () =>
    (await backend.requests({ path: REGISTRATIONS, method: 'POST' })).map(({ body }) => body);
  // Stops at the question about the swap, before anything is sent, so that the caller can cancel
  // or confirm.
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
  // Her second tap answers no second question, which she reads first.
  await button('Confirm').dblclick();
  await expect(page.getByText('Pause your Program?')).toBeVisible();
  // Gives the second click time to do harm: had it answered this question too, the button pressed
  // next would be gone.
  await page.waitForTimeout(500);
  await button('Yes').click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  // One entry in all: the cancelled try sent nothing and the double click did not register her
  // twice. 'Yes' is what sets `to_move_user_guide_workouts`.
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

test('on a small phone a new member reads about a challenge, fits it to herself and joins at once', async ({
  page,
  backend,
  signIn,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=ExploreGuideChallenges/id=32');
  const summary = page.getByText(/^Four weeks of cardio/);
  await expect(summary).not.toBeInViewport();
  // The wheel acts on what lies under the pointer, so it must be over the page first.
  await page.mouse.move(100, 300);
  // Scrolls 300 pixels at a time until the text is in sight, however long the page is.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(summary).toBeInViewport({ timeout: 500 });
  }).toPass();

  await page.goto('/?link=CustomiseChallengeGuide/id=32/fromSignup=true');
  await page.getByTestId('ADVANCED').click();
  await page.getByTestId('five_times_per_week').click();
  // The fixed day, 2026-12-25, is a Friday, so this choice makes the start date today.
  await page.getByRole('button', { name: 'Friday' }).click();
  await page.getByRole('button', { name: 'Finalise Program' }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  const [registration] = await backend.requests({ path: REGISTRATIONS, method: 'POST' });
  // She has no program to pause, so nothing is moved and no question comes. A missing registration
  // gives undefined and fails here.
  expect(registration?.body).toEqual({
    guide_challenge: 32,
    to_move_user_guide_workouts: false,
    difficulty: 'ADVANCED',
    workout_frequency: 'five_times_per_week',
    start_date: today,
  });
});
