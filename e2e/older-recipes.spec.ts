import { expect, test } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

test('a link opens the recipes that she has written, and they are there after the editor too', async ({
  page,
}) => {
  await page.goto('/?link=CyorPreview');
  const soup = page.getByRole('link', { name: /Sunday Leek Soup/ });
  await expect(soup).toBeVisible();
  await page.getByText('Create Your Own Recipe').click();
  await expect(page.getByLabel('Recipe Name')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(soup).toBeVisible();

  await page.getByPlaceholder('Search recipes').fill('Tacos');
  await page.getByText('Black Bean Tacos').click();
  await expect(page.getByRole('heading', { name: 'Black Bean Tacos' })).toBeVisible();
  // The server of her plan does not know it by that id.
  await expect(page.getByRole('button', { name: 'Add to plan' })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('link', { name: /Black Bean Tacos/ })).toBeVisible();
  await expect(soup).toBeHidden();
});
