import { expect, test } from './fixtures';

/** A hundred pounds that she lifted without a connection on an earlier day. */
const unsent = {
  profileData: { id: 1204, email: 'member@example.com', default_metric_unit: 'IMPERIAL' },
  savedNotesAndSetsOffline: [
    {
      workoutId: 2001,
      exerciseId: 101,
      exerciseName: 'Squat',
      exerciseGroup: 'WORKOUT',
      exerciseType: null,
      workoutExerciseId: 1,
      sets: [{ weight: '100', reps: 8, metric: 'lbs' }],
      sessionId: '2025-03-01T10:00:00.000Z',
      recordId: 'squat',
    },
  ],
};

test('what waits is tried at the start, and again when she comes back to the app', async ({
  page,
  backend,
  signIn,
  expectError,
}) => {
  expectError(/status of 503/);
  const changes = [{ path: ['offlineData'], value: unsent }];
  const save = JSON.stringify({ number: 1, base: { copy: 0, length: 0 }, changes });
  await page.addInitScript((text) => localStorage.setItem('root.1', text), save);
  await signIn();
  await backend.answer('/onboarding/slides', { delayMs: 1000 });
  const refusal = { match: { operation: 'createSession' }, status: 503, times: 99 };
  await backend.answer('/graphql', refusal);
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'DASHBOARD' })).toBeVisible();

  await expect.poll(() => backend.requests({ operation: 'createSession' })).not.toHaveLength(0);
  await backend.forgetAnswers();
  expect(await backend.requests({ operation: 'setExerciseData' })).toEqual([]);
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
  await expect.poll(() => backend.requests({ operation: 'setExerciseData' })).toHaveLength(1);
  expect((await backend.requests({ operation: 'setExerciseData' }))[0]?.body).toMatchObject({
    variables: { sets: [{ weight: 100, reps: 8, unit: 'LBS' }] },
  });
});
