/*
 * Walks through the workouts tab, the search, the filters and a trainer's page, and checks both
 * what is shown and which requests were made for it. Many checks compare the whole list of
 * requests, so one too many, one too few or another order fails the test. Answers that are
 * replaced with `times: 1` fail or differ once, after which the same step is tried again with the
 * ordinary answer.
 */
import type { BackendControl } from './controlBackend';
import { expect, test } from './fixtures';

/**
 * In the order in which the tab asks for them, since the tests compare and walk through this list
 * as it stands.
 */
const OPERATIONS = ['getCategories', 'getCategory', 'getTag'];
/**
 * Other operations become an empty array, which `flatMap` drops, so the result holds just these
 * three names, repeats included.
 */
const asked = async (backend: BackendControl) =>
  (await backend.requests({ path: '/graphql' })).flatMap(({ operation = '' }) =>
    OPERATIONS.includes(operation) ? operation : [],
  );

test('the workouts tab asks for what it shows, once, and keeps it when something else fails', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await page.getByRole('tab', { name: 'WORKOUTS' }).click();
  const first = page.getByText('This month');
  await expect(first).toBeVisible();
  expect(await asked(backend)).toEqual(OPERATIONS);

  await page.getByTestId('categoryTagId-strength').click();
  await expect(page.getByText('With weights')).toBeVisible();
  expect(await asked(backend)).toEqual([...OPERATIONS, 'getTag']);
  await page.getByTestId('categoryTagId-for-you').click();
  await expect(first).toBeVisible();
  // Going back to the first tag adds no request: what was loaded is kept.
  expect(await asked(backend)).toEqual([...OPERATIONS, 'getTag']);

  // Fails through `errors` in the body, the GraphQL way, and not through a status.
  await backend.answer('/graphql', {
    match: { operation: 'getCategory' },
    body: { errors: [{ message: 'Out of order' }] },
    times: 1,
  });
  const classes = page.getByRole('tab', { name: 'Classes' });
  await classes.click();
  await expect(page.getByText('We are experiencing issues')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The tab that failed to load must not replace the content that was there before.
  await expect(first).toBeVisible();
  await classes.click();
  await expect(page.getByText('Press play')).toBeVisible();
});

test('a tab that did not come can be asked for again', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  const fail = (operation: string) =>
    backend.answer('/graphql', { match: { operation }, status: 500, times: 1 });
  await signIn();
  // Each operation fails once, so the tab takes three reloads to come up.
  for (const operation of OPERATIONS) await fail(operation);
  await page.goto('/?link=Workouts');
  const reload = page.getByRole('button', { name: 'Try again' });
  for (const operation of OPERATIONS) {
    // Waits until the failing operation is the last one asked. Reloading sooner could find the
    // button of the failure before.
    await expect.poll(async () => (await asked(backend)).at(-1)).toBe(operation);
    await reload.click();
  }
  await expect(page.getByText('This month')).toBeVisible();
});

test('the five newest searches are kept, and lead to what they found', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Workouts');
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText('By mood')).toBeVisible();

  const field = page.getByTestId('searchWorkoutsInput');
  const results = page.getByRole('heading', { name: 'Results' });
  const search = async (query: string) => {
    await field.fill(query);
    await field.press('Enter');
  };
  // Two letters are too few to search for, while "abs" below is enough.
  await search('ab');
  // Nothing on the screen tells that no search will come, so the test allows time for a delayed
  // one.
  await page.waitForTimeout(700);
  await expect(results).toBeHidden();
  expect(await backend.requests('/workouts/search/')).toEqual([]);

  // One more than is kept: "abs", the oldest, has to drop out, which leaves run, yoga, core, arms
  // and legs.
  const queries = ['abs', 'legs', 'arms', 'core', 'yoga', 'run'];
  for (const query of queries) {
    await search(query);
    await expect(results).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(results).toBeHidden();
  }
  const recent = page.getByRole('button', { name: /^Remove / });
  const newest = queries
    .slice(1)
    .reverse()
    .map((query) => `Remove ${query}`);
  const names = () => recent.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')));
  expect(await names()).toEqual(newest);

  // A full load of the page, so the list must have been stored outside its memory.
  await page.goto('/?link=Workouts');
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText('By mood')).toBeVisible();
  await field.click();
  expect(await names()).toEqual(newest);
  await page.getByText('arms', { exact: true }).click();
  await expect(
    page.getByText('Open Every Jar').or(page.getByText('Shoulders & Arms')),
  ).toBeVisible();
});

