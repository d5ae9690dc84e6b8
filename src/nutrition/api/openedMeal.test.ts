import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { storeNutritionSettings } from '../state/nutritionSettings';
import { fetchOpenedMeal } from './openedMeal';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('second@example.com');
});
afterAll(() => backend.close());

const open = async (mealId: string, adapts: boolean) => {
  const [, response] = await store.dispatch(fetchOpenedMeal(mealId, adapts));
  return response?.data.id;
};

test('without a range of her own a meal opens as it is', async () => {
  const [id, other] = ['nutrition-meal-green-curry-with-tofu', 'nutrition-meal-one-pan-paella'];
  const meal = { id, calorieRange: { id: '2' }, variations: [{ id: other }] };
  await backend.answer({ operation: 'getMeal' }, { body: { data: { Nutrition: { meal } } } });
  expect(await open(id, true)).toBe(id);
});

test('a meal opens in the version for her calorie range, or else as it is', async () => {
  store.dispatch(storeNutritionSettings({ calorieRange: { id: '1', from: 1400, to: 1800 } }));
  const [curry, granola] = ['green-curry-with-tofu', 'granola-with-skyr-and-figs'].map(
    (name) => `nutrition-meal-${name}`,
  ) as [string, string];
  expect(await open(curry, false)).toBe(curry);
  expect(await open(curry, true)).toBe(`${curry}-lighter`);
  expect(await open(granola, true)).toBe(granola);
  expect(await open('nutrition-meal-stones', true)).toBeUndefined();

  // The recipe comes, its version does not.
  await backend.answer({ operation: 'getMeal' }, {});
  await backend.answer({ operation: 'getMeal' }, { status: 500 });
  expect(await open(curry, true)).toBe(curry);
});
