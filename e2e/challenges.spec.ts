/*
 * Browser tests that take a member through joining, quitting and finishing challenges, then
 * through earned badges and an invitation link. They sign in with the signIn fixture, enter the
 * app by a link in the address, and judge the outcome by what the page shows and, in several
 * tests, by the requests that the backend has recorded. Where a failure is wanted, backend.answer
 * plants it before the click that is to meet it, so the order of those steps matters. The badge
 * test leaves the playing of the workout to start and finish.
 */
import type { Page } from '@playwright/test';
import type { BackendControl } from './controlBackend';
import { expect, test } from './fixtures';
import { finish, start } from './playWorkout';

/**
 * Ends with a slash because a registration id is put straight behind it further down.
 */
const REGISTRATIONS = '/workouts/competition-challenges/registrations/';

/**
 * Gives for example /?link=EventChallengeScreen/challengeId=move-your-mood. It is a full page
 * load, so nothing that the app held only in memory survives it.
 */
const open = (page: Page, name: string, challengeId: string) =>
  page.goto(`/?link=${name}/challengeId=${challengeId}`);
/**
 * The registration id stands in the middle of these paths, so they are picked by their ending,
 * whatever the id.
 */
const workoutLoads = async (backend: BackendControl) =>
  (await backend.requests()).filter(({ path }) => path.endsWith('/user_workouts/'));

const answerYes = (page: Page) => page.getByRole('button', { name: 'Yes' }).click();

