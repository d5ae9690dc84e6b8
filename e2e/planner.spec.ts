import type { Locator, Page } from '@playwright/test';
import { addDays, mondayOf } from '../backend/days';
import type { UserWorkout } from '../src/workout/types';
import { expect, test, today } from './fixtures';
import { hold } from './hold';

const MEMBER = 'member@example.com';
const monday = mondayOf(today);
const nextWeek = addDays(monday, 7);

test.beforeEach(({ signIn }) => signIn());

const openPlanner = async (page: Page, date = today) => {
  await page.goto(`/?link=Planner/date=${date.replaceAll('-', '%252D')}`);
  await expect(page.getByTestId(`plannerDay-${date}`)).toBeVisible();
};
const row = (page: Page, date: string) => page.getByTestId(`plannerDay-${date}`);
const chips = (page: Page, date: string) =>
  row(page, date).getByRole('button').filter({ hasText: /\w/ }).allInnerTexts();
const longPress = { delay: 1200 };

test('the home screen leads to the planner', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Hey, Maya!')).toBeVisible();
  await page.getByTestId('weekOverviewPanel').click();
  await expect(row(page, today)).toBeVisible();
});

test('a link opens the week of its day, which is asked for once, and quick presses turn one week', async ({
  page,
  backend,
}) => {
  await openPlanner(page, '2024-03-06');
  await expect(page.getByText('4th - 10th March')).toBeVisible();

  const next = page.getByRole('button', { name: 'Next week' });
  await next.dblclick();
  await expect(page.getByText('11th - 17th March')).toBeVisible();
  await next.click();
  await expect(page.getByText('18th - 24th March')).toBeVisible();
  await next.click();
  await expect(page.getByText('25th - 31st March')).toBeVisible();
  await page.getByRole('button', { name: 'Previous week' }).click();
  await expect(page.getByText('18th - 24th March')).toBeVisible();

  const weeks = (await backend.requests('/users/workouts/')).map(({ query }) => query.start_date);
  expect(weeks.filter((start) => start === '2024-03-04')).toHaveLength(1);
});

test('a week that does not come can be asked for again, on the home screen and in the planner', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/500 .*\/users\/workouts\//);
  await backend.answer('/users/workouts/', { status: 500, times: 100 });
  await page.goto('/');
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  await expect(page.getByText('Rest Day')).toBeHidden();
  await page.getByTestId('weekOverviewPanel').click();
  await expect(row(page, today)).toBeHidden();
  await backend.forgetAnswers();
  await again.click();
  await expect(row(page, today).getByRole('button').first()).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Slow Evening Flow' })).toBeVisible();
});

test('a workout moves to the top of another day, and is still there after a reload', async ({
  page,
  backend,
}) => {
  const [from, to] = [addDays(nextWeek, 1), addDays(nextWeek, 2)];
  await backend.asMember(MEMBER, 'POST', '/users/workouts/', [
    { date: from, workout: 2302 },
    { date: to, workout: 2001 },
    { date: to, workout: 2002 },
  ]);
  await openPlanner(page, to);
  await expect(row(page, from).getByText('Slow Evening Flow')).toBeVisible();
  const before = await chips(page, to);
  expect(before.length).toBeGreaterThan(1);
  await row(page, from).getByText('Slow Evening Flow').click(longPress);
  await expect(page.getByTestId(`moveTo-${from}`)).toBeDisabled();
  await page.getByTestId(`moveTo-${to}`).click();
  await page.getByRole('button', { name: 'Move' }).click();

  const after = ['SLOW EVENING FLOW', ...before];
  await expect.poll(() => chips(page, to)).toEqual(after);
  const [sent] = await backend.requests({ method: 'PATCH' });
  expect(sent?.body).toEqual({ date: to, order: 0 });
  await openPlanner(page, to);
  await expect.poll(() => chips(page, to)).toEqual(after);
});

test('a workout of her program goes after a question; her own goes at once, and returns when the server refuses', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 500/);
  const date = addDays(nextWeek, 6);
  await backend.asMember(MEMBER, 'POST', '/users/workouts/', [{ date, workout: 2302 }]);
  const week: UserWorkout[] = await backend.asMember(
    MEMBER,
    'GET',
    `/users/workouts/?start_date=${nextWeek}&end_date=${date}`,
  );
  const ofProgram = week.find((entry) => entry.is_guide_workout && !entry.hide_workout);
  await openPlanner(page, date);

  const removed = row(page, ofProgram?.date ?? '').getByText(ofProgram?.workout.name ?? '');
  await removed.click(longPress);
  await page.getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Delete guide workout?')).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(removed).toBeHidden();
  const [hidden] = await backend.requests({ method: 'PATCH' });
  expect(hidden?.body).toEqual({ hide_workout: true });

  const own = row(page, date).getByText('Slow Evening Flow');
  const remove = async () => {
    await own.click(longPress);
    await page.getByRole('button', { name: 'Delete' }).click();
  };
  await backend.answer('/users/workouts/*', { match: { method: 'DELETE' }, status: 500 });
  await remove();
  await page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();
  await expect(own).toBeVisible();
  await remove();
  await expect(own).toBeHidden();
});

