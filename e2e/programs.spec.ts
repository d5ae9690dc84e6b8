/*
 * Drives the app through the life of a training program: choosing or replacing one, consenting to
 * it, extending it and finishing it. The tests start from deep links or the home page, act through
 * the visible controls, and then read back either the screen or the requests that the backend
 * recorded. Some prepare a failing answer first, press the same button twice, and so show that a
 * failure can be retried from where she stands. Answers and member changes have to be set before
 * the step that uses them.
 */
import type { Locator } from '@playwright/test';
import { findProgram } from '../backend/programs/programs';
import { expect, test, today } from './fixtures';

/** Scrolls down to a part of a list, which draws only what is near. */
async function scrollTo(wanted: Locator) {
  // The wheel turns whatever lies under the pointer, so the pointer has to rest over the list
  // before the first turn.
  const { mouse } = wanted.page();
  await mouse.move(200, 400);
  // Each round turns the wheel once at most, then checks again. With no limit given, the rounds go
  // on until the test itself times out, so a part that never appears fails the test here.
  await expect(async () => {
    // isHidden answers at once, and also says true for an element that is not drawn yet. The wheel
    // goes downwards only, so several targets in one list should be sought from top to bottom.
    if (await wanted.isHidden()) await mouse.wheel(0, 800);
    // The short limit makes a round fail quickly while the element is missing. With the usual
    // wait, the next turn of the wheel would be held up.
    await wanted.scrollIntoViewIfNeeded({ timeout: 100 });
  }).toPass();
}

test('a member replaces her program, and begins in its fifth week', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  await page.goto('/?link=ChooseProgram/guide=~obj/guide-id=17/explore=true');
  await page.getByRole('button', { name: 'View Program' }).click();
  await page.getByTestId('Week 1 Lower Body').click();
  await expect(page.getByTestId('workoutOverviewScreen')).toBeVisible();
  await page.getByTestId('workoutOverviewBackBtn').last().click();

  await page.getByRole('button', { name: 'Choose this program' }).click();
  await expect(page.getByRole('button', { name: 'Set as first workout' })).toBeVisible();
  // Names the workout within the last overview screen in the document, so that a workout of the
  // same name on another screen is not taken. The locator is looked up anew at each use, so it can
  // be made before the row is drawn.
  const first = page.getByTestId('guideOverviewScreen').last().getByTestId('Week 5 Lower Body');
  await scrollTo(first);
  await first.click();
  await page.getByRole('button', { name: 'Set as first workout' }).click();
  await page.getByRole('button', { name: /^Sunday/ }).click();
  const goOn = page.getByRole('button', { name: 'Continue' });
  await goOn.click();
  await expect(page.getByText('Are You Sure?')).toBeVisible();
  // Answering No closes the question and leaves Continue in reach for the presses below.
  await page.getByRole('button', { name: 'No' }).click();
  await expect(page.getByText('Are You Sure?')).toBeHidden();

  // The prepared failure is used up by one POST: the first Yes meets the 500, the second goes
  // through to the dashboard.
  await backend.answer('/users/guide/', { match: { method: 'POST' }, status: 500 });
  await goOn.click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Sorry something went wrong. Please try again later')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await goOn.click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  // Gives the body of the latest matching request, or undefined if there is none yet. The latest
  // matters because choosing the program was tried twice.
  const sent = async (path: string, method: string) =>
    (await backend.requests({ path, method })).at(-1)?.body;
  expect(await sent('/users/guide/', 'POST')).toMatchObject({
    guide: 17,
    workout_frequency: 'FOUR_TIMES_PER_WEEK',
    set_optional_phase: false,
  });
  // Polled, because this request may come after the dashboard is already visible. The Sunday
  // picked above is sent as 7, and toEqual allows no other field in the body.
  await expect.poll(() => sent('/rest-auth/user/', 'PATCH')).toEqual({ week_start_day: 7 });

  await page.goto('/?link=PlanOverview');
  const planned = page.getByTestId(/^Week \d/);
  // The pattern fits any week, so finding week 5 first means that no workout of weeks 1 to 4
  // stands before it.
  await expect(planned.first()).toHaveAttribute('data-testid', 'Week 5 Lower Body');
});