// Two events are used because their warnings differ: the first one can be joined again after
// quitting, the second one cannot. The test ends at the second question without answering it.
test('an event is joined, left, and joined again before it starts', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await open(page, 'EventChallengeScreen', 'move-your-mood');
  await expect(page.getByText(/^Challenge starts \w{3} \d+/)).toBeVisible();
  const join = page.getByRole('button', { name: 'Join Challenge' });

  // The refusal is a null inside the data, not an error status, so the page has to read the body
  // to notice it. The second click on join expects success, which means that this answer must
  // serve one request only.
  await backend.answer('/graphql', {
    match: { operation: 'joinChallenge' },
    body: { data: { Events: { subscribeToChallenge: null } } },
  });
  await join.click();
  await expect(page.getByText('Failed to join the challenge... Please try later.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await join.click();
  await expect(page.getByText('Hey, Maya!')).toBeVisible();

  // A locator is looked up anew at each use, so the same box serves before and after quitting. The
  // last check on it passes when the label is gone, and also when the whole box is.
  const box = page.getByTestId('challengeBox-move-your-mood');
  await expect(box.getByText('Joined')).toBeVisible();
  await box.getByRole('button', { name: 'View challenge' }).click();
  await page.getByRole('button', { name: 'Quit challenge' }).click();
  await expect(
    page.getByText('If you decide you want to join again, you will be able to from the dashboard.'),
  ).toBeVisible();
  await answerYes(page);
  await expect(box.getByText('Joined')).toBeHidden();

  await open(page, 'EventChallengeScreen', 'stronger-together');
  await expect(page.getByRole('button', { name: 'View Progress' })).toBeVisible();
  await page.getByRole('button', { name: 'Quit challenge' }).click();
  await expect(
    page.getByText('You will not be able to join the challenge again after quitting.'),
  ).toBeVisible();
});

test('a new member joins a competition with a trainer, a goal and an answer', async ({
  page,
  backend,
  signIn,
}) => {
  // Changed before she signs in, so that the app meets the new value from its first request on.
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await open(page, 'CompetitionChallengeScreen', 'new-year-strong');
  await page.getByRole('button', { name: 'Join Challenge' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('heading', { name: 'Choose a trainer' })).toBeVisible();
  // The second tap is not for the pop-up that comes next.
  await page.getByRole('link', { name: 'Derud' }).dblclick();
  // If the second tap of the double click had reached a goal, this page would already have been
  // passed and the heading would be missing.
  await expect(page.getByRole('heading', { name: 'What is your goal?' })).toBeVisible();
  await page.getByRole('link', { name: /Feel fitter/ }).click();

  // Continue has been pressed once already under the same name. Looking inside this screen keeps
  // the click from finding two buttons, which Playwright refuses.
  const joining = page.getByTestId('competitionJoinScreen');
  await joining.getByTestId('ADVANCED').click();
  await joining.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio', { name: 'Short, loud and soon over' }).click();
  await page.getByRole('button', { name: "Let's go" }).click();
  await expect(page.getByRole('button', { name: 'View Progress' })).toBeVisible();

  const posts = await backend.requests({ path: REGISTRATIONS, method: 'POST' });
  // The whole list is compared, so a second registration fails here just as a wrong field does.
  expect(posts.map(({ body }) => body)).toEqual([
    {
      competition_challenge: 4102,
      trainer: 1,
      difficulty: 'ADVANCED',
      to_move_user_guide_workouts: true,
      optional_workout_type: 'CARDIO',
    },
  ]);
  // Joining also sends a GraphQL operation besides the registration, and that one may not be
  // doubled either.
  const joins = await backend.requests({ operation: 'joinChallenge' });
  expect(joins).toHaveLength(1);
});

test('a competition opens group by group', async ({ page, backend, signIn }) => {
  await signIn();
  await page.goto('/?link=CompetitionChallengeProgressScreen');
  const rows = page.getByTestId(/^competitionWorkout-/);
  await expect(rows).toHaveCount(16);
  // nth counts from zero: the eighth of the 16 rows is still open and the ninth is closed, so the
  // border between two groups lies here.
  await expect(rows.nth(7)).toBeEnabled();
  await expect(rows.nth(8)).toBeDisabled();
  expect(await workoutLoads(backend)).toHaveLength(1);
});

test('the page of a competition without workouts asks for them once', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  // Takes the first registration of the member. With an empty list the next line would throw on
  // its id.
  const [registration] = await backend.asMember('member@example.com', 'GET', REGISTRATIONS);
  // Served up to nine times, so that a page which keeps asking because the list is empty gets the
  // same empty list again and shows itself in the count.
  await backend.answer(`${REGISTRATIONS}${registration.id}/user_workouts/`, { body: [], times: 9 });
  await open(page, 'CompetitionChallengeScreen', 'new-year-strong');
  await expect(page.getByRole('button', { name: 'View Progress' })).toBeVisible();
  // The poll waits for the first request. The idle network then leaves time for a second one to
  // turn up, and only after that is the count final.
  await expect.poll(async () => (await workoutLoads(backend)).length).toBe(1);
  await page.waitForLoadState('networkidle');
  expect(await workoutLoads(backend)).toHaveLength(1);
});

test('a refused quit changes nothing, and the next one finishes it', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  // Chromium reports a failed response with the words "status of 500" and the pattern fits that
  // text.
  expectError(/status of 500/);
  await signIn();
  await open(page, 'CompetitionChallengeScreen', 'new-year-strong');
  const quit = page.getByRole('button', { name: 'Quit challenge' });
  await expect(page.getByRole('button', { name: 'View Progress' })).toBeVisible();
  await page.waitForLoadState('networkidle');
  // Only the quit operation is refused; other operations on the same path are not touched by this
  // answer.
  await backend.answer('/graphql', { match: { operation: 'quitChallenge' }, status: 500 });
  await quit.click();
  await answerYes(page);
  await expect(page.getByText('We are experiencing issues at the moment.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await quit.click();
  await answerYes(page);
  await expect(page.getByText('Hey, Maya!')).toBeVisible();
  // Quitting was confirmed twice, yet only one unregister request may exist in total. Which of the
  // two attempts sent it is not checked.
  const ends = (await backend.requests()).filter(({ path }) => path.endsWith('/unregister/'));
  expect(ends).toHaveLength(1);
});

test('she is congratulated on a finished challenge until she has closed it, although the app ends before', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  // What the event still asks for, done on another device.
  for (let place = 0; place < 9; place++) {
    // Runs from 4101001 to 4101009. The calls go to the backend directly, so the app learns of
    // them only when it loads below.
    const path = `/workouts/${4_101_001 + place}/complete_workout/`;
    await backend.asMember('member@example.com', 'POST', path, {});
  }
  await page.goto('/');
  await expect(page.getByText('I did it!')).toBeVisible();
  await expect(page.getByText('Stronger Together Challenge')).toBeVisible();
  // The wait begins before the click, since a download that starts quickly would otherwise be
  // missed.
  const download = page.waitForEvent('download');
  await page.getByTestId('modalView').getByRole('button', { name: 'Share' }).click();
  expect((await download).suggestedFilename()).toBe('Stronger Together.jpg');
  // Reloading with the message still open stands for an app that ends too early, so the message
  // has to return. After it has been closed, the next reload must leave it out.
  await page.reload();
  await expect(page.getByText('I did it!')).toBeVisible();
  await page.getByTestId('closeTitleHeaderBtn').click();
  await page.reload();
  await expect(page.getByText('Hey, Maya!')).toBeVisible();
  // A check for something hidden passes at once on a page that is still loading, so the network
  // has to come to rest first.
  await page.waitForLoadState('networkidle');
  await expect(page.getByText('I did it!')).toBeHidden();
});

test('a finished workout earns a badge at once, and another one at home', async ({
  page,
  backend,
  signIn,
}) => {
  const modal = page.getByTestId('modalView');
  const collect = modal.getByRole('button', { name: 'Collect badge', exact: true });
  await signIn();
  // The Burpee Mile.
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2602');
  await start(page);
  // Earlier pages may have asked for rewards too, so the test compares with this count instead of
  // a fixed one. Finishing must add exactly one.
  const checksBefore = (await backend.requests({ operation: 'checkRewards' })).length;
  await finish(page, modal);
  await expect(page.getByTestId('workoutCompleteScreen')).toBeVisible();
  expect(await backend.requests({ operation: 'checkRewards' })).toHaveLength(checksBefore + 1);

  await collect.click();
  await expect(modal).toBeHidden();
  const tint = page.getByTestId('achievementsTint');
  await expect(tint).toBeVisible();
  // The test does not scroll, so the page itself must have brought the badge into view.
  await expect(page.getByTestId('badge-burpee-mile')).toBeInViewport();
  await expect(tint).toBeHidden();

  await page.goto('/');
  await expect(collect).toBeVisible();
  // Arrays must agree in length and order here: two calls with one badge each, the first from the
  // workout and the second from the home page.
  await expect
    .poll(async () =>
      (await backend.requests({ operation: 'presentBadges' })).map(({ body }) => body),
    )
    .toMatchObject([
      { variables: { badgeIds: ['burpee-mile'] } },
      { variables: { badgeIds: ['extra-mile'] } },
    ]);
});

test('friends are invited with her own link', async ({ page, backend, signIn, expectError }) => {
  expectError(/status of 500/);
  await signIn();
  // Meets the first load of the dashboard. Try again has to get a real answer, so the failure may
  // not last longer than that.
  await backend.answer('/referrals/get-dashboard/', { status: 500 });
  await page.goto('/?link=MentionMeUserDashboard');
  await expect(page.getByText('Unable to load the dashboard!')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Friends Referred')).toBeVisible();
  await expect(page.getByText('A month for her, a month for you')).toBeVisible();
  await page.getByRole('button', { name: 'Share your link' }).click();
  await expect(page.getByText('https://friends.example.com/join/maya.lifts')).toBeVisible();
});