test('what she missed last week can move to today', async ({ page, backend }) => {
  const lastWeek = addDays(monday, -7);
  const week: UserWorkout[] = await backend.asMember(
    MEMBER,
    'GET',
    `/users/workouts/?start_date=${lastWeek}&end_date=${addDays(monday, -1)}`,
  );
  const missed = week.find((entry) => entry.is_guide_workout && !entry.completed) as UserWorkout;
  await openPlanner(page, missed.date);
  await expect(page.getByRole('button', { name: 'Add workout' })).toBeHidden();
  const chip = row(page, missed.date as string).getByText(missed.workout.name as string);
  await chip.click();
  await expect(page.getByText('Shift guide forward?')).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(chip).toBeHidden();

  const [sent] = await backend.requests('/users/guide/reset-workouts-to-date/');
  expect(sent?.body).toEqual({ reset_to_date: today, starting_user_workout: missed.id });
});

test('today takes another workout, and her program more weeks', async ({ page }) => {
  await openPlanner(page);
  await page.getByRole('button', { name: 'Add Weeks 9 - 12' }).click();
  const added = page.getByRole('alertdialog');
  await expect(added).toContainText(
    'New phase workouts have been successfully added to your planner.',
  );
  await added.getByRole('button').click();
  await expect(page.getByRole('button', { name: /Add Weeks/ })).toBeHidden();

  const addOne = row(page, today).getByRole('button', { name: 'Add workout' });
  await addOne.click();
  const found = page.getByRole('link', { name: /Kettlebell EMOM/ }).locator('..');
  const add = found.getByRole('button', { name: 'Add' });
  await page.getByRole('button', { name: 'Cardio', exact: true }).click();
  await add.click();
  await expect(row(page, today).getByText('Kettlebell EMOM')).toBeVisible();
  await addOne.click();
  await page.getByRole('button', { name: 'Cardio', exact: true }).click();
  await expect(add).toBeDisabled();
});

/** Puts a finger on a workout that has come to rest, and tells where. */
async function touch(chip: Locator) {
  await chip.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await chip.boundingBox()) ?? {};
  await chip.page().mouse.down();
  return { x: x + width / 2, y: y + height / 2 };
}

test('on an iPhone a workout is dragged to another day, and into the trash', async ({
  page,
  backend,
}) => {
  const [from, to] = [addDays(nextWeek, 1), addDays(nextWeek, 4)];
  await backend.asMember(MEMBER, 'POST', '/users/workouts/', [{ date: from, workout: 2302 }]);
  await page.goto(`/?link=Planner/date=${from.replaceAll('-', '%252D')}#platform=ios`);

  const chip = page.getByTestId(/^plannerDay-/).getByText('Slow Evening Flow');
  const drag = async (x: number, y: number) => {
    const { x: left, y: top } = await touch(chip);
    // A finger seldom goes straight up or down.
    await page.mouse.move(left + 10, top + 12);
    await page.mouse.move(x, y, { steps: 8 });
    await page.mouse.up();
  };
  await chip.hover();
  const target = await row(page, to).boundingBox();
  await drag(200, (target?.y ?? 0) + 30);
  await expect(row(page, to).getByText('Slow Evening Flow')).toBeVisible();
  await drag(195, 760);
  await expect(chip).toBeHidden();
  const sent = (await backend.requests()).filter(({ method }) => /PATCH|DELETE/.test(method));
  expect(sent.map(({ method, body }) => [method, body ?? null])).toEqual([
    ['PATCH', { date: to, order: 0 }],
    ['DELETE', null],
  ]);
});

test('on an iPhone a workout that leaves the planner under her finger is let go', async ({
  page,
  backend,
}) => {
  const planned = `/users/workouts/?start_date=${today}&end_date=${today}`;
  const entries: UserWorkout[] = await backend.asMember(MEMBER, 'GET', planned);
  const own = entries.find(({ workout }) => workout.name === 'Slow Evening Flow');
  await page.goto(`/?link=Planner/date=${today.replaceAll('-', '%252D')}#platform=ios`);
  const chip = row(page, today).getByText('Slow Evening Flow');
  await expect(chip).toBeVisible();

  // Her other phone removes it, which this one learns when she has it under her finger.
  await backend.asMember(MEMBER, 'PATCH', `/users/workouts/${own?.id}/`, { hide_workout: true });
  const answer = await hold(page, /\/users\/workouts\/\?/);
  await page.getByRole('button', { name: 'Next week' }).click();
  await expect(chip).toBeHidden();
  await page.getByRole('button', { name: 'Previous week' }).click();
  const { x, y } = await touch(chip);
  await page.mouse.move(x, y + 70, { steps: 8 });
  const target = page.getByTestId('deleteTarget');
  await expect(target).not.toHaveAttribute('aria-hidden');
  answer();
  await expect(chip).toBeHidden();
  await expect(target).toHaveAttribute('aria-hidden', 'true');
});
