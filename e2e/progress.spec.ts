/*
 * Covers the photo diary: logging a photo with a weight, adding a note, deleting, making a
 * collage, and scrolling economy in a long list. The tests start signed in and compare the cards
 * on screen with the requests sent to one path. An entry and its photo travel separately, a POST
 * first and a PATCH after it, and several checks rest on that order.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

const ITEMS = '/users/progress-items/';
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * Finds cards by the date that opens their name, such as "3rd May 2024".
 */
const cards = (page: Page) => page.getByRole('button', { name: /^\d+\w\w \w+ \d{4}/ });

async function choosePhoto(page: Page, file = 'src/images/rest-day.jpg') {
  // Listening has to start before the click that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose From Gallery').click();
  await (await chooser).setFiles(file);
}

test('a photo is logged, gets a note, and is deleted', async ({ page, backend }) => {
  // Collects what alters the diary, in the order sent. Matching by prefix also takes in paths that
  // go on after the common part, and GET is left out because loading the list is no change.
  const changes = async () =>
    (await backend.requests()).filter(
      ({ path, method }) => path.startsWith(ITEMS) && method !== 'GET',
    );
  await page.goto('/');
  await button(page, 'Progress Photos').click();
  await expect(page.getByText('66.4kg')).toBeVisible();
  await button(page, 'Add photo').click();
  await choosePhoto(page);
  // Typed with a comma on purpose: the card and the request both have to carry 72.5.
  await page.getByPlaceholder('Weight').fill('72,5');
  await page.getByRole('radio', { name: 'LB' }).click();
  await button(page, 'Log Progress').click();

  await expect(cards(page).first()).toContainText('72.5lb');
  await expect(cards(page).nth(1)).toContainText('66.4kg');
  expect(await changes()).toMatchObject([
    {
      method: 'POST',
      body: { weight_value: 72.5, weight_unit: 'LBS', created_at: expect.stringMatching(/^\d+$/) },
    },
    { method: 'PATCH', body: { photo: { type: 'image/jpeg' } } },
  ]);

  await button(page, 'Add Notes').first().click();
  await page.getByPlaceholder('Add notes').fill('Best week so far');
  await button(page, 'Update Progress').click();
  await page.getByText('Best week so far').click();
  const update = (await changes()).at(-1);
  expect(update).toMatchObject({ method: 'PUT', body: { notes: 'Best week so far' } });
  // A change of the note must not send the photo along again.
  expect(update?.body).not.toHaveProperty('photo');

  await button(page, 'Delete photo').click();
  await button(page, 'Yes').click();
  // The older card moves back to first place, which shows that the new one has left the list.
  await expect(cards(page).first()).toContainText('66.4kg');
  expect((await changes()).at(-1)).toMatchObject({ method: 'DELETE', status: 204 });
});

test('two photos become one, which leads back to the list once the server takes it', async ({
  page,
  backend,
  expectError,
}) => {
  expectError(/status of 500/);
  await page.goto('/?link=MyProgressPhotos');
  await button(page, 'Add photo').click();
  await button(page, 'Add Collage').click();
  await button(page, 'Left photo').click();
  await choosePhoto(page);
  await button(page, 'Right photo').click();
  await choosePhoto(page, 'src/images/full-body.jpg');
  // The button for an empty half goes away once its photo is in place, so both halves are filled
  // before going on.
  await expect(button(page, 'Right photo')).toBeHidden();
  await button(page, 'Continue').click();

  // Fails the PATCH alone, so the entry itself is already created when the error shows.
  await backend.answer(`${ITEMS}*`, { match: { method: 'PATCH' }, status: 500 });
  await button(page, 'Log Progress').click();
  await page.getByRole('alertdialog', { name: 'Error' }).getByText('OK').click();
  await button(page, 'Log Progress').click();
  await expect(page.getByText('My Progress Photos')).toBeVisible();
  await expect(page.getByText('Progress Picture Collage')).toBeHidden();
  // Two presses, yet one POST: the second try has to reuse the entry from the first instead of
  // creating a double.
  expect(await backend.requests({ path: ITEMS, method: 'POST' })).toHaveLength(1);
  // One step back from the list reaches the dashboard, so the collage screens are no longer in
  // between.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
});

test('a diary of a hundred photos asks only for those that she sees', async ({ page, backend }) => {
  const entry = { weight_value: 70, weight_unit: 'KG', notes: '' };
  const origin = 'http://localhost:4000/media/covers/mirror/ocean/woman-standing-dark.png';
  // Entries lie one second apart, and the id in each photo's address makes a hundred different
  // addresses out of one picture.
  const all = Array.from({ length: 100 }, (_, id) => ({
    ...entry,
    id,
    created_at: String(1_700_000_000 + id),
    photo: `${origin}?photo=${id}`,
  }));
  // The list may be asked for more than once, and the same hundred entries have to come back each
  // time, up to five.
  await backend.answer(ITEMS, { body: all, times: 5 });
  const pictures = new Set<string>();
  // Registered before the page opens, so no early request escapes. The set counts an address once
  // even if it is loaded again.
  page.on('request', (request) => {
    if (request.url().includes('?photo=')) pictures.add(request.url());
  });
  await page.goto('/?link=MyProgressPhotos');
  await expect(cards(page).first()).toBeVisible();
  // Without a first picture, the upper limit below would also hold for a page that loads none.
  await expect.poll(() => pictures.size).toBeGreaterThan(0);
  await page.waitForLoadState('networkidle');
  expect(pictures.size).toBeLessThanOrEqual(10);
});
