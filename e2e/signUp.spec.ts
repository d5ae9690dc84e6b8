import type { Page } from '@playwright/test';
import { expect, test, today } from './fixtures';
import { turnTo } from './turnTo';

const alertOf = (page: Page) => page.getByRole('alertdialog');
const closeAlert = async (page: Page, ...texts: string[]) => {
  for (const text of texts) await expect(alertOf(page)).toContainText(text);
  await alertOf(page).getByRole('button', { name: 'OK' }).click();
};

test('a visitor signs up, and is welcomed once', async ({ page, backend }) => {
  await page.goto('/');
  await page.getByTestId('landingSignUpBtn').click();
  await page.getByTestId('signupBtn').click();
  await closeAlert(page, 'First name: This field is required', 'You must be at least 16 years old');
  expect(await backend.requests('/api/v1/signup/')).toEqual([]);

  await page.getByTestId('userFirstNameInput').fill('Ada');
  await page.getByTestId('userLastNameInput').fill('Holm');
  await page.getByTestId('userEmailInput').fill('ada@example.com');
  await page.getByTestId('userPasswordInput').fill('training1');
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await turnTo(page, 'Month', 11);
  await turnTo(page, 'Day', 30);
  await turnTo(page, 'Year', Number(today.slice(0, 4)) - 1999, 'end');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByTestId('dob')).toHaveText('31/12/1999');
  await page.getByTestId('marketingOptOut').click();
  await page.getByTestId('signupBtn').click();
  await expect(page.getByText('All signed up!')).toBeVisible();
  const [request] = await backend.requests('/api/v1/signup/');
  expect(request?.body).toMatchObject({ dob: '1999-12-31', marketingEmails: false });

  await page.reload();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('a new member finds her first program', async ({ page, backend, signIn, expectError }) => {
  expectError(/status of 500/);
  await signIn('second@example.com');
  await page.goto('/');
  await page.getByTestId('allSignedUpSkipNotificationsBtn').click();
  const goOn = page.getByTestId('surveyContinueBtn').last();
  await page.getByText('Get stronger').click();
  await goOn.click();
  await page.getByText('Beginner', { exact: true }).click();
  await goOn.click();
  const [check] = await backend.requests({ operation: 'getProgramRecommendationsCheck' });
  expect(check?.body).toMatchObject({
    variables: { answerIds: ['goal-strength', 'none-2', 'none-3'] },
  });
  const [settings] = await backend.requests({
    method: 'PATCH',
    path: '/notifications/settings',
  });
  expect(settings?.body).toMatchObject({ settings: { BRAZE_PUSH_NOTIFICATION: false } });

  await page.getByText('A bit of both').click();
  await goOn.click();
  await expect(page.getByText('One sec')).toBeVisible();
  await expect(page.getByText('Here are our 3 program recommendations for you;')).toBeVisible();

  await page.getByText('Strong From Start').click();
  await page.getByRole('button', { name: 'Choose this program' }).click();
  await expect(page.getByText('Customise program')).toBeVisible();
  await page.getByTestId('three_times_per_week').click();
  await page.getByTestId('programSelectorContinueBtn').click();
  await page.getByRole('button', { name: /day / }).nth(2).click();

  await backend.answer('/users/guide/', { match: { method: 'POST' }, status: 500 });
  const join = page.getByRole('button', { name: 'Join the program' });
  await join.click();
  await closeAlert(page, 'We are experiencing issues at the moment');
  const sent = () => backend.requests({ path: '/users/guide/', method: 'POST' });
  expect(await sent()).toHaveLength(1);
  await join.dblclick();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  const [, request, ...others] = await sent();
  expect(others).toEqual([]);
  expect(request?.body).toMatchObject({
    guide: 11,
    difficulty: 'BEGINNER',
    workout_frequency: 'three_times_per_week',
  });
});

test('a program for a pregnancy asks for the trimester and the first workout', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500.*phases/);
  await signIn('second@example.com');
  await page.goto('/');
  await page.getByTestId('allSignedUpEnableNotificationsBtn').click();
  await page.getByText('Train through pregnancy').click();
  await page.getByTestId('surveyContinueBtn').click();
  await backend.answer('/workouts/guides/15/phases/', { status: 500 });
  await page.getByText('Bump & Beyond').click();
  const choose = page.getByRole('button', { name: 'Choose this program' });
  await expect(choose).toBeDisabled();
  await page.getByRole('button', { name: 'Try again' }).click();
  await choose.click();
  await page.getByTestId('TRIMESTER_2').click();
  await page.getByTestId('programSelectorContinueBtn').click();
  await page.getByText('I agree to the terms').click();
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await page.getByRole('button', { name: /day / }).nth(1).click();
  await page.getByRole('button', { name: 'Join the program' }).click();

  const setFirst = page.getByRole('button', { name: 'Set as first workout' });
  await setFirst.click();
  await closeAlert(page, 'We are experiencing issues at the moment');
  await page.getByText('Breath & Hips').first().click();
  await setFirst.click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  const [request] = await backend.requests({ path: '/users/guide/', method: 'POST' });
  expect(request?.body).toMatchObject({
    difficulty: 'OPEN_LEVEL',
    ppn_trimester: 'TRIMESTER_2',
    next_workout: expect.any(Number),
  });
});

test('a survey that a link has opened can be left', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/?link=Survey/explore=true');
  await page.getByText('Learn to run').click();
  await page.getByTestId('surveyContinueBtn').click();
  await expect(page.getByTestId('recommendedProgramsScreen')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('categorisedProgramsScreen')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('surveyScreen')).toBeVisible();
});
