import { saveCognitoToken } from '@/services/api/tokens';
import { loginAuth } from '@/services/session/signIn';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { getNutritionSettings, setNutritionSettings } from './nutritionSettings';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  const signedIn = await loginAuth('second@example.com', 'training1');
  if ('key' in signedIn) await saveCognitoToken(signedIn.key);
});
afterAll(() => backend.close());

const asked = async () =>
  (await backend.requests()).filter(({ operation }) => operation?.endsWith('NutritionSettings'));

test('the settings are fetched once, and a change sends both', async () => {
  await store.dispatch(getNutritionSettings());
  await store.dispatch(getNutritionSettings());
  expect(await asked()).toHaveLength(1);

  const held = () => store.getState().offlineData.nutritionSettings;
  const [, , range = null] = held().availableCalorieRanges;
  await store.dispatch(setNutritionSettings(held().dietType, range));
  expect(held()).toMatchObject({ dietType: null, calorieRange: range, isLoading: false });

  const [, change] = await asked();
  expect(change?.body).toMatchObject({
    variables: { dietTypeId: null, calorieRangeId: range?.id },
  });
});
