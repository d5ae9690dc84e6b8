import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { cyorInitiated } from '../state/cyor/recipe';
import { saveRecipe } from './saveRecipe';

test('a changed recipe keeps its id when the answer names none', async () => {
  const backend = await startLocalBackend();
  await signInMember();
  const id = 'user.nutrition-meal.1';
  store.dispatch(cyorInitiated({ id, name: 'Toast', imageUrl: 'http://photo' } as NutritionMeal));
  await backend.answer(
    { operation: 'updateUserMeal' },
    { body: { data: { Nutrition: { updateMeal: { success: true } } } } },
  );
  expect(await store.dispatch(saveRecipe())).toMatchObject({ id, name: 'Toast' });
  await backend.close();
});
