import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { finish, start } from './playWorkout';
import { turnTo } from './turnTo';

const ADA = 'ada@example.com';

test('a member lives with the app for eight weeks, and the next one finds nothing of her', async ({
  page,
  context,
  backend,
  expectError,
}) => {
  // Her credential has run out whenever she comes back after days.
  expectError(/status of 401|ERR_INTERNET_DISCONNECTED/);

  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const answer = () => page.getByRole('alertdialog').getByRole('button').last().click();
  const home = page.getByTestId('dashboardScreen');
  /** A press that meets a cover is tried again, and may scroll to another of the swiped pages for that. */
  const uncovered = (cover: Locator) => expect(cover.filter({ visible: true })).toHaveCount(0);
  const today = (workout: string) => home.getByText(workout, { exact: true }).first();
  const turn = async (field: string | RegExp, wheel: string, option: string) => {
    await button(field).click();
    await page.getByLabel(wheel).getByRole('radio', { name: option, exact: true }).click();
    await button('Confirm').click();
  };
  const choosePhoto = async (file: string) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Choose From Gallery').click();
    await (await chooser).setFiles(`src/images/${file}`);
  };

  /** She opens the app on a later day. */
  async function comeBack(now: string) {
    await page.waitForLoadState('networkidle');
    await page.goto('about:blank');
    await backend.setClock(now);
    await page.clock.setSystemTime(now);
    await page.goto('/');
    await expect(home).toBeVisible();
  }
  /** What she trains from one day to another, with the app on another phone. */
  async function trainElsewhere(from: string, until: string) {
    const week = `/users/workouts/?start_date=${from}&end_date=${until}`;
    for (const { id, date } of await backend.asMember(ADA, 'GET', week)) {
      const done = { completed: true, completed_at: new Date(`${date}T18:00`).toISOString() };
      await backend.asMember(ADA, 'PATCH', `/users/workouts/${id}/`, done);
    }
  }

  await test.step('she signs up and gets a program', async () => {
    const monday = '2027-05-03T09:00';
    await backend.reset(monday);
    await page.clock.install({ time: monday });
    await page.goto('/');
    await page.evaluate(() => localStorage.setItem('askedUserToRateApp', 'true'));
    await page.getByTestId('landingSignUpBtn').click();
    await page.getByTestId('userFirstNameInput').fill('Ada');
    await page.getByTestId('userLastNameInput').fill('Holm');
    await page.getByTestId('userEmailInput').fill(ADA);
    await page.getByTestId('userPasswordInput').fill('training1');
    await button('Date of birth').click();
    await turnTo(page, 'Year', 28, 'end');
    await button('Confirm').click();
    await page.getByTestId('signupBtn').click();
    await page.getByTestId('allSignedUpSkipNotificationsBtn').click();
    await page.getByText('Learn to run').click();
    await page.getByTestId('surveyContinueBtn').click();
    await page.getByText('First Five K').click();
    await button('Choose this program').click();
    await button(/^Monday/).click();
    await button('Join the program').click();
  });

  await test.step('she trains', async () => {
    await today('Easy Run').click();
    await start(page);
    await finish(page);
    await button('Continue').click();
    await expect(home).toBeVisible();
  });

  await test.step('she plans her meals and shops', async () => {
    await tab('NUTRITION').click();
    await page.getByRole('radio').first().click();
    await button('Get Started').click();
    await tab('Meal Plan').click();
    await button('Yes').click();
    for (const field of ['Height (Ft)', '(Inches)', 'Goal', 'Activity Level']) {
      await page.getByText(field, { exact: true }).click();
      await button('Confirm').click();
    }
    await page.getByPlaceholder('Weight').fill('62');
    await button('Save').click();
    await button('Do it for me').click();
    await button('Yes').click();
    await expect(page.getByText('Add meal')).toHaveCount(0);
    await uncovered(page.getByRole('progressbar'));
    await page.getByText('Shopping list').click();
    const first = page.getByRole('checkbox').first();
    await first.click();
    await expect(first).toBeChecked();
    await button('Back').click();
  });

  await test.step('she writes a recipe', async () => {
    await button('Recipe book').click();
    await tab('Customised').click();
    await page.getByText('Create your own recipe').click();
    await page.getByLabel('Recipe Name').fill('Runner’s oats');
    await turn('Diet type', 'Diet type 1', 'Vegetarian');
    await turn('Prep time', 'Prep time 3', '5');
    await turn('Cook time', 'Cooking time 3', '5');
    await button('Add photo').click();
    await choosePhoto('workout.png');
    await button('Confirm').click();
    await tab('Methods').click();
    await page.getByText('Add Step').click();
    await page.getByLabel('Step 1', { exact: true }).fill('Stir, and wait a night.');
    await tab('Ingredients').click();
    await page.getByText('Add Ingredient').click();
    await page.getByPlaceholder('Search recipes').fill('rolled');
    await turn(/^Rolled oats/, 'Measure Value 1', '3');
    await button('Back').click();
    await button('Save Recipe').click();
    await answer();
    await expect(button('Add to plan')).toBeVisible();
    await button('Back').click();
    await expect(page.getByText('Runner’s oats')).toBeVisible();
  });

  await test.step('she writes a post', async () => {
    await tab('COMMUNITY').click();
    await page.getByPlaceholder('Username').fill('ada.runs');
    await button('Set Username').click();
    await uncovered(page.getByPlaceholder('Username'));
    await button('New post').first().click();
    await page.getByPlaceholder('Post Title').fill('One run, no tears');
    await page.getByText('Start writing').click();
    await page.keyboard.type('Who runs with me?');
    await page.getByRole('checkbox', { name: 'Wins' }).last().click();
    await button('Post').click();
    await answer();
    await expect(page.getByRole('link', { name: 'One run, no tears' })).toBeVisible();
  });

  await test.step('she takes a photo and joins a challenge', async () => {
    await tab('DASHBOARD').click();
    await button('Progress Photos').click();
    await button('Add photo').click();
    await choosePhoto('rest-day.jpg');
    await page.getByPlaceholder('Weight').fill('62');
    await button('Log Progress').click();
    await expect(page.getByText('62kg')).toBeVisible();
    await button('Back').click();

    const challenge = page.getByTestId('challengeBox-stronger-together');
    await challenge.getByRole('button', { name: 'View challenge' }).click();
    await button('Join Challenge').click();
    await page.getByTestId('rewards-modal-close').click();
    await expect(challenge.getByText('View progress')).toBeVisible();
  });

  await test.step('in a gym without a connection she does what she has saved', async () => {
    await comeBack('2027-05-05T18:00');
    await today('Strong Legs for Runners').click();
    await page.getByTestId('downloadWorkoutBtn').click();
    await answer();
    await page.getByRole('alertdialog', { name: 'Success!' }).getByRole('button').click();
    await button('Back').click();
    await page.getByTestId('profileBtn').first().click();
    await page.getByText('Saved Workouts').click();
    await expect(page.getByText('Expiry Time')).toBeVisible();
    await page.waitForLoadState('networkidle');
    await context.setOffline(true);
    await page.getByText('Strong Legs for Runners').last().click();
    await start(page);
    await finish(page);
    await button('Continue').click();
    await context.setOffline(false);
    await expect
      .poll(() => backend.asMember(ADA, 'GET', '/users/workouts/?end_date=2027-05-07'))
      .toMatchObject([{ completed: true }, { completed: true }, { completed: false }]);
  });

  await test.step('she changes to pounds', async () => {
    await button('Back').click();
    await page.getByRole('link', { name: /Default Units/ }).click();
    await page.getByText('Imperial (lb, fl.oz)').last().click();
    await button('Confirm').click();
    await expect(page.getByRole('link', { name: 'Imperial (lb, fl.oz)' })).toBeVisible();
  });

  await test.step('she gets the second half of her program, and finishes it', async () => {
    await trainElsewhere('2027-05-07', '2027-05-28');
    await comeBack('2027-05-28T19:00');
    await page.getByTestId('rewards-modal-close').click();
    await home.getByText('My Program').click();
    const more = button('Add Weeks 5 - 8');
    await page.mouse.move(200, 400);
    await expect(async () => {
      if (await more.isHidden()) await page.mouse.wheel(0, 800);
      await expect(more).toBeVisible({ timeout: 500 });
    }).toPass();
    await more.click();
    await answer();

    await trainElsewhere('2027-05-31', '2027-06-23');
    await comeBack('2027-06-25T18:00');
    await today('Hills').click();
    await start(page);
    await finish(page);
    await button('Continue').click();
    await expect(page.getByText('First Five K - Beginner Program')).toBeVisible();
  });

  await test.step('she starts the next one, looks back, and logs out', async () => {
    await button('Start Three, Four, Five').click();
    await button('Set as first workout').click();
    await button(/^Monday/).click();
    await button('Continue').click();
    await button('Yes').click();
    await expect(home.getByText('Three, Four, Five')).toBeAttached();
    await button('View my stats').click();
    await tab('All').click();
    await expect(page.getByText(/^\d+ $/).first()).toHaveText('24');
    await button('Back').click();
    await page.getByTestId('profileBtn').first().click();
    await button('Log Out').click();
    await button('Yes, log me out').click();
  });

  await test.step('the next member finds nothing of her', async () => {
    await backend.changeMember('second@example.com', { launch_onboarding: false });
    await page.getByTestId('landingLoginBtn').click();
    await page.getByTestId('loginEmailInput').fill('second@example.com');
    await page.getByTestId('loginPWInput').fill('training1');
    await page.getByTestId('loginBtn').click();
    await expect(page.getByText('Hey, Noor!')).toBeVisible();

    await button('Progress Photos').click();
    await expect(page.getByText('No progress photos have been uploaded')).toBeVisible();
    await button('Back').click();
    await page.getByTestId('profileBtn').first().click();
    await expect(page.getByRole('link', { name: 'Metric (kg, ml)' })).toBeVisible();
    await page.getByText('Saved Workouts').click();
    await expect(page.getByText('0 Workouts')).toBeVisible();

    const kept = () =>
      page.evaluate(async () => {
        const files = await (await caches.open('saved files')).keys();
        return JSON.stringify(localStorage) + files.map(({ url }) => url);
      });
    await expect.poll(kept).not.toMatch(/ada@|ada\.runs|Holm|oats|Five|saved\//);
  });
});
