/*
 * Browser tests of the forum around its threads: searching and paging through posts, failed
 * searches, notifications, and choosing a username. They act on the page as a member would and
 * then compare the recorded requests, so a needless or missing request fails even when the page
 * looks right. Some changes are made directly at the backend while the page is open, as another
 * member or device would make them.
 */
import { expect, test } from './fixtures';

test('a member finds a post by its words and its tag, and reads on page by page', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Community');
  const post = (title: string) => page.getByRole('link', { name: title });
  // One entry for each search so far, in order, holding its query. The first load has none, hence
  // the empty object.
  const searches = async () =>
    (await backend.requests({ path: '/forum/', method: 'GET' })).map(({ query }) => query);
  await expect(post('Day one. Again.')).toBeVisible();
  expect(await searches()).toEqual([{}]);

  const search = page.getByPlaceholder('Search Forum').first();
  // Five separate key presses, yet only the whole word may be searched for: no entry for "s" or
  // "sq" appears in the list compared below.
  await search.pressSequentially('squat');
  await expect(post('Day one. Again.')).toBeHidden();
  await expect(post('I turned 61 and did 61 squats')).toBeVisible();
  await page.getByTestId('Training').first().click();
  await expect(post('I turned 61 and did 61 squats')).toBeHidden();
  await expect(post('My knees fall inwards when I squat')).toBeVisible();
  // The tag is added to the words, not put in their place, and each step costs one request.
  expect(await searches()).toEqual([{}, { q: 'squat' }, { q: 'squat', tag_id: '1' }]);

  await post('My knees fall inwards when I squat').click();
  await page.getByRole('button', { name: 'Like 12' }).click();
  await expect(page.getByRole('button', { name: 'Like 13' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(post('My knees fall inwards when I squat')).toHaveAccessibleName(/ 13 likes$/);
  // The list shows 13 likes after going back without having been fetched again, so the like must
  // have reached it inside the app.
  expect(await searches()).toHaveLength(3);

  // A second click on the tag takes it off again.
  await page.getByTestId('Training').first().click();
  await search.fill('');
  await expect(post('Day one. Again.')).toBeVisible();
  // Somebody writes a post meanwhile, so the last one of this page is the first one of the next.
  const { results } = await backend.asMember('member@example.com', 'GET', '/forum/');
  const last = post(results.at(-1).title);
  const news = { title: 'News', content: 'News', tag: 4 };
  await backend.asMember('second@example.com', 'POST', '/forum/', news);
  // Counted after the calls made directly to the backend, so that these cannot appear among the
  // requests of the scroll.
  const before = (await searches()).length;
  await last.scrollIntoViewIfNeeded();
  await expect(post('Who runs with me on Sunday?')).toBeAttached();
  // The second page brings this post once more, but the list must keep only one of it.
  await expect(last).toHaveCount(1);
  expect((await searches()).slice(before)).toEqual([{ page: '2' }]);
});

test('another search begins at its top, and one that fails shows nothing of the former list', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 500 .*\/forum\//);
  await signIn();
  await page.goto('/?link=Community');
  const latest = page.getByRole('link', { name: 'My knees fall inwards when I squat' });
  const training = page.getByTestId('Training').first();
  await latest.hover();
  await page.mouse.wheel(0, 1500);
  await expect(latest).not.toBeInViewport();
  // The tags are there again as soon as she scrolls up.
  await page.mouse.wheel(0, -50);
  await training.click();
  // This post is in the narrowed list too, and can be seen only if the new list starts at its top
  // and not at the old scroll position.
  await expect(latest).toBeInViewport();

  // Takes the tag off, so that the next click is a new search, and that one meets the failure.
  await training.click();
  await expect(page.getByRole('link', { name: 'Day one. Again.' })).toBeVisible();
  await backend.answer('/forum/', { status: 500 });
  await training.click();
  const failure = page.getByText('We are experiencing issues at the moment.');
  await expect(failure).toBeVisible();
  // Lets two seconds of the page's timers run. None of them may replace the message with the
  // former posts.
  await page.clock.runFor(2000);
  await expect(failure).toBeVisible();
  expect((await backend.requests('/forum/')).at(-1)?.query).toEqual({ tag_id: '1' });
});

test('a member sees who answered her, and what she has read no longer counts', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=Community');
  await page.getByRole('button', { name: 'Notifications, 3 unread' }).click();
  await page.getByRole('link', { name: 'ines_runs liked your post' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  // Polled because the request need not have arrived when the heading is back. The list must hold
  // exactly one, so reading the notification twice would fail.
  await expect
    .poll(async () => (await backend.requests('/notifications/898/')).map(({ body }) => body))
    .toEqual([{ read: true }]);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Notifications, 2 unread' }).click();

  await page.getByRole('button', { name: 'Mark All Read' }).click();
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(page.getByRole('button', { name: 'Mark All Read' })).toBeDisabled();
  // The second button confirms the first, and only one request may result from the two clicks.
  expect(await backend.requests('/notifications/mark-all-read/')).toHaveLength(1);

  await page.goto('/?link=Community');
  // Needs the exact name, since a label such as "Notifications, 2 unread" would match as well.
  await expect(page.getByRole('button', { name: 'Notifications', exact: true })).toBeVisible();
});

test('a member without a name in the forum chooses one before she reads', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 400 .*\/rest-auth\/user\/$/);
  await backend.changeMember('second@example.com', { launch_onboarding: false });
  await signIn('second@example.com');
  await page.goto('/');
  const forum = page.getByRole('tab', { name: 'COMMUNITY' });
  const name = page.getByPlaceholder('Username');
  const save = page.getByRole('button', { name: 'Set Username' });
  const changes = () => backend.requests({ path: '/rest-auth/user/', method: 'PATCH' });

  await forum.click();
  // The hyphen is refused by the app itself: the list of changes is still empty after the message.
  // The taken name further down has to be sent, and brings the expected 400.
  await name.fill('my-name');
  await save.click();
  await expect(page.getByText(/^Username must contain only letters/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await changes()).toEqual([]);

  await name.fill('maya.lifts');
  await save.click();
  await expect(page.getByText('This username is taken. Please choose another.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  // Cancelling leads out of the forum, not into it, and the next tap on the tab asks again.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByTestId('dashboardScreen')).toBeVisible();
  await expect(name).toBeHidden();
  await forum.click();
  await name.fill('noor.h');
  await save.click();
  await expect(name).toBeHidden();
  await expect(page.getByText('Day one. Again.')).toBeVisible();

  // Loads the app afresh to show that the name was kept. The post is awaited first, since the
  // field would also count as hidden on an empty page.
  await page.goto('/?link=Community');
  await expect(page.getByText('Day one. Again.')).toBeVisible();
  await expect(name).toBeHidden();
});
