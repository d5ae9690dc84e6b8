/*
 * Changes the settings of a member and checks that the screen agrees with the server, above all
 * when the server refuses. The pattern is a refusal set with backend.answer(), a press, the alert,
 * and the same press again. The second press goes through without the refusal being lifted, so the
 * tests rely on its being used up by one request. Failures that a test brings about are announced
 * with expectError() before they happen.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Alerts are found by their title, so closing one also proves that it was the expected one.
 */
const alert = (page: Page, name: string) => page.getByRole('alertdialog', { name });

/** Turns the wheel that a press has opened. */
async function choose(page: Page, name: string) {
  // The text may also stand on the page behind the wheel, so the last one is taken. The wheel has
  // to be gone at the end, or it could catch the next press.
  await page.getByText(name, { exact: true }).last().click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeHidden();
}

async function openProfile(page: Page) {
  // Loads the app anew, so what the profile shows afterwards does not come from the memory of the
  // page.
  await page.goto('/');
  await page.getByTestId('profileBtn').click();
  await expect(page.getByText('Maya Lindqvist')).toBeVisible();
}

test('units are changed in place, once the server has them', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  await openProfile(page);
  const units = page.getByRole('link', { name: /Default Units/ });

  // Refuses the change alone; reading the member from the same path still works.
  await backend.answer('/rest-auth/user/', { match: { method: 'PATCH' }, status: 500 });
  await units.click();
  await choose(page, 'Imperial (lb, fl.oz)');
  await alert(page, 'Error').getByRole('button').click();
  // The old unit must still be there, although the wheel had been confirmed with the new one.
  await expect(units).toContainText('Metric (kg, ml)');

  await units.click();
  await choose(page, 'Imperial (lb, fl.oz)');
  await expect(units).toContainText('Imperial (lb, fl.oz)');
  const changes = await backend.requests({ method: 'PATCH', path: '/rest-auth/user/' });
  // Compared as a whole: the request may carry the unit and nothing else of the member.
  expect(changes.at(-1)?.body).toEqual({ default_metric_unit: 'IMPERIAL' });

  // Two other screens have to follow the change as well, one in its label and one in its chosen
  // button.
  await page.goto('/?link=PersonalBests');
  await page.getByRole('button', { name: 'Add personal best' }).click();
  await expect(page.getByText('lbs', { exact: true })).toBeVisible();
  await page.goto('/?link=CalorieInformation');
  await expect(page.getByRole('radio', { name: 'LBS' })).toBeChecked();
});

test('a new calorie target chooses its range and clears the plan, unless the server refuses', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  await openProfile(page);
  await page.getByText('Calorie Calculator').click();
  const save = page.getByRole('button', { name: 'Save' });
  // Pressed before the form is filled in, which must bring an alert instead of a request.
  await save.click();
  await alert(page, 'All fields are required').getByRole('button').click();

  for (const [box, value] of [
    ['Height (Ft)', '5'],
    ['(Inches)', '6'],
    ['Goal', 'Maintain Weight'],
    ['Activity Level', '2-3x per week exercise.'],
  ] as const) {
    await page.getByRole('button', { name: box }).click();
    await choose(page, value);
  }
  // Typed key by key, as a member would, with a comma. The form shows it as 60.4 when it is opened
  // again.
  await page.getByPlaceholder('Weight').pressSequentially('60,4');

  // Requests to /graphql share one path, so they go by the name of their operation and the others
  // by their path. The rest is filtered out, which leaves the order of the two that matter.
  const sent = async () =>
    (await backend.requests({ method: 'POST' }))
      .map(({ operation, path }) => operation ?? path)
      .filter((name) => /updateUserNutritionSettings|meal-plan\/clear/.test(name));
  const confirm = async () => {
    await save.click();
    await alert(page, 'Change Calorie Range').getByRole('button', { name: 'Yes' }).click();
  };
  await backend.answer('/graphql', {
    match: { operation: 'updateUserNutritionSettings' },
    status: 500,
  });
  await confirm();
  await alert(page, 'Error').getByRole('button').click();
  // The refused target must not have cleared the plan: the clearing may follow just after a target
  // that was stored.
  expect(await sent()).toEqual(['updateUserNutritionSettings']);

  await confirm();
  await expect(page.getByText('Maya Lindqvist')).toBeVisible();
  expect(await sent()).toEqual([
    'updateUserNutritionSettings',
    'updateUserNutritionSettings',
    '/meals/user-meal-plan/clear/',
  ]);
  // The first request is the refused one, so the second is looked at.
  const [, change] = await backend.requests({ operation: 'updateUserNutritionSettings' });
  // From 1400 to 1800 kilocalories.
  expect(change?.body).toMatchObject({ variables: { dietTypeId: '2', calorieRangeId: '1' } });

  // Opened anew, the form has to bring back what was stored, with feet and inches apart.
  await openProfile(page);
  await page.getByText('Calorie Calculator').click();
  await expect(page.getByPlaceholder('Weight')).toHaveValue('60.4');
  for (const text of ['5ft', '6in', 'Maintain Weight', '2-3x per week exercise.']) {
    await expect(page.getByText(text)).toBeVisible();
  }
});

