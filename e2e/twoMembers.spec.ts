import type { Page } from '@playwright/test';
import { withChanges } from '../src/store/persistence/changes';
import { expect, test } from './fixtures';
import { hold } from './hold';

/** What a member did on this phone on an earlier day. */
const leftBehind = {
  MacrosDataKey: JSON.stringify({ profile: { goal: ['Build muscle'], weight: '61' } }),
  'notification-permission': 'granted',
  'root.1': JSON.stringify({
    number: 1,
    base: { copy: 0, length: 0 },
    changes: [
      {
        path: ['offlineData'],
        value: {
          profileData: { id: 1204, email: 'member@example.com', first_name: 'Maya' },
          savedNotesAndSetsOffline: [
            {
              workoutId: 2001,
              exerciseId: 101,
              exerciseGroup: 'Main',
              exerciseType: null,
              workoutExerciseId: 1,
              sets: [{ weight: 40, reps: 8, metric: 'kg' }],
              sessionId: '2025-03-01T10:00:00.000Z',
              recordId: 'hers',
            },
          ],
        },
      },
    ],
  }),
};

/** What the app has saved of the member who is signed in. */
const saved = async (page: Page) => {
  const saves = await page.evaluate(() =>
    ['root.0', 'root.1'].map((key) => JSON.parse(localStorage.getItem(key) ?? '{"number":0}')),
  );
  const [newest] = saves.sort((a, b) => b.number - a.number);
  return withChanges({}, newest.changes).offlineData as Record<string, Record<string, unknown>>;
};

test('who signs in after another member sees, sends and receives nothing of hers', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of (401|503)/);
  const told: string[] = [];
  await page.exposeFunction('tell', (call: string) => told.push(call));
  await page.addInitScript((entries) => {
    addEventListener('outside-call', (event) => {
      const { tell } = window as unknown as { tell: (call: string) => void };
      tell(JSON.stringify((event as CustomEvent).detail));
    });
    if (localStorage.getItem('notification-permission')) return;
    for (const [key, text] of Object.entries(entries)) localStorage.setItem(key, text);
  }, leftBehind);

  // Her sets do not get through, her diet is still on its way when her session ends.
  const sending = { match: { operation: 'createSession' }, status: 503, times: 9 };
  await backend.answer('/graphql', sending);
  const diet = { match: { operation: 'getUserNutritionSettings' }, delayMs: 12_000 };
  await backend.answer('/graphql', diet);
  const release = await hold(page, '**/users/workouts/next-workout/');
  await signIn();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'COMMUNITY, 3 unread' })).toBeVisible();
  await backend.expire('all');
  release();
  await page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();
  await expect(page.getByTestId('landingScreen')).toBeVisible();
  expect(told.join()).toMatch(/Build muscle.*"product analytics","call":"reset"/);
  expect((await saved(page)).savedNotesAndSetsOffline).toHaveLength(1);

  told.length = 0;
  await page.getByTestId('landingLoginBtn').click();
  await page.getByTestId('loginEmailInput').fill('second@example.com');
  await page.getByTestId('loginPWInput').fill('training1');
  await page.getByTestId('loginBtn').click();
  await expect(page.getByText('All signed up!')).toBeVisible();
  const ofHers = async () => (await backend.requests(diet.match))[0];
  await expect.poll(async () => (await ofHers())?.status).toBe(200);

  await page.reload();
  await expect(page.getByRole('tab', { name: 'COMMUNITY', exact: true })).toBeVisible();
  const { profileData, nutritionSettings, savedNotesAndSetsOffline } = await saved(page);
  expect(profileData).toMatchObject({ first_name: 'Noor' });
  expect(nutritionSettings).toMatchObject({ dietType: null, initialFetched: true });
  expect(savedNotesAndSetsOffline).toEqual([]);

  const hers = /Maya|member@example|Build muscle/;
  expect(told.join()).not.toMatch(hers);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(hers);

  const requests = await backend.requests();
  const ofSecond = requests.filter(({ member }) => member === 'second@example.com');
  expect(ofSecond.map(({ operation }) => operation)).not.toContain('createSession');
  const phones = requests
    .filter(({ method, path }) => method === 'POST' && path === '/users/devices/')
    .map(({ member, body }) => [member, (body as { registration_id: string }).registration_id]);
  expect(phones.map(([member]) => member)).toEqual(['member@example.com', 'second@example.com']);
  expect(new Set(phones.map(([, address]) => address)).size).toBe(2);
});