test('a new member fits her first program to herself', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  // In this pattern the status has to come before the path, so a 404 from another address does not
  // fit it.
  expectError(/status of 404.*\/users\/guide\//);
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=ChooseProgram/guide=~obj/guide-id=11');
  await page.getByRole('button', { name: 'Choose this program' }).click();
  await expect(page.getByText('Customise program')).toBeVisible();
  const goOn = page.getByRole('button', { name: 'Continue' });

  await page.getByTestId('INTERMEDIATE').click();
  await page.getByTestId('THREE_TIMES_PER_WEEK').click();
  // Level and frequency are not enough; a day has to be picked as well before she can go on.
  await expect(goOn).toBeDisabled();
  await page.getByRole('button', { name: 'Friday' }).click();
  // Three days a week are not offered to her.
  await page.getByTestId('ADVANCED').click();
  await goOn.click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  // Comparing the whole list proves that one POST was sent, with exactly these fields. The three
  // days picked first must not linger: after the change to ADVANCED the frequency is four.
  const posts = await backend.requests({ path: '/users/guide/', method: 'POST' });
  expect(posts.map(({ body }) => body)).toEqual([
    {
      guide: 11,
      start_date: today,
      difficulty: 'ADVANCED',
      workout_frequency: 'FOUR_TIMES_PER_WEEK',
    },
  ]);
});

test('an expecting member agrees to the disclaimer before her first program is set', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of (404|500)/);
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=ChooseProgram/guide=~obj/guide-id=15');
  await page.getByRole('button', { name: 'Choose this program' }).click();
  await page.getByTestId('TRIMESTER_2').click();
  await page.getByTestId('Mo').click();
  const goOn = page.getByRole('button', { name: 'Continue' });
  // Set just before Continue, so that the first press ends in the error dialog and the second
  // brings the disclaimer.
  await backend.answer('/graphql', { match: { operation: 'getDisclaimer' }, status: 500 });
  await goOn.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await goOn.click();
  await expect(page.getByText('Your Second Trimester')).toBeVisible();
  // Once the disclaimer is open, the name Continue may fit a button on the screen beneath too. A
  // locator that fits two elements would throw, hence last().
  await expect(goOn.last()).toBeDisabled();
  await page.getByRole('checkbox').click();
  await goOn.last().click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  const posts = await backend.requests({ path: '/users/guide/', method: 'POST' });
  // An array has to match in length too, so this also rules out a second POST.
  expect(posts.map(({ body }) => body)).toMatchObject([{ guide: 15, difficulty: 'TRIMESTER_2' }]);
});

test('a link to the weeks of a program for the time after a birth asks for her consent first', async ({
  page,
  signIn,
}) => {
  await signIn();
  // This link opens the weeks directly, without the choosing screen, and the consent has to come
  // up on this way as well.
  await page.goto('/?link=GuideOverview/guide=~obj/guide-id=18');
  await page.getByRole('button', { name: 'Choose this program' }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: 'Set as first workout' })).toBeEnabled();
});

test('a member gets the next weeks of her program', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  await backend.answer('/users/guide/refresh-guide/', { status: 500 });
  await page.goto('/?link=PlanOverview');
  await scrollTo(page.getByText('Removed From Planner').first());
  // The name holds the range of weeks, so this locator fits the offer for weeks 9 to 12 and no
  // later one.
  const more = page.getByRole('button', { name: 'Add Weeks 9 - 12' });
  await scrollTo(more);
  await more.click();
  await expect(page.getByText('Error while refreshing guide')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await more.click();
  await expect(
    page.getByText('New phase workouts have been successfully added to your planner.'),
  ).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(more).toBeHidden();
  // Serves as the final check: if week 12 had not been added, scrolling would never find it and
  // the test would time out.
  await scrollTo(page.getByTestId('Week 12 Lower Body'));
});

test('the end of her program is celebrated, and leads to the next one', async ({
  page,
  backend,
  signIn,
}) => {
  const program = findProgram(13);
  // Strings the days of the phases together in order and takes the last one, so the test holds no
  // workout id of its own.
  const lastWorkout = program?.phases.flatMap(program.daysOf).at(-1);
  // Sent straight to the backend before she signs in, so that the app opens with a single workout
  // left and completing it ends the program.
  await backend.asMember('member@example.com', 'POST', '/users/guide/', {
    guide: 13,
    start_date: today,
    next_workout: lastWorkout?.id,
  });
  await signIn();
  await page.goto('/');
  await page.getByText('Hills').filter({ visible: true }).first().click();
  await page.getByTestId('overviewMoreAction').click();
  await page.getByRole('button', { name: 'Mark Workout Complete', exact: true }).click();
  await page.getByTestId(`startDate-${today}`).click();
  await page.getByRole('button', { name: 'Choose', exact: true }).click();

  const finished = page.getByText('First Five K - Beginner Program');
  await expect(finished).toBeVisible();
  // The app ends before she has left the page.
  await page.goto('/');
  // The same text has to show on a freshly loaded page, so the celebration cannot live in the
  // memory of the page alone.
  await expect(finished).toBeVisible();
  await page.getByRole('button', { name: 'Start Three, Four, Five' }).click();
  await expect(page.getByRole('button', { name: 'Set as first workout' })).toBeEnabled();
  await expect(page.getByRole('heading', { name: 'Three, Four, Five' }).last()).toBeVisible();
});
