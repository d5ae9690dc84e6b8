import type { Locator, Page } from '@playwright/test';
import { addDays } from '../backend/days';
import type { BackendControl } from './controlBackend';
import { expect, test, today } from './fixtures';
import { hold } from './hold';
import { finish, start } from './playWorkout';

test.beforeEach(({ signIn }) => signIn());

const button = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') }).filter({ visible: true });
const alert = (page: Page, title: string | RegExp) =>
  page.getByRole('alertdialog', { name: title });
const rowsOf = (page: Page) => page.getByTestId('workoutOverviewGroupList').getByRole('link');

/** Draws a row to the left. */
async function drag(row: Locator) {
  await row.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  const { mouse } = row.page();
  await mouse.move(x + 250, y + 20);
  await mouse.down();
  await mouse.move(x + 200, y + 20, { steps: 5 });
  await mouse.move(x + 50, y + 20, { steps: 5 });
  await mouse.up();
}
const placeOf = async (row: Locator) => Math.round((await row.boundingBox())?.x ?? 0);

test('her next workout tells what it asks, and a row offers more when it is drawn aside', async ({
  page,
}) => {
  await page.goto('/?link=NextWorkoutInThePlanner');
  const overview = page.getByTestId('workoutOverviewScreen');
  await expect(overview.getByText('With Derud')).toBeVisible();
  await expect(page.getByText('Equipment Needed')).toBeVisible();
  await expect(page.getByText('Muscles Used')).toBeVisible();

  const [first, second] = [rowsOf(page).nth(1), rowsOf(page).nth(2)];
  await drag(first);
  await expect.poll(() => placeOf(first)).toBe(-114);
  await drag(second);
  await expect.poll(() => placeOf(second)).toBe(-114);
  await expect.poll(() => placeOf(first)).toBe(0);

  const history = button(page, 'Exercise history');
  await history.nth(1).focus();
  await expect.poll(() => placeOf(first)).toBe(-114);
  await history.nth(2).click();
  await expect(page.getByText('No entries')).toBeVisible();
});

test('the pages before a workout lead into it, and the way back leads past them', async ({
  page,
}) => {
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2105');
  await expect(button(page, 'Next')).toBeVisible();
  await page.getByTestId('startWorkoutBtn').click();
  for (const label of ['Next', 'View movements', 'Start Workout']) {
    await button(page, label).last().click();
  }
  await page.getByTestId('initialCountDown').click();

  await expect(page.getByTestId('nextExerciseBtn')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('nextExerciseBtn')).toBeHidden();
  await expect(page.getByText('With Pell')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText("Don't Quit Now!")).toBeVisible();
});

/** Saves the workout on show on the device. */
async function download(page: Page) {
  await page.getByTestId('downloadWorkoutBtn').click();
  await alert(page, /download this workout session for offline use/)
    .getByText('OK')
    .click();
}

test('a workout is kept on the device, and done without a connection', async ({
  page,
  context,
  backend,
  expectError,
}) => {
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
  await download(page);
  await expect(page.getByText('Saving...')).toBeVisible();
  await alert(page, 'Success!').getByText('OK').click();

  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001/offline=true');
  await expect(rowsOf(page).first()).toBeVisible();
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  const asked = (await backend.requests()).length;
  await expect(page.getByTestId(/^image-background-blob:/).first()).toBeInViewport();

  const thrust = rowsOf(page).filter({ hasText: 'Barbell hip thrust' });
  await drag(thrust);
  await button(page, 'Exercise history').nth(7).click();
  await expect(page.getByText('Felt strong today.').first()).toBeVisible();
  await page.keyboard.press('Escape');

  await start(page);
  const playing = page.locator('video').first();
  await expect(playing).toHaveAttribute('src', /^blob:/);
  const time = () => playing.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(time).toBeGreaterThan(0);

  await page.keyboard.press('Escape');
  await thrust.click();
  await page.getByTestId('weightTrackerBtn').click();
  await page.getByTestId('WEIGHT_0').fill('12,5');
  await page.getByTestId('REP_0').fill('8');
  await button(page, 'Back').last().click();
  // What waits to be sent has a `recordId`.
  const isKept = () =>
    page.evaluate(() => JSON.stringify({ ...localStorage }).includes('recordId'));
  await expect.poll(isKept).toBe(true);
  expect((await backend.requests()).slice(asked)).toEqual([]);

  await page.close();
  await context.setOffline(false);
  await (await context.newPage()).goto('/');
  const logs = () => backend.requests({ operation: 'setExerciseData' });
  await expect.poll(logs).toHaveLength(1);
  expect((await logs())[0]?.body).toMatchObject({
    variables: { sets: expect.arrayContaining([{ weight: 12.5, reps: 8, unit: 'KG' }]) },
  });
});

