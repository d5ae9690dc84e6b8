import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { cyorInitiated } from '../state/cyor/recipe';
import { saveRecipe } from './saveRecipe';
import { getMealsCreatedByUser } from './userMeals';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember();
});
afterAll(() => backend.close());

test('a changed recipe keeps its id when the answer names none', async () => {
  const id = 'user.nutrition-meal.1';
  store.dispatch(cyorInitiated({ id, name: 'Toast', imageUrl: 'http://photo' } as NutritionMeal));
  await backend.answer(
    { operation: 'updateUserMeal' },
    { body: { data: { Nutrition: { updateMeal: { success: true } } } } },
  );
  expect(await store.dispatch(saveRecipe())).toMatchObject({ id, name: 'Toast' });
});

test('a new recipe is there once although the answer was lost', async () => {
  store.dispatch(cyorInitiated({ name: 'Toast', imageUrl: 'file:///toast.jpg' } as NutritionMeal));
  await backend.answer({ operation: 'createUserMeal' }, { lose: true });
  const saved = await store.dispatch(saveRecipe());
  const hers = await getMealsCreatedByUser();
  expect(hers?.filter(({ name }) => name === 'Toast').map(({ id }) => id)).toEqual([saved?.id]);
});
