import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const total = (page: Page) => page.getByTestId('totalCalories');

async function openPlan(page: Page) {
  await page.goto('/?link=Nutrition/index=1');
  await expect(total(page)).toBeInViewport();
}

test('a new member chooses her diet and her range, and has her first day filled', async ({
  page,
  backend,
  signIn,
}) => {
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/?link=SearchMeals/timeSlot=lunch');
  await expect(page.getByText('Green Goodness')).toBeVisible();

  await page.goto('/');
  const nutrition = page.getByRole('tab', { name: 'NUTRITION' });
  const question = page.getByText('Choose your diet type to personalise your meal plan');

  for (const goBack of [
    () => page.keyboard.press('Escape'),
    () => button(page, 'Back').last().click(),
  ]) {
    await nutrition.click();
    await expect(question).toBeVisible();
    await goBack();
    await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  }

  await nutrition.click();
  await page.getByRole('radio').first().click();
  await button(page, 'Get Started').click();
  const plan = page.getByRole('tab', { name: 'Meal Plan' });
  await plan.click();
  await button(page, 'No Thanks').click();
  await expect(button(page, 'Search')).toBeVisible();

  await openPlan(page);
  await button(page, 'Do it for me').click();
  await button(page, 'Yes').click();
  for (const field of ['Height (Ft)', '(Inches)', 'Goal', 'Activity Level']) {
    await page.getByText(field, { exact: true }).click();
    await button(page, 'Confirm').click();
  }
  await page.getByPlaceholder('Weight').fill('62');
  await button(page, 'Save').click();
  await expect(page.getByText('1400-1800')).toBeVisible();
  const settings = await backend.requests({ operation: 'updateUserNutritionSettings' });
  expect(settings.map(({ body }) => (body as { variables: object }).variables)).toEqual([
    { dietTypeId: expect.any(String), calorieRangeId: null },
    { dietTypeId: expect.any(String), calorieRangeId: expect.any(String) },
  ]);

  await expect(page.getByText('Add meal')).toHaveCount(5);
  await button(page, 'Do it for me').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Add meal')).toHaveCount(0);
  await expect(total(page)).toHaveText(/^1[4-7]\d\d kcal$/);
});

test('what she changes in a planned meal is planned; what she only looks at is not', async ({
  page,
  backend,
  signIn,
}) => {
  const planned = () => backend.requests({ operation: 'addMealDataToPlan' });
  const kale = page.getByText('Fresh kale');
  await signIn();
  await openPlan(page);
  const curry = page.getByTestId('planSlot-lunch').getByText('Chickpea and Spinach Curry');
  await curry.click();
  await button(page, 'More').last().click();
  await page.getByText('438 kcal').click();
  await button(page, 'Next alternative').first().click();
  await expect(kale).toBeVisible();
  // The curry itself has 531, and 446 in its lighter version with kale.
  const others = 1951 - 531;
  await page.keyboard.press('Escape');
  await expect(total(page)).toHaveText(`${others + 446} kcal`);

  await openPlan(page);
  await expect(total(page)).toHaveText(`${others + 446} kcal`);
  await curry.click();
  await expect(kale).toBeVisible();
  await page.keyboard.press('Escape');
  expect(await planned()).toHaveLength(1);

  const lunch = page.getByTestId('planSlot-lunch');
  await lunch.getByRole('button', { name: 'More' }).click();
  await page.getByText('Switch Recipe').click();
  await expect(page.getByText('Lunches')).toBeVisible();
  await page.getByRole('link', { name: /Green Goodness/ }).click();
  await button(page, 'More').last().click();
  await page
    .getByText(/^\d+ kcal$/)
    .last()
    .click();
  await button(page, 'Back').last().click();
  await expect(page.getByText('Lunches')).toBeVisible();
  expect(await planned()).toHaveLength(1);

  await page.getByRole('link', { name: /Green Goodness/ }).click();
  await button(page, 'Add to plan').click();
  await expect(lunch.getByText('Green Goodness')).toBeVisible();
  expect(await planned()).toHaveLength(2);
});