test('a workout whose video does not come is not saved', async ({ page, expectError }) => {
  expectError(/status of 500/);
  await page.route('**/*.mp4', (route) => route.fulfill({ status: 500 }));
  await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
  await download(page);
  await alert(page, 'Error').getByText('OK').click();
  await expect(page.getByTestId('downloadWorkoutBtn')).toBeEnabled();
});

/** How the server has answered the reports of her workouts. */
const answers = async (backend: BackendControl) =>
  (await backend.requests({ method: 'PATCH' })).map(({ status }) => status);

test('a finished workout is recorded once, whatever the server says at first', async ({
  page,
  context,
  backend,
  expectError,
}) => {
  expectError(/status of 500|ERR_INTERNET_DISCONNECTED/);
  await page.goto('/?link=NextWorkoutInThePlanner');
  await start(page);
  await backend.answer('/users/workouts/*', { match: { method: 'PATCH' }, status: 500 });
  await finish(page);
  await expect(button(page, 'Continue')).toBeVisible();

  await context.setOffline(true);
  await context.setOffline(false);
  await expect.poll(() => answers(backend)).toEqual([500, 200]);
});

test('a workout that she did yesterday counts, although the server fails at first', async ({
  page,
  context,
  backend,
  expectError,
}) => {
  expectError(/status of 500|ERR_INTERNET_DISCONNECTED/);
  await page.goto('/?link=NextWorkoutInThePlanner');
  await page.getByTestId('overviewMoreAction').click();
  await button(page, 'Mark Workout Complete').click();
  const yesterday = addDays(today, -1);
  await page.getByTestId(`startDate-${yesterday}`).click();
  await backend.answer('/users/workouts/*', { match: { method: 'PATCH' }, status: 500 });
  await button(page, 'Choose').click();
  await expect(page.getByTestId('startWorkoutBtn')).toBeHidden();

  await context.setOffline(true);
  await context.setOffline(false);
  await expect.poll(() => answers(backend)).toEqual([500, 200]);
  expect((await backend.requests({ method: 'PATCH' }))[1]?.body).toMatchObject({
    date: yesterday,
    completion_type: 'pre_start',
  });
});

test('a workout that she starts again is whole, whatever she did of it', async ({ page }) => {
  const did = {
    workout_exercise: { id: 1, exercise: { id: 1 }, exercise_group: 'WORKOUT' },
    exercise: { id: 1, name: 'Plank' },
  };
  await page.route(/\/users\/workouts\/\d+\/$/, (route) =>
    route.request().method() === 'GET'
      ? route.fulfill({ json: { user_exercise_data: [did] } })
      : route.continue(),
  );
  await page.goto('/?link=PlanOverview');
  await page.getByTestId('Week 1 Lower Body').click();
  await expect(rowsOf(page)).toHaveText(/Plank/);

  await page.getByTestId('overviewMoreAction').last().click();
  await button(page, 'Restart Workout').click();
  await alert(page, 'Restart Workout').getByText('Yes').click();
  await expect(page.getByTestId('startWorkoutBtn')).toBeVisible();
  await expect(rowsOf(page).nth(1)).toBeVisible();
});

test('after a workout she is asked once whether she likes the app', async ({ page, context }) => {
  await page.goto('/?link=NextWorkoutInThePlanner');
  await page.evaluate(() => localStorage.removeItem('askedUserToRateApp'));
  await start(page);
  await finish(page);
  await expect(page.getByText('Enjoying Rivazuru?')).toBeVisible();
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'Reviews' }));
  const store = context.waitForEvent('page');
  await button(page, 'Yes!').click();
  expect((await store).url()).toContain('play.google.com');
  await expect(page.getByText('Enjoying Rivazuru?')).toBeHidden();
  expect(await page.evaluate(() => localStorage.getItem('askedUserToRateApp'))).toBe('true');
});

test('a finished workout is shared as a picture without buttons', async ({ page }) => {
  const takePicture = await hold(page, '**/html2canvas*');
  await page.goto('/?link=NextWorkoutInThePlanner');
  await start(page);
  await finish(page);
  const praise = /^(You did it|Well done|I'm so proud of you|You made it|Getting stronger .*)!$/;
  await expect(page.getByText(praise)).toBeVisible();

  const picture = page.waitForEvent('download');
  await button(page, 'Share').click();
  await expect(page.getByText('In your app store')).toBeInViewport();
  await expect(page.getByText('Search', { exact: true })).toBeInViewport();
  await expect(page.getByRole('button').filter({ visible: true })).toHaveCount(0);
  takePicture();
  expect((await picture).suggestedFilename()).toBe('Workout Completed.jpg');
  await expect(button(page, 'Continue')).toBeVisible();
});
