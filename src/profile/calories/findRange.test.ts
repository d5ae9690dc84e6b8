/*
 * Runs findRange through the real store against a local backend, with a signed-in member who has a
 * diet and a range.
 */
import { getNutritionSettings } from '@/nutrition/api/nutritionSettings';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { findRange } from './findRange';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('member@example.com');
});
afterAll(() => backend.close());

test('a plan is outdated by another range, also when her settings did not come at the start', async () => {
  // The first load fails, so findRange has to fetch the settings itself.
  await backend.answer({ operation: 'getUserNutritionSettings' }, { status: 500 });
  await store.dispatch(getNutritionSettings());

  // Hers is from 1801 to 2200. What lies between two ranges belongs to the nearer one.
  for (const [calories, from, outdatesPlan] of [
    [2240, 1801, false],
    [2291.6, 2300, true],
  ] as const) {
    // 2240 is 40 above her range but 60 below the next; 2291.6 is just 8.4 below 2300.
    expect(await store.dispatch(findRange(calories))).toMatchObject({
      range: { from },
      hasDiet: true,
      outdatesPlan,
    });
  }
});
