/*
 * Walks between the favourites, their search and the searches by meal, checking that each keeps
 * its own title and results when others open over it. It then removes favourites in two ways, from
 * a recipe's menu and by its heart, and watches the count go from four to two.
 */
import { expect, test } from './fixtures';

test('each search keeps to what it was opened for, and a heart takes one recipe out of the book', async ({
  page,
  backend,
  signIn,
}) => {
  // Screens left behind may still be in the document, so the last match is taken as the one on
  // top.
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const found = page.getByRole('link');
  const title = (name: string) => page.getByRole('heading', { name, exact: true }).last();
  const openDinners = async () => {
    await tab('WORKOUTS').click();
    await page.getByRole('link', { name: 'Dinner', exact: true }).click();
  };

  await signIn();
  await page.goto('/');
  await tab('NUTRITION').click();
  await button('Recipe book').click();
  const hearts = page.getByRole('button', { name: 'Remove from favourites' });
  await expect(hearts).toHaveCount(4);
  await button('Search').click();
  await expect(found).toHaveCount(4);

  await openDinners();
  await expect(title('Dinners')).toBeVisible();
  await expect(found.filter({ hasText: 'Smoky Bean Chilli' })).toBeVisible();
  await page.getByTestId('Lunch').last().click();
  await expect(title('Lunches')).toBeVisible();
  await openDinners();
  await expect(title('Dinners')).toBeVisible();

  // Dinner was opened twice with Lunch in between, yet a single step back has to reach the
  // favourites search with its four results.
  await button('Back').click();
  await expect(title('Meals')).toBeVisible();
  await expect(found).toHaveCount(4);
  await found.filter({ hasText: 'Green Goodness' }).click();
  await button('More').click();
  await page.getByText('Remove from favourites').click();
  await button('Done').click();
  await button('Back').click();
  await expect(found).toHaveCount(3);

  await button('Back').click();
  await expect(hearts).toHaveCount(3);
  // The second click of the pair must not hit the next recipe that moves up: three hearts become
  // two, not one.
  await hearts.first().dblclick({ delay: 50 });
  await expect(hearts).toHaveCount(2);
  // One request from the menu and one from the double click.
  expect(await backend.requests({ operation: 'removeFavouriteMeal' })).toHaveLength(2);
});
