/*
 * Opens classes by link and checks what a member can do with them: like them, agree to pre-natal
 * terms, plan them on several days and start them. The tests compare what the screen shows with
 * the requests that reached the backend, and make some of those requests fail to see how the app
 * recovers. Expected errors are announced before the step that causes them.
 */
import type { Page } from '@playwright/test';
import { addDays } from '../backend/days';
import { expect, test, today } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

const openClass = async (page: Page, screen: string, id: number) => {
  await page.goto(`/?link=${screen}/workout=~obj/workout-id=${id}`);
};
const start = (page: Page) => page.getByRole('button', { name: 'Start Workout' }).last();
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).last();

test('a class that she likes is among her favourites, and a refused change is taken back', async ({
  page,
  backend,
  expectError,
}) => {
  await openClass(page, 'OnDemandOverview', 2503);
  await expect(page.getByText('20mins')).toBeVisible();
  await expect(page.getByText('No Equipment Needed')).toBeVisible();
  // The button's name tells the state: while it offers to remove the class, the class is liked.
  const liked = page.getByRole('button', { name: 'Remove from favourites' });
  await page.getByRole('button', { name: 'Add to favourites' }).click();
  await expect(liked).toBeVisible();
  await expect.poll(() => backend.requests('/workouts/2503/favourite/')).toHaveLength(1);

  // Opened afresh, so the like has to come from the backend and not from the state of the page.
  await openClass(page, 'OnDemandOverview', 2503);
  await expect(liked).toBeVisible();
  expectError(/status of 500 .*\/remove-favourite\//);
  await backend.answer('/workouts/2503/remove-favourite/', { status: 500 });
  await liked.click();
  await expect(page.getByText('Error while managing favourite workouts...')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The removal was refused, so the button must offer it again.
  await expect(liked).toBeVisible();

  await page.goto('/?link=ViewAllFavourites');
  await page.getByTestId('allFavourites').getByText('Boxing Basics').click();
  await expect(page.getByText('20mins')).toBeVisible();
});

test('before a pre-natal class she agrees to its terms, and no failure keeps her from it', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 500/);
  await backend.answer('/workouts/2404/', { status: 500 });
  await openClass(page, 'VideoWorkoutScreen', 2404);
  await expect(page.getByText('Sorry, unable to load the workout.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await start(page).click();

  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(goOn).toBeDisabled();
  // Closing the terms without agreeing must leave her on the overview, with no session begun.
  await page.getByTestId('closeTitleHeaderBtn').click();
  await expect(goOn).toBeHidden();

  const sessions = () => backend.requests({ operation: 'createSession' });
  expect(await sessions()).toHaveLength(0);
  // Even when the session cannot be created, the video has to open.
  await backend.answer('/graphql', { match: { operation: 'createSession' }, status: 500 });
  await start(page).click();
  await page.getByRole('checkbox').click();
  await goOn.click();
  await expect(page.getByTestId('fullScreenVideoScreen').locator('video')).toBeVisible();
  // The request may arrive after the video shows and may be repeated, so the test waits for at
  // least one.
  await expect.poll(async () => (await sessions()).length).toBeGreaterThan(0);
});

test('a class is planned on the days that she chooses, and each overview keeps its own class', async ({
  page,
  backend,
}) => {
  const id = 2502;
  // Puts a second class, 2504, on today, so that the planner can later lead to another overview on
  // top of the first.
  await backend.asMember('member@example.com', 'POST', '/users/workouts/', [
    { date: today, workout: 2504 },
  ]);
  await openClass(page, 'OnDemandOverview', id);
  const calendar = page.getByTestId('monthCalendar');
  const dayOf = (date: string) => page.getByTestId(`calendarDay-${date}`).last();
  // Four days after the 28th is in the next month, whatever the month's length: 2023-01-28 gives
  // 2023-02-01, and so 2023-02-10.
  const nextMonth = `${addDays(`${today.slice(0, 7)}-28`, 4).slice(0, 7)}-10`;
  const openCalendar = async () => {
    await page.getByRole('button', { name: 'Add to planner' }).last().click();
    await expect(calendar).toBeVisible();
  };
  await openCalendar();
  await dayOf(today).click();
  await page.getByRole('button', { name: 'Next month' }).click();
  await dayOf(nextMonth).click();
  await page.getByRole('button', { name: 'Add to planner' }).last().click();

  const planned = page.getByTestId(`plannerDay-${today}`);
  await expect(planned.getByText('Dumbbell Hour')).toBeVisible();
  // The first request is the test's own, made above for 2504, so it is left out. The app must send
  // both days in a single one.
  const plans = (await backend.requests({ method: 'POST', path: '/users/workouts/' })).slice(1);
  expect(plans.map(({ body }) => body)).toEqual([
    [
      { date: today, workout: id },
      { date: nextMonth, workout: id },
    ],
  ]);

  await planned.getByText('Deep Stretch').click();
  await expect(page.getByText('Long holds for hips')).toBeVisible();
  // The first step back leaves Deep Stretch for the planner, the second returns to the overview of
  // the dumbbell class.
  await back(page).click();
  await back(page).click();
  await expect(page.getByText('one pair of dumbbells')).toBeVisible();
  await start(page).click();
  await expect(page.getByTestId('fullScreenVideoScreen')).toBeVisible();
  const session = { operation: 'createSession' };
  // The newest session must be for 2502, although 2504 was opened in between.
  await expect
    .poll(async () => (await backend.requests(session)).at(-1)?.body)
    .toMatchObject({ variables: { workoutId: `workout::${id}` } });
  await page.keyboard.press('Escape');

  await openCalendar();
  // Days that already have this class cannot be chosen a second time.
  await expect(dayOf(today)).toBeDisabled();
  await page.getByRole('button', { name: 'Next month' }).click();
  await expect(dayOf(nextMonth)).toBeDisabled();
});
