import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { ingredientPropChanged } from '../state/userIngredient';
import { getIngredients } from './ingredients';
import { saveUserIngredient } from './saveUserIngredient';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember();
});
afterAll(() => backend.close());

test('an ingredient of hers is there once when she saves again after its answer was lost', async () => {
  const save = () => store.dispatch(saveUserIngredient());
  store.dispatch(ingredientPropChanged('name', 'Oat milk'));
  store.dispatch(ingredientPropChanged('measureUnit', 'Grams'));
  store.dispatch(ingredientPropChanged('measureValue', 100));
  store.dispatch(ingredientPropChanged('calories', '45'));
  await backend.answer({ operation: 'createIngredient' }, { lose: true });
  expect(await save()).toBeUndefined();
  expect(await save()).toMatchObject({ name: 'Oat milk' });
  // With other values it is another one.
  store.dispatch(ingredientPropChanged('calories', '50'));
  await save();
  const hers = (await getIngredients(1, 'Oat milk'))?.userIngredients;
  expect(hers?.map((one) => one?.nutritionInformation.calories)).toEqual([0.45, 0.5]);
});
