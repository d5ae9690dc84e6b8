/*
 * Drives the app in a browser through screens that the back end composes: content pages, dashboard
 * cards, training notes, editors' HTML pages and a referral section. The tests sign in before they
 * load a page, because `signIn` fills the storage from which the app starts, and then mostly open
 * their screen through the `link` query. Prepared answers are set before the step that asks for
 * them and are used up by it. Console errors that belong to a journey are named through
 * `expectError`; an unnamed one fails the test once its body has ended.
 */
import type { Page } from '@playwright/test';
import type { BackendControl } from './controlBackend';
import { expect, test } from './fixtures';

// The fixture makes its list of expected errors anew for each test, so this pattern has to be
// added each time. A pattern that nothing matches does no harm, since only unexpected errors are
// counted.
test.beforeEach(({ expectError }) => {
  // The page shows a workout that has been deleted.
  expectError(/status of 404 .*\/workouts\/9999\//);
});

/** Opens a page of which the editors have composed nothing but this. */
async function openPage(page: Page, backend: BackendControl, section: object) {
  // The spread comes last, so a section that brings its own `isEnabled` overrides the default.
  const contentScreen = { id: 'new', name: 'New', sections: [{ isEnabled: true, ...section }] };
  // Has to be in place before the navigation that sets off the request. It is matched by operation
  // and not by page id, so the id in the link does not decide what is shown.
  await backend.answer('/graphql', {
    match: { operation: 'getContentScreen' },
    body: { data: { WorkoutsV2: { contentScreen } } },
  });
  await page.goto('/?link=ContentScreen/pageId=new');
}

test('a page shows what there is, opens it, and keeps her hearts', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  await signIn();
  await page.goto('/?link=ContentScreen/pageId=explore');
  const start = page.getByRole('link').filter({ hasText: /Derud|Nevra/ });
  const glutes = page.getByRole('link').filter({ hasText: 'Glute Rounds' });
  await expect(glutes).toBeVisible();
  await expect(page.getByText('Shoulders & Arms')).toBeVisible();
  await expect(page.getByText('Lower Body Power')).toBeHidden();
  await expect(start.locator('[role=progressbar]')).toHaveCount(0);
  // The content card for the place between the first two sections.
  await expect(page.getByText('Ready for the weekend?')).toBeVisible();

  // The heart is no part of the link but stands beside it, so the search goes up to their common
  // parent. The two locators below tell the state of the heart by its accessible name.
  const card = glutes.locator('..');
  const liked = card.getByRole('button', { name: 'Remove from favourites' });
  const notLiked = card.getByRole('button', { name: 'Add to favourites' });
  expectError(/status of 500 .*\/favourite\//);
  // Serves one request. The first click fails and the heart must fall back to its empty state; the
  // click after the next load gets the back end's own answer and sticks.
  await backend.answer('/workouts/2005/favourite/', { status: 500 });
  await notLiked.click();
  await expect(page.getByText('Error while managing favourite workouts...')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(notLiked).toBeVisible();
  await page.goto('/?link=ContentScreen/pageId=explore');
  await notLiked.click();
  await expect(liked).toBeVisible();
  // The filter takes the favourite requests of all workouts, so the comparison shows three things:
  // both clicks reached the back end, nothing was repeated behind her back, and no other workout
  // was touched.
  const hearts = (await backend.requests()).filter(({ path }) => path.includes('favourite/'));
  expect(hearts.map(({ path }) => path)).toEqual(Array(2).fill('/workouts/2005/favourite/'));

  await page.getByRole('link', { name: 'View all' }).first().click();
  await expect(page.getByText('Twenty minutes or less')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByText('Everywhere Fit').last().click();
  await expect(page.getByRole('button', { name: 'View Program' })).toBeVisible();
});

test('cards come as she scrolls to them, and a banner that she closes stays away', async ({
  page,
  signIn,
}) => {
  // Init scripts run before the page's own scripts, so no early call is missed, but only if this
  // is registered before `goto`. They run again on each load, which starts the list afresh.
  await page.addInitScript(() => {
    const told: string[] = [];
    window.addEventListener('outside-call', (event) => {
      const { call, args } = (event as CustomEvent).detail;
      // Keeps the name of the call and its first argument, as in `logContentCardDismissed
      // card-first-pull-up`.
      told.push(`${call} ${args[0]}`);
    });
    Object.assign(window, { told });
  });
  const dismissed = () =>
    page.evaluate(() =>
      (window as never as { told: string[] }).told.filter((call) => /Dismissed/.test(call)),
    );
  await signIn();
  await page.goto('/');

  const banner = page.getByTestId('dashboard_banner_top-fullscreen_webview');
  await expect(banner).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(banner).toBeHidden();
  // Compares the whole list, so a dismissal that is reported twice fails as well as one that is
  // not reported.
  expect(await dismissed()).toEqual(['logContentCardDismissed card-first-pull-up']);

  // Scrolls the row under the heading sideways. Wheel events go to whatever lies under the
  // pointer, so the heading is first brought to the middle and the pointer set 80 pixels below its
  // top edge. The position must be read after the scrolling, which changes it.
  const fling = async () => {
    await page.waitForTimeout(300);
    const heading = page.getByRole('heading', { name: 'For you' });
    await heading.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    const { y = 0 } = (await heading.boundingBox()) ?? {};
    await page.mouse.move(195, y + 80);
    await page.mouse.wheel(900, 0);
  };
  // `toBeHidden` also holds for an element that does not exist, and `toBeAttached` asks only that
  // it is in the document, in sight or not. Together they show that each fling adds the next card.
  await expect(page.getByText('Cardio Party')).toBeHidden();
  await fling();
  await expect(page.getByText('Cardio Party')).toBeAttached();
  await expect(page.getByText('Take your rest')).toBeHidden();
  await fling();
  await expect(page.getByText('Take your rest')).toBeAttached();

  await page.reload();
  await expect(banner).toBeVisible();
});

test('a training note leads through its pages, and back', async ({ page, signIn }) => {
  await signIn();
  await page.goto('/?link=GuideWeekNote/workoutId=11/difficulty=INTERMEDIATE/weekNumber=5');
  // A locator is looked up again at each use, so this one follows the note from page to page.
  const next = page.getByTestId('guideNoteButton').last();
  const onPage = (title: string) => expect(page.getByText(title).last()).toBeVisible();
  const steps = [
    'Make your middle a wall',
    'In with ease, out with effort',
    'The bravest repetition',
  ];
  // The label is checked before each click, so the first three pages must all say 'Next'. The
  // clicks lead to pages two, three and four; going back from there shows page three, and one more
  // click reaches the last page, where the label changes.
  for (const title of steps) {
    await expect(next).toHaveText('Next');
    await next.click();
    await onPage(title);
  }
  await page.getByTestId('webViewGoBackButton').last().click();
  await onPage('In with ease, out with effort');
  await next.click();
  await expect(next).toHaveText('Back to dashboard');
  await next.click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();

  await page.goto('/?link=GuideWeekNote/workoutId=11/difficulty=INTERMEDIATE/weekNumber=6');
  // The title is awaited first, since a count of no buttons would also hold on a page that has not
  // loaded yet.
  await onPage('Rest like you mean it');
  await expect(page.getByTestId('guideNoteButton')).toHaveCount(0);

  // Nobody has written anything for this one.
  await page.goto('/?link=GuideWeekNote/workoutId=11/difficulty=INTERMEDIATE/weekNumber=40');
  await onPage('Training notes');
});

test('a training note cannot act by itself, but she can follow its links into the app', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  // The browser reports the script that it blocks and the image address that it cannot load, so
  // both messages belong to this journey.
  expectError(/Content Security Policy|ERR_UNKNOWN_URL_SCHEME/);
  // The script and the image's handler would each replace the text with 'Gone' if they ran. The
  // link is the one part that should have an effect, and only when it is clicked.
  const content = `<p>Breathe out on the way up.</p>
    <script>document.body.textContent = 'Gone'; location = 'https://example.com';</script>
    <img src="x:" onerror="document.body.textContent = 'Gone'">
    <a href="rivazuru://DeepLink/Planner">Look at your week</a>`;
  await signIn();
  await backend.answer('/graphql', {
    match: { operation: 'getGuideNote' },
    body: { data: { Content: { guide: { note: { title: 'Breathe', content } } } } },
  });
  await page.goto('/?link=GuideWeekNote/workoutId=11/difficulty=INTERMEDIATE/weekNumber=5');
  const note = page.frameLocator('iframe[title=Text]');
  await expect(note.getByText('Breathe out')).toBeVisible();
  await note.getByText('Look at your week').click();
  // A page locator does not look into frames, so this finds the app's own planner and not text in
  // the note.
  await expect(page.getByText('Planner', { exact: true })).toBeVisible();
});

test('a page of the editors leads into the app, but only where links may', async ({
  page,
  backend,
  context,
  signIn,
  expectError,
}) => {
  expectError(/status of 500/);
  await signIn();
  // Fails the first request only, so that 'Try again' gets the real page.
  await backend.answer('/graphql', {
    match: { operation: 'getDefaultHtmlPageForId' },
    status: 500,
  });
  await page.goto('/?link=CmsHtmlPage/id=fuel-up');
  await expect(page.getByText('Sorry. Unable to process your request')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  const inside = page.frameLocator('iframe[title=Page]');
  const recipes = inside.getByText('See all recipes');
  await expect(recipes).toBeVisible();

  // `evaluate` runs in the frame that holds the element, so `window` here is that of the editors'
  // page and the message takes the same way as one of its own.
  const post = (text: string) =>
    recipes.evaluate(
      (_button, message) =>
        (
          window as never as { ReactNativeWebView: { postMessage: (text: string) => void } }
        ).ReactNativeWebView.postMessage(message),
      text,
    );
  const asks = (way: object) => post(JSON.stringify({ type: 'navigation', ...way }));
  // Three messages that must lead nowhere: a screen with parameters, a script address, and text
  // that is not JSON.
  await asks({ screen: 'WorkoutComplete', params: { workout: { id: 2001 } } });
  await asks({ url: 'javascript:alert(1)' });
  await post('Nutrition');
  // Nothing happening cannot be awaited, so a fixed pause gives a wrong navigation the time to
  // show. The page count then tells that no new tab was opened either.
  await page.waitForTimeout(300);
  await expect(recipes).toBeVisible();
  expect(context.pages()).toHaveLength(1);

  // Another page in the frame may say what it likes.
  await recipes.evaluate(() => {
    // Names the screen to which the recipes link leads below, so it is the sender and not the
    // target that makes the difference. The new document tries both the parent window and the
    // bridge, if it has one.
    const message = JSON.stringify({ type: 'navigation', screen: 'Nutrition' });
    location.href = `data:text/html,<p>Elsewhere</p><script>
      parent.postMessage({ text: '${message}' }, '*');
      window.ReactNativeWebView?.postMessage('${message}');
    </script>`;
  });
  await expect(inside.getByText('Elsewhere')).toBeVisible();
  await page.waitForTimeout(300);
  // The first check shows that the other document has loaded, this one that its messages moved
  // nothing.
  await expect(inside.getByText('Elsewhere')).toBeVisible();

  await page.goto('/?link=CmsHtmlPage/id=fuel-up');
  // Set on the context because the site opens in a page of its own, which a route on `page` would
  // not cover. It answers locally, so the test needs no network.
  await context.route('https://rivazuru.example/**', (route) => route.fulfill({ body: 'Fuel' }));
  // Begins to listen before the click; the new page could otherwise open unnoticed.
  const site = context.waitForEvent('page');
  await inside.getByText('Read more on our website').click();
  await expect(await site).toHaveURL('https://rivazuru.example/fuel');
  await recipes.click();
  await expect(page.getByRole('tab', { name: 'NUTRITION', selected: true })).toBeVisible();
});

test('she consents to the referral program before it opens, once', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  // She has no program yet.
  expectError(/status of 404 .*\/users\/guide\//);
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  const changes = () => backend.requests({ path: '/rest-auth/user/', method: 'PATCH' });
  await backend.answer('/graphql', {
    match: { operation: 'getReferralCtaMetadata' },
    delayMs: 4000,
  });
  await openPage(page, backend, { type: 'workout-tab-v2-refer-a-friend-section' });

  const bar = page.getByRole('link').filter({ hasText: 'SHARE' });
  // The app may have changed the member while it loaded, so only what is added after this count
  // matters: declining must send nothing.
  const before = (await changes()).length;
  await bar.click();
  await expect(page.getByText('Opt In?')).toBeVisible();
  await page.getByTestId('noBtn').click();
  await expect(page.getByText('Opt In?')).toBeHidden();
  expect(await changes()).toHaveLength(before);

  await bar.click();
  await page.getByTestId('yesBtn').click();
  const dashboard = page.getByText('Friends Referred');
  await expect(dashboard).toBeVisible();
  expect((await changes()).at(-1)?.body).toEqual({ referral_program_consent: true });

  await expect(page.getByText('Opt In?')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(dashboard).toBeHidden();
  // With the consent given, the same bar opens the dashboard without the question, as nobody
  // presses a button in between.
  await bar.click();
  await expect(dashboard).toBeVisible();
});

test('of a hundred pictures only those in sight are loaded', async ({ page, backend, signIn }) => {
  // A set, so a picture that is requested twice counts once.
  const pictures = new Set<string>();
  page.on('request', (request) => {
    // For `picture=7` this yields '7'; without a match it is undefined and skipped. Number 0
    // counts too, because '0' is a non-empty string.
    const [, number] = /picture=(\d+)/.exec(request.url()) ?? [];
    if (number) pictures.add(number);
  });
  await signIn();
  await openPage(page, backend, {
    type: 'workout-tab-v2-content-list-section',
    appearance: 'regular-carousel',
    title: 'A hundred',
    items: Array.from({ length: 100 }, (_, number) => ({
      id: String(number),
      isEnabled: true,
      type: 'custom-content-item',
      title: `Item ${number}`,
      imageUrl: `/media/covers/square/ocean/avocado.png?picture=${number}`,
    })),
  });
  await expect.poll(() => pictures.size).toBeGreaterThan(1);
  // Leaves a second for pictures that come late. Between two and six of the hundred pass: the
  // lower bound shows that loading works at all, the upper that it stops.
  await page.waitForTimeout(1000);
  expect(pictures.size).toBeLessThan(7);
});