test('a refused diet keeps her choice, and the next press takes it', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  // Done before the sign-in, so that the app meets the member with the flag already off.
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=SelectDiet');
  await page.getByRole('radio', { name: /Vegan/ }).click();

  await backend.answer('/graphql', {
    match: { operation: 'updateUserNutritionSettings' },
    status: 500,
  });
  const start = page.getByRole('button', { name: 'Get Started' });
  await start.click();
  await alert(page, 'Error').getByRole('button').click();
  // Vegan stays chosen after the refusal, so the next press needs no new choice.
  await expect(page.getByRole('radio', { name: /Vegan/ })).toBeChecked();
  await start.click();
  await expect(start).toBeHidden();
  await expect(page.getByRole('tab', { name: 'NUTRITION' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('who she is changes everywhere; what the server refuses stays as she typed it', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 400/);
  await signIn();
  await openProfile(page);
  await page.getByText('Edit profile').click();
  const save = page.getByRole('button', { name: 'Save' });
  // As long as nothing has been changed there is nothing to save.
  await expect(save).toBeDisabled();

  await page.getByPlaceholder('First name').fill('Mia');
  // No answer is prepared here: the address belongs to another member, and the backend itself
  // refuses it with a 400.
  await page.getByLabel('Email').fill('second@example.com');
  await save.click();
  await alert(page, 'Another member').getByRole('button').click();
  await expect(page.getByLabel('Email')).toHaveValue('second@example.com');

  await page.getByLabel('Change photo').click();
  // The waiting starts before the press that opens the chooser and is awaited after it. Started
  // later, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose From Gallery').click();
  await (await chooser).setFiles('src/images/rest-day.jpg');
  await page.getByRole('button', { name: 'Confirm' }).click();
  // The photo is sent as soon as it is confirmed, without a press on Save.
  await expect
    .poll(async () => (await backend.requests({ method: 'PATCH' })).at(-1)?.body)
    .toMatchObject({ profile_image: { type: 'image/jpeg' } });

  // Just the address is typed again. The new first name has to survive the refusal and the photo,
  // or the old one would be saved.
  await page.getByLabel('Email').fill('mia@example.com');
  await save.click();
  await expect(page.getByText('Mia Lindqvist')).toBeVisible();
});

test('one switch leaves the others as they are on the server', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  const settings = { LIKED_POST: false, BRAZE_PUSH_NOTIFICATION: true };
  // With the settings out of reach their switches are left out, rather than shown in a state that
  // nobody knows. The one that stays does not depend on them.
  await backend.answer('/notifications/settings', { match: { method: 'GET' }, status: 500 });
  await page.goto('/?link=NotificationSettings');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  await expect(page.getByRole('switch')).toHaveCount(1);

  await backend.answer('/notifications/settings', {
    match: { method: 'GET' },
    body: { settings },
  });
  await tryAgain.click();
  await page.getByRole('switch', { name: 'Push' }).click();
  // Push has been turned from true to false, and the likes must go along as the server gave them.
  // A page that sent values of its own could turn them on unasked.
  await expect
    .poll(async () => (await backend.requests({ method: 'PATCH' })).at(-1)?.body)
    .toMatchObject({ settings: { LIKED_POST: false, BRAZE_PUSH_NOTIFICATION: false } });
});

test('a switch follows what the server has stored', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  await page.goto('/?link=NotificationSettings');
  // The two switches are stored in different places, so both ways of saving are tried.
  for (const [name, path] of [
    ['Email', '/rest-auth/user/'],
    ['Likes Your Post', '/notifications/settings'],
  ] as const) {
    const control = page.getByRole('switch', { name });
    // Waits for the stored state first, so that the press surely turns the switch off.
    await expect(control).toBeChecked();
    await backend.answer(path, { match: { method: 'PATCH' }, status: 500 });
    await control.click();
    await alert(page, 'Error').getByRole('button').click();
    // After the refusal the switch has to be on again, since that is still what the server holds.
    // The second press is stored and turns it off.
    await expect(control).toBeChecked();
    await control.click();
    await expect(control).not.toBeChecked();
  }
});
