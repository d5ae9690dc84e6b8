/*
 * Takes one recipe through its whole life: an empty form refused, every tab filled in, a failed
 * save, a good one, a place in the plan, and deletion. Small helpers turn the option wheels,
 * answer dialogs and reach the member's own recipes. What was entered is compared with the request
 * that creates the recipe and with the page shown afterwards. The steps build on each other, so a
 * change to an ingredient or a serving also changes the numbers checked later.
 */
import type { Page } from '@playwright/test';
import { expect, test, today } from './fixtures';

/** Turns the columns of the wheel that is open. */
async function pick(page: Page, ...options: [column: string, option: string][]) {
  for (const [column, option] of options) {
    await page.getByLabel(column).getByRole('radio', { name: option, exact: true }).click();
  }
  await page.getByText('Confirm').click();
}

/**
 * Presses the first button of the open dialog, whatever its label; where the choice matters, the
 * test names the button instead.
 */
const answer = (page: Page) => page.getByRole('alertdialog').getByRole('button').first().click();

async function openOwnRecipes(page: Page) {
  await page.getByRole('tab', { name: 'Nutrition' }).click();
  await page.getByRole('button', { name: 'Recipe book' }).click();
  await page.getByRole('tab', { name: 'Customised' }).click();
}

test('a member writes a recipe, plans it and deletes it', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  // Imperial units make the wheel offer ounces, which the checks on the saved recipe depend on.
  await backend.changeMember('member@example.com', { default_metric_unit: 'IMPERIAL' });
  await signIn();
  await page.goto('/');
  await openOwnRecipes(page);
  await page.getByText('Create your own recipe').click();
  const save = page.getByRole('button', { name: 'Save Recipe' });
  await save.click();
  const missing = await page.getByRole('alertdialog').getByRole('paragraph').textContent();
  // The message gives one line to each thing that is missing, seven on an untouched form.
  expect(missing?.trim().split('\n')).toHaveLength(7);
  await answer(page);

  await page.getByLabel('Recipe Name').fill('Oat bars');
  await page.getByRole('button', { name: 'Meal type' }).click();
  await pick(page, ['Meal type 1', 'Snacks and Desserts']);
  await page.getByRole('button', { name: 'Diet type' }).click();
  await pick(page, ['Diet type 1', 'Vegetarian']);
  await page.getByRole('button', { name: 'Prep time' }).click();
  await pick(page, ['Prep time 3', '10']);
  await page.getByRole('button', { name: 'Cook time' }).click();
  await pick(page, ['Cooking time 3', '12']);
  await page.getByRole('tab', { name: 'Methods' }).click();
  await page.getByText('Add Step').click();
  // Exact, because "Step 1" would otherwise fit "Step 10" as well.
  const step = (number: number) => page.getByLabel(`Step ${number}`, { exact: true });
  await step(1).fill('Bake the oats.');
  await page.getByText('Add Step').click();
  await page.getByText('Add Step').click();
  await step(3).fill('Cut them.');
  // Backspace in an empty step removes it. The third step then moves up and keeps its text, as the
  // next two checks show.
  await step(2).press('Backspace');
  await expect(step(3)).toBeHidden();
  await expect(step(2)).toHaveValue('Cut them.');
  await page.getByRole('tab', { name: 'Ingredients' }).click();

  await page.getByText('Add Ingredient').click();
  const search = page.getByPlaceholder('Search recipes');
  await search.fill('rolled');
  const oats = page.getByRole('button', { name: 'Rolled oats' });
  await oats.click();
  // The two columns add up: 3 and 1/2 make 3.5 ounces.
  await pick(page, ['Measure Value 1', '3'], ['Measure Value 2', '1/2']);
  // Choosing the same ingredient again has to be refused, not added twice.
  await oats.click();
  await expect(page.getByText('This ingredient already consists in your recipe.')).toBeVisible();
  await answer(page);
  await page.getByRole('button', { name: 'Recipes' }).click();
  await search.fill('soup');
  await page.getByRole('button', { name: /^Sunday Leek Soup/ }).click();
  await page.getByText('Items Added').click();
  await page.getByRole('button', { name: 'More: Sunday Leek Soup' }).click();
  await page.getByText('Edit Ingredient Values').click();
  await expect(page.getByText('Potatoes')).toBeVisible();
  await page.getByRole('button', { name: 'More servings' }).click();

  await page.getByRole('button', { name: 'Add photo' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose From Gallery').click();
  await (await chooser).setFiles('src/images/workout.png');
  await page.getByRole('button', { name: 'Confirm' }).click();
  // The photo is made smaller first.
  // While its frame closes it is there twice.
  await expect(page.locator('img[src^="blob:"]')).toHaveCount(1);
  // Goes from the label to its parent, whose text also holds the number.
  const calories = page
    .getByText('Calories', { exact: true })
    .filter({ visible: true })
    .locator('..');
  // Noted before saving, to be compared with the figure on the saved recipe.
  const perPerson = (await calories.textContent()) ?? '';

  // Declared only here, as the steps before it should raise no such error.
  expectError(/500 .*single-image/);
  await backend.answer('/upload/single-image', { status: 500 });
  await save.click();
  await expect(page.getByText('Unable to update your recipe.')).toBeVisible();
  await answer(page);
  // The failed upload must leave the form filled, so that saving again is enough.
  await expect(page.getByLabel('Recipe Name')).toHaveValue('Oat bars');
  await save.click();
  await expect(page.getByText('Successfully created your meal.')).toBeVisible();
  await answer(page);

  const [created] = await backend.requests({ operation: 'createUserMeal' });
  const { mealData } = (created as { body: { variables: { mealData: Sent } } }).body.variables;
  // Ounces are sent as grams, and half of the amount picked: 3.5 × 28.3495 is 99.22325, halved
  // 49.611625.
  expect(mealData.ingredients[0]).toMatchObject({ unit: 'grams', amount: (3.5 * 28.3495) / 2 });
  // Reads the stored photo back inside the page. The two bytes are spread into a plain array,
  // which can be handed out of the browser and compared.
  const firstBytes = await page.evaluate(async (address) => {
    const photo = await (await fetch(address)).arrayBuffer();
    return [...new Uint8Array(photo, 0, 2)];
  }, mealData.imageUrl);
  // Those of every JPEG.
  expect(firstBytes).toEqual([0xff, 0xd8]);

  // Although grams were sent, the page shows the ounces that she picked.
  await expect(page.getByText('3.5oz')).toBeVisible();
  await expect(calories).toHaveText(perPerson);
  await page.getByRole('button', { name: 'Add to plan' }).click();
  await page.getByTestId(`calendarDay-${today}`).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByTestId('planSlot-snack').getByText('Oat bars')).toBeVisible();

  // A fresh load drops what the page held in memory, so the recipe has to come from what was
  // saved.
  await page.reload();
  await openOwnRecipes(page);
  await page.getByText('Oat bars').click();
  await page.getByRole('button', { name: 'More', exact: true }).click();
  // Made a favourite first, so that the deletion has to clear it from two lists.
  await page.getByText('Add to favourites').click();
  await page.getByText('Delete Recipe').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  // Waits for another recipe before looking for the missing one; on a list still loading, the
  // absence would prove nothing. The favourites below are checked in the same way.
  await expect(page.getByText("Maya's Cinnamon Skyr")).toBeVisible();
  await expect(page.getByText('Oat bars')).toBeHidden();
  await page.getByRole('tab', { name: 'Favourites' }).click();
  await expect(page.getByRole('link', { name: /Oat Pancakes/ })).toBeVisible();
  await expect(page.getByText('Oat bars')).toBeHidden();
});

/**
 * Describes just the parts of the sent recipe that the test reads; the cast above relies on it
 * without a check at run time.
 */
type Sent = { imageUrl: string; ingredients: { unit: string; amount: number }[] };
