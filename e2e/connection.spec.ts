/*
 * Browser tests of what the app does when its connection or its server fails: the offline sheet,
 * the saved workouts, lists that recover, and workouts finished or quit offline. Most of them
 * switch the browser context offline, while the server failures are planted with backend.answer.
 * The network is cut only after the page has loaded what it needs, so waiting for it to come to
 * rest belongs to the steps. Timers are moved on through the page's clock instead of real waiting.
 */
import { expect, test } from './fixtures';
import { finish, start } from './playWorkout';

test('on an iPhone a sheet tells that the connection is lost, each time anew', async ({
  page,
  context,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  // The ticks of her week are the last to come, with what moves them.
  const ticks = page.waitForResponse(/\.wasm$/);
  // The wait for the response was begun before this navigation, so it cannot be missed however
  // early it comes.
  await page.goto('/?platform=ios');
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
  await ticks;
  await page.waitForLoadState('networkidle');
  const sheet = page.getByText('Rivazuru is offline');

  await context.setOffline(true);
  // Moves the page's clock five seconds ahead, so that timers which fall due in that time fire
  // without the test having to wait.
  await page.clock.fastForward(5000);
  await expect(sheet).toBeVisible();

  // She drags it shut, once it has come to rest.
  await sheet.hover();
  // boundingBox gives null for an element that is not visible, in which case both values fall back
  // to zero.
  const { x = 0, y = 0 } = (await sheet.boundingBox()) ?? {};
  await page.mouse.move(x, y - 20);
  await page.mouse.down();
  // From 20 pixels above the text to 200 below its top edge makes a drag of 220 pixels, split into
  // ten moves so that the page sees a movement and not a jump.
  await page.mouse.move(x, y + 200, { steps: 10 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();

  // Coming back and going again makes a second loss. The sheet must open once more although she
  // has shut the first one.
  await context.setOffline(false);
  await context.setOffline(true);
  await page.clock.fastForward(5000);
  await page.getByText('Or go to saved workouts').click();
  await expect(page.getByText('You have no internet connection')).toBeVisible();
});

test('the way from that sheet to her saved workouts asks before it ends a workout or loses a recipe', async ({
  page,
  context,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  // Leaves the context offline. Each caller has to go online before using it again, as a new loss
  // needs a connection to lose.
  const goToSavedWorkouts = async () => {
    await page.waitForLoadState('networkidle');
    await context.setOffline(true);
    await page.clock.fastForward(5000);
    await page.getByText('Or go to saved workouts').click();
  };
  // Looks only inside the question, so a button of the same name on the screen behind it is not
  // pressed.
  const answer = (name: string) =>
    page.getByRole('alertdialog').getByRole('button', { name }).click();

  await page.goto('/?platform=ios&link=NextWorkoutInThePlanner');
  await start(page);
  await goToSavedWorkouts();
  await answer('Return to workout');
  await expect(page.getByTestId('nextExerciseBtn')).toBeVisible();
  await context.setOffline(false);
  // The same question comes a second time, now answered the other way, so that staying and leaving
  // are both covered.
  await goToSavedWorkouts();
  await answer('Quit');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Go to home screen' }).click();

  await page.getByRole('tab', { name: 'Nutrition' }).click();
  await page.getByRole('button', { name: 'Recipe book' }).click();
  await page.getByRole('tab', { name: 'Customised' }).click();
  await page.getByText('Create your own recipe').click();
  await page.getByLabel('Recipe Name').fill('Oat bars');
  // Here an unsaved recipe takes the place of the running workout; after Resume its name must
  // still be in the field.
  await goToSavedWorkouts();
  await answer('Resume');
  await expect(page.getByLabel('Recipe Name')).toHaveValue('Oat bars');
});

test('on a bad day she finds everything as soon as the server is well again', async ({
  page,
  context,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500|ERR_INTERNET_DISCONNECTED/);
  await signIn();
  // A success by its status, but with HTML where the lists expect data, so looking at the status
  // alone does not reveal the failure.
  const maintenancePage = {
    status: 200,
    body: '<html>Back soon</html>',
    headers: { 'Content-Type': 'text/html' },
  };
  const lists = [
    '/workouts/guides/',
    '/users/guide/',
    '/workouts/guide-challenges/registrations/',
    '/workouts/guide-challenges/',
    '/users/workouts/',
    // One of the cards that are picked for her.
    '/workouts/2005/',
  ];
  for (const [place, path] of lists.entries()) {
    // Even places get the maintenance page and odd ones a 500: /workouts/guides/ at place 0 the
    // page, /users/guide/ at place 1 the error. The high number keeps repeated requests failing
    // too.
    await backend.answer(path, { ...(place % 2 ? { status: 500 } : maintenancePage), times: 99 });
  }
  for (const operation of ['getChallenges', 'getEarnedBadges']) {
    // GraphQL operations share one path, so each is picked out by its name.
    await backend.answer('/graphql', { match: { operation }, status: 500, times: 99 });
  }
  await page.goto('/');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toHaveCount(2);
  // A list that could not be loaded must not be presented as one that is empty.
  await expect(page.getByText(/You don't have a/)).toHaveCount(0);

  await backend.forgetAnswers();
  // Nothing is clicked or reloaded here: the return of the connection alone has to make the failed
  // lists load again.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(tryAgain).toHaveCount(0);
  for (const found of [
    page.getByText('Core & Conditioning'),
    page.getByText('My Program'),
    page.getByText('Stronger still'),
    page.getByTestId(/^challengeBox-/).first(),
    page.getByRole('button', { name: 'Iron Friend' }),
  ]) {
    await expect(found).toBeAttached();
  }
});

test('a start without a connection leads to the saved workouts, and back when it returns', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/onboarding\/slides/);
  await signIn();
  // Drops this request instead of answering it, so the start fails as it would without a network.
  await backend.answer('/onboarding/slides', { drop: true });
  // The network itself stays up; only what the browser says about it is changed. The listener is
  // registered before the app's scripts and in the capture phase, so onLine is already true when
  // the app handles the same event.
  await page.addInitScript(() => {
    let isOnline = false;
    Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
    addEventListener('online', () => (isOnline = true), { capture: true });
  });
  await page.goto('/');
  await expect(page.getByText('You have no internet connection')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Saved Workouts' })).toBeVisible();
  // The start must not even have asked for the member while it believed itself offline.
  expect(await backend.requests('/rest-auth/user/')).toEqual([]);

  await page.evaluate(() => dispatchEvent(new Event('online')));
  await page.getByRole('button', { name: 'Go to home screen' }).click();
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Saved Workouts' })).toHaveCount(0);
});

test('a workout that has lost its connection counts as soon as it is back', async ({
  page,
  context,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  await page.goto('/?link=NextWorkoutInThePlanner');
  await start(page);
  // Cut only after the workout has started, so that the finish is what happens offline.
  await context.setOffline(true);
  await finish(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Completed Offline')).toBeVisible();

  const reports = async () => (await backend.requests({ method: 'PATCH' })).map(({ body }) => body);
  // The page says completed, but no report may have reached the backend yet.
  expect(await reports()).toEqual([]);
  await context.setOffline(false);
  // Polled, because the report is sent some time after the connection returns. The list must have
  // exactly one entry, so a report sent twice fails.
  await expect.poll(reports).toMatchObject([{ completion_type: 'workout_complete' }]);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('a workout that she quits without a connection counts, and leaves nothing behind', async ({
  page,
  context,
  signIn,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn();
  await page.goto('/?link=NextWorkoutInThePlanner');
  await start(page);
  await context.setOffline(true);
  await page.keyboard.press('Escape');
  // The first Escape has to take effect before the second is pressed, and the vanished button
  // shows that it has.
  await expect(page.getByTestId('nextExerciseBtn')).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Quit', exact: true }).click();
  await page.getByTestId('Ran Out Of Time').click();
  // She quits early but has the workout counted, so the same message as for a finished one is
  // expected next.
  await page.getByTestId('markWorkoutCompleteOption').click();
  await page.getByTestId('confirmQuitWorkout').click();

  await expect(page.getByText('Completed Offline')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});
