/*
 * Follows a member on her dashboard: a workout left half done, a first visit without a program,
 * the change of day and a challenge that she dismisses. The state that each journey needs is made
 * before the dashboard loads, either by walking through the app as `leaveWorkout` does or through
 * the back end's control. Checks that something is absent come after a sign that the page is
 * ready, or after a pause, because an unfinished page would pass them too.
 */
import type { Page } from '@playwright/test';
import { addDays } from '../backend/days';
import { expect, test, today } from './fixtures';
import { hold } from './hold';
import { start } from './playWorkout';

/** Starts a workout, and leaves it at its second exercise without an end. */
async function leaveWorkout(page: Page) {
  // Needs a signed-in member.
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
  await start(page);
  await expect(page.getByText('Exercise 1/4')).toBeVisible();
  await page.getByTestId('nextExerciseBtn').click();
  await expect(page.getByText('Exercise 2/4')).toBeVisible();
  // Leaving the page breaks off requests that are still under way, and with them the progress that
  // the dashboard is to ask about.
  await page.waitForLoadState('networkidle');
  await page.goto('/');
}

test('a workout that she left goes on where it was, unless she has had enough', async ({
  page,
  signIn,
}) => {
  await signIn();
  const question = page.getByText('Resume Workout?');
  await leaveWorkout(page);
  await question.waitFor();
  // The question wants an answer: Escape must not close it, and the pause gives it the time to do
  // so wrongly.
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1000);
  await expect(question).toBeVisible();
  // Keeps the reply to 'No' back until `answer` is called, so the test can see that the question
  // stays until the back end has replied.
  const answer = await hold(page, '**/graphql');
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await page.waitForTimeout(1000);
  await expect(question).toBeVisible();
  answer();
  await expect(question).toBeHidden();
  await page.reload();
  await expect(page.getByText('Hey, Maya!')).toBeVisible();
  // Without these waits the last check would pass before the app had a chance to ask again.
  await page.waitForLoadState('networkidle');
  await expect(question).toBeHidden();

  // The first workout ended with 'No', so another has to be left before 'Yes' can be tried.
  await leaveWorkout(page);
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Exercise 2/4')).toBeVisible();
  const quit = page.getByRole('button', { name: 'Quit', exact: true });
  // One key press may come too early, so it is repeated until the button appears. The short
  // timeout keeps a failed try from using up the time for the next.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(quit).toBeVisible({ timeout: 1000 });
  }).toPass();
  await quit.click();
  await page.getByText('Too Easy').click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Hey, Maya!')).toBeVisible();
  await expect(question).toBeHidden();
});

test('a new member finds her way to a first program, and an empty place for her favourites', async ({
  page,
  backend,
  signIn,
}) => {
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/');
  await expect(page.getByText('Hey, Noor!')).toBeVisible();
  await expect(page.getByText('Rest Day')).toBeVisible();
  await page.getByRole('tab', { name: 'Favourites' }).click();
  await expect(page.getByText('No favourites yet')).toBeVisible();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await page.getByText('Join a program now').click();
  await expect(page.getByText('Join a program now')).toBeHidden();
});

test('an app that is left open shows the next day when she comes back to it', async ({
  page,
  backend,
  signIn,
}) => {
  const tomorrow = addDays(today, 1);
  // Planned before the app opens, so the card stays hidden because of its date and not because it
  // is unknown.
  await backend.asMember('member@example.com', 'POST', '/users/workouts/', [
    { date: tomorrow, workout: 2601 },
  ]);
  await signIn();
  await page.goto('/');
  const card = page.getByRole('button', { name: 'The 100 Squat Challenge' });
  await expect(page.getByRole('button', { name: 'Slow Evening Flow' })).toBeVisible();
  await expect(card).toBeHidden();

  // Moves only the browser's clock, from 2026-12-25 to seven o'clock on 2026-12-26, without a
  // reload. The event is sent by hand, as no tab is really switched here.
  await page.clock.setFixedTime(new Date(`${tomorrow}T07:00`));
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(card).toBeVisible();
  await expect(page.getByRole('button', { name: 'Slow Evening Flow' })).toBeHidden();
});

test('a challenge that has started without her goes when she sends it away', async ({
  page,
  backend,
  signIn,
}) => {
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/');
  const running = page.getByTestId('challengeBox-stronger-together');
  // The box must be there first, or the missing button would prove nothing.
  await expect(page.getByTestId('challengeBox-move-your-mood')).toBeVisible();
  await expect(
    page.getByTestId('challengeBox-move-your-mood').getByRole('button', { name: 'Dismiss' }),
  ).toBeHidden();

  const dismiss = async () => {
    await running.getByRole('button', { name: 'Dismiss' }).click();
    await page.getByRole('alertdialog', { name: 'Are you sure?' }).getByText('Yes').click();
  };
  // Spoils the first dismissal only: the error is shown and the box stays. The second try gets the
  // real answer.
  await backend.answer('/graphql', { match: { operation: 'quitChallenge' }, body: { data: null } });
  await dismiss();
  await page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();
  await expect(running).toBeVisible();
  await dismiss();
  await expect(running).toBeHidden();
});