test('filters leave what she is looking for, and forget it when they are closed', async ({
  page,
  backend,
  signIn,
}) => {
  const sent = async (path: string) => (await backend.requests(path)).map(({ body }) => body);
  await signIn();
  await page.goto('/?link=Workouts');
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByText('Homebody').click();
  // One group has no options at all, and the sheet must still open and show the other.
  const groups = [
    { key: 'mood', name: 'Mood', type: 'radio', options: null },
    { key: 'place', name: 'Place', type: 'radio', options: ['Garden'] },
  ];
  await backend.answer('/graphql', {
    match: { operation: 'getAllWorkoutFilters' },
    body: { data: { Settings: { appFilters: groups } } },
    times: 1,
  });
  const openFilters = page.getByRole('button', { name: 'Filter Workouts' });
  await openFilters.click();
  await expect(page.getByRole('heading', { name: 'Filter Workouts' })).toBeVisible();
  const all = page.getByText('Show all workouts');
  await expect(all).toBeVisible();
  const close = page.getByRole('button', { name: 'Close' });
  await expect(page.getByText('Garden')).toBeVisible();
  await close.click();
  await expect(all).toBeHidden();
  // The replaced answer is used up, so this opening brings the ordinary filters that the next
  // steps choose from.
  await openFilters.click();

  const option = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await option('Cardio').click();
  await option('Full body').click();
  await expect(page.getByText(/^\d+ - Show Workouts$/)).toBeVisible();
  // One count for each choice, with all choices so far. Opening the sheet without a choice asks
  // for none.
  expect(await sent('/workouts/filter/count/')).toEqual([
    { workout_type: ['Cardio'] },
    { workout_type: ['Cardio', 'Full body'] },
  ]);

  await page.getByText('Clear all').click();
  await expect(all).toBeVisible();
  await option('Up to 7 mins').click();
  await page.getByText('45 - Show Workouts').click();
  await expect(page.getByText('Filter Applied')).toBeVisible();
  await expect(page.getByText('45 Workouts')).toBeVisible();
  // Whole bodies are compared, so the types cleared above must be gone from all three requests.
  await expect
    .poll(() => sent('/workouts/filter/'))
    .toEqual(Array(3).fill({ duration: ['Up to 7 mins'] }));

  // Matches the option only while it is ticked. Going back from the results keeps it so, closing
  // the filters does not.
  const chosen = page.getByRole('checkbox', { name: 'Up to 7 mins', checked: true });
  await page.getByText('Back', { exact: true }).last().click();
  await expect(chosen).toBeVisible();
  await expect(page.getByText('45 - Show Workouts')).toBeVisible();
  await close.click();
  await openFilters.click();
  await expect(all).toBeVisible();
  await expect(chosen).toBeHidden();
});

test('a trainer shows all of her workouts as she is scrolled, keeps their place, and finds one of them', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Workouts');
  await page.getByRole('link', { name: 'View all' }).last().click();
  await expect(page.getByText('Ilva Sorrel')).toBeHidden();
  await page.getByRole('link').filter({ hasText: 'Short, lively sessions' }).click();

  // A request without a page number is for the first page.
  const pages = async () =>
    (await backend.requests('/people/trainers/2/workouts/')).map(({ query }) => query.page ?? '1');
  const last = page.getByText('Steady as a Heron');
  const first = page.getByText('Against the Clock');
  await expect(first).toBeVisible();
  expect(await pages()).toEqual(['1']);
  // Her picture lies over the list, and lets it be scrolled.
  await page.mouse.move(195, 200);
  // Scrolls a little before opening a workout, so that there is a place in the list to come back
  // to.
  await page.mouse.wheel(0, 300);
  await first.click();
  const start = page.getByRole('button', { name: 'Start Workout' });
  await expect(start).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(start).toBeHidden();
  await expect(first).toBeInViewport();
  // How far to scroll depends on pages that load on the way, so it turns the wheel again until the
  // last workout shows. The short timeout keeps the turns close together.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(last).toBeVisible({ timeout: 200 });
  }).toPass();
  // Each page is fetched once, in order, and the visit to the workout in between fetches none
  // again.
  expect(await pages()).toEqual(['1', '2', '3']);

  await page.getByRole('tab', { name: 'Programs' }).last().click();
  await expect(page.getByText('Everywhere Fit')).toBeVisible();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByPlaceholder('Search', { exact: true }).pressSequentially('heron');
  await page.getByRole('link').filter({ hasText: 'Steady as a Heron' }).last().click();
  await expect(start).toBeVisible();
  // Typed letter by letter, yet only the finished word may be sent.
  expect((await backend.requests('/workouts/')).map(({ query }) => query.q)).toEqual(['heron']);
});
