/*
 * Browser tests of a forum thread: replying to a comment, writing, changing and deleting a post,
 * blocking a member, opening push messages, and counting how often comments are drawn. openPost
 * and addPhoto are the steps that several tests share. Failures and delays are set up before the
 * click that is to meet them, and the results are read from the page and from the recorded
 * requests. The drawing test differs: a script placed in the page before the app loads collects
 * the text of drawn comments, and each reading empties that collection.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { hold } from './hold';

/**
 * The title may be just a part of the link's name. It returns only when the comment field is
 * visible, so a caller can type at once.
 */
const openPost = async (page: Page, title: string) => {
  await page.goto('/?link=Community');
  await page.getByRole('link', { name: title }).click();
  await expect(page.getByPlaceholder('Add a comment')).toBeVisible();
};
const addPhoto = async (page: Page) => {
  await page.getByRole('button', { name: 'Add photo' }).last().click();
  // The chooser is awaited from before the click that opens it, or the event could pass unnoticed.
  // The picture's path is relative to the directory in which the tests are run.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose From Gallery...').click();
  await (await chooser).setFiles('src/images/rest-day.jpg');
  await expect(page.getByRole('button', { name: 'Remove photo' })).toBeVisible();
};

test('a member reads the replies to a comment and answers one of them', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  await signIn();
  await openPost(page, 'What was your small win this week?');
  const field = page.getByPlaceholder('Add a comment');
  const send = page.getByRole('button', { name: 'Send' });
  // Asks the backend anew at each call, so the same helper shows nothing sent, and later both
  // attempts.
  const sent = async () =>
    (await backend.requests({ method: 'POST' })).filter(({ path }) => path.includes('/comments/'));

  await field.fill('<b>hi</b>');
  await send.click();
  await expect(page.getByText('<b>,</b> restricted characters.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await sent()).toEqual([]);

  const replies = ['Day four!', 'We saved', 'You are one day', 'we do day five', 'deal!'];
  const shown = page.getByText(new RegExp(replies.join('|')));
  await page.getByRole('button', { name: 'Show replies' }).click();
  // With a list, each matching element must contain the text at its place and the numbers must
  // agree. At first these are the last three of the five replies; the button then brings the other
  // two in front of them.
  await expect(shown).toContainText(replies.slice(2));
  await page.getByRole('button', { name: 'Show More Replies (2)' }).click();
  await expect(shown).toContainText(replies);

  // Removes the refused text, so that the field holds nothing but the mention after Reply is
  // pressed.
  await field.fill('');
  await page.getByRole('button', { name: 'Reply', exact: true }).nth(2).click();
  await expect(field).toHaveValue('@tola.strong ');
  await expect(page.getByText('Replying to tola.strong')).toBeVisible();
  // Typed key by key so that it follows the mention; fill would replace it.
  await field.pressSequentially('thank you!');
  await addPhoto(page);

  expectError(/status of 404 .*\/reply\/$/);
  const reply = /^\/forum\/10\/comments\/\d+\/reply\/$/;
  // Refuses the next reply as if its comment had been deleted. The text has to stay in the field,
  // because the second Send goes out without typing anything again.
  await backend.answer('/forum/10/comments/*', { match: { method: 'POST' }, status: 404 });
  await send.click();
  await expect(page.getByText('Unable to Comment. This comment no longer exists.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(field).toHaveValue('@tola.strong thank you!');

  await send.click();
  await expect(page.getByText('@tola.strong thank you!')).toBeVisible();
  await expect(field).toHaveValue('');
  await expect(page.getByText('Replying to')).toBeHidden();
  for (const { path, body } of await sent()) {
    expect(path).toMatch(reply);
    expect(body).toMatchObject({
      text: '<TagUser>tola.strong</TagUser> thank you!',
      image: { type: 'image/jpeg' },
    });
  }
  // The loop above would also pass on an empty list, so the number is checked as well.
  expect(await sent()).toHaveLength(2);
});

test('a member writes a post with a picture, changes it and takes it back', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await page.goto('/?link=CommunityCreateThread');
  await page.getByPlaceholder('Post Title').fill('Rain run');
  await page.getByText('Start writing').click();
  // Goes to whatever has the focus, which the click on the line before has given to the editor.
  await page.keyboard.type('Cold & wet.\n\nThank you @ines_runs');
  await addPhoto(page);
  await page.getByTestId('Wins').click();
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(page.getByText('Successfully created a post.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await openPost(page, 'Rain run');
  await expect(page.getByText('Thank you @ines_runs')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Enlarge picture' })).toBeVisible();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Edit this post' }).click();
  // Nothing has been edited yet, so this must end in the notice and send no request; the list of
  // methods at the end shows a single PATCH.
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('The content of the post has not changed.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Remove photo' }).click();
  await page.getByRole('button', { name: 'Update' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Enlarge picture' })).toBeHidden();

  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Delete this post' }).click();
  await expect(page.getByRole('link', { name: 'What was your small win' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Rain run' })).toBeHidden();
  const changes = (await backend.requests()).filter(({ path, method }) => {
    return path.startsWith('/forum/') && method !== 'GET';
  });
  // Only methods and their order are compared, for every changing request below /forum/. An extra
  // or repeated one would lengthen the list.
  expect(changes.map(({ method }) => method)).toEqual([
    'POST',
    'POST',
    'PATCH',
    'DELETE',
    'DELETE',
  ]);
});

test('a member whom she has blocked leaves both lists, and she stays where she has gone on', async ({
  page,
  backend,
  signIn,
}) => {
  // Done before the app loads, so that the Favourites tab already has something of the member who
  // is to be blocked.
  await backend.asMember('member@example.com', 'POST', '/forum/11/pin/', {});
  await signIn();
  await page.goto('/?link=Community');
  await page.getByTestId('communityScreen').getByRole('tab', { name: 'Favourites' }).click();
  // Matches the post in every list that is in the page. That is why the last one is clicked now,
  // and why a count of zero at the end covers both lists.
  const hers = page.getByRole('link', { name: 'My knees fall inwards when I squat' });
  await hers.last().click();
  await page.getByRole('button', { name: 'More' }).first().click();
  await page.getByRole('button', { name: 'Block user' }).click();
  // Set up before Ok is pressed, so that the request waits while she goes back and begins a new
  // post. The success then arrives when she is already elsewhere.
  const release = await hold(page, '**/forum/block');
  await page.getByRole('button', { name: 'Ok' }).click();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'New post' }).last().click();
  await page.getByPlaceholder('Post Title').fill('Rain run');
  // From here the block can complete. It may announce itself, but must not take her away from the
  // draft, whose title is checked next.
  release();
  await expect(page.getByText('noor.moves was successfully blocked')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByPlaceholder('Post Title')).toHaveValue('Rain run');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('link', { name: 'What was your small win' }).last()).toBeVisible();
  await expect(hers).toHaveCount(0);
});

test('a push message shows its comment in the open thread, and leads back to what she was writing', async ({
  page,
  backend,
  signIn,
}) => {
  // The data is handed over as an argument because the function runs in the browser, where
  // variables of the test do not exist.
  const openMessage = (data: object) =>
    page.evaluate((detail) => {
      window.dispatchEvent(new CustomEvent('push-opened', { detail }));
    }, data);
  await signIn();
  await page.goto('/?link=CommunityCreateThread');
  await page.getByPlaceholder('Post Title').fill('Rain run');
  await openMessage({ forum_post_id: '10', notification_type: 'LIKED_POST' });

  const title = page.getByText('What was your small win this week?').last();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the comments
  // first.
  await page.getByText('Carried all the shopping in one go.').hover();
  await page.mouse.wheel(0, 1000);
  await expect(title).not.toBeInViewport();
  const lastPage = '/forum/10/comments/?page=4';
  // The id is read from the backend instead of being written down, and sent as text like the
  // post's id.
  const { results } = await backend.asMember('member@example.com', 'GET', lastPage);
  await openMessage({
    forum_post_id: '10',
    forum_comment_id: String(results[0].id),
    notification_type: 'COMMENT_ON_POST',
  });
  await expect(page.getByText('Took the stairs with @Hannah')).toBeInViewport();

  // Two messages have opened the same thread, but a single Back must reach the draft. The second
  // message may therefore not put another thread on top.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByPlaceholder('Post Title')).toHaveValue('Rain run');
});

test('a post that is gone says so', async ({ page, signIn, expectError }) => {
  // Bound to the path of this one post, so a 404 from elsewhere does not fit.
  expectError(/status of 404 .*\/forum\/16\/$/);
  await signIn();
  await page.goto('/?link=CommunityThreadDetail/item=~obj/item-id=16');
  await expect(page.getByText('This post no longer exists.')).toBeVisible();
});

/**
 * The few fields of a React fiber that the walk below reads. child and sibling span the tree;
 * alternate is the same place in the tree drawn before, or null when it is new.
 */
type Part = {
  flags: number;
  type: unknown;
  memoizedProps?: { comment?: { text: string } };
  child: Part | null;
  sibling: Part | null;
  alternate: Part | null;
};

test('a like draws one comment again, and a letter none', async ({ page, signIn }) => {
  // React looks for the developer tools when it starts, so the hook must be in place before the
  // app's own scripts. The script runs again at every page load, which also begins a new list.
  await page.addInitScript(() => {
    const drawn: string[] = [];
    // Goes along the siblings in a loop and down to the children by calling itself.
    const look = (part: Part | null) => {
      for (let one = part; one; one = one.sibling) {
        const { comment } = one.memoizedProps ?? {};
        const hasWorked = one.flags & 1;
        // Several fibers can carry the same comment, so only function components that did work in
        // this commit are noted.
        if (comment && hasWorked && typeof one.type === 'function') drawn.push(comment.text);
        // Where React skips a whole branch, both versions share the same child, and the flags
        // below are left over from an earlier commit. Going down there would report old work as
        // new.
        if (one.child !== one.alternate?.child) look(one.child);
      }
    };
    // React tells its developer tools of all that it does.
    const tools = {
      supportsFiber: true,
      inject: () => 1,
      // Called after each commit, when root.current is already the tree just finished.
      onCommitFiberRoot: (_: number, root: { current: Part }) => look(root.current.child),
      onCommitFiberUnmount() {},
    };
    Object.assign(window, { drawn, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
  });
  // splice empties the list while reading it, so each call tells only what was drawn since the
  // last one. The set folds a comment drawn twice into one entry.
  const drawn = () =>
    page.evaluate(() => [...new Set((window as unknown as { drawn: string[] }).drawn.splice(0))]);

  await signIn();
  await openPost(page, 'What was your small win this week?');
  await expect(page.getByText('Carried all the shopping in one go.')).toBeVisible();
  // Proves that the hook sees comments at all; without this, the empty list at the end could come
  // from a hook that never ran.
  expect((await drawn()).length).toBeGreaterThan(5);

  await page.getByRole('button', { name: 'Like 18' }).click();
  // The new number must be on the page before the list is read, or the drawing might still be to
  // come.
  await expect(page.getByRole('button', { name: 'Like 19' })).toBeVisible();
  expect(await drawn()).toEqual(['<p>Carried all the shopping in one go.</p>']);

  await page.getByPlaceholder('Add a comment').pressSequentially('Me too');
  expect(await drawn()).toEqual([]);
});
