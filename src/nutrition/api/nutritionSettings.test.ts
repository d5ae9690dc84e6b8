/*
 * Runs the settings thunks against a local backend and the imported store, and checks both the
 * requests that went out and the slice that results. The tests share that store and backend and
 * lean on their order: the first needs settings that have not been fetched yet, and the later two
 * read the lists of choices that it left behind.
 */
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  getNutritionSettings,
  getNutritionSettingsAction,
  setNutritionSettings,
} from './nutritionSettings';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('second@example.com');
});
afterAll(() => backend.close());

/**
 * Matches the end of the operation name, so the fetch and the change both count.
 */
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

  // The first request is the fetch from above, the second is the change.
  const [, change] = await asked();
  expect(change?.body).toMatchObject({
    variables: { dietTypeId: null, calorieRangeId: range?.id },
  });
});

test.each([
  ['refuses', { data: { Nutrition: { updateUserNutritionSettings: { success: false } } } }],
  ['does not know', {}],
])('a diet that the server %s leaves the former one, and ends the wait', async (_how, body) => {
  const held = () => store.getState().offlineData.nutritionSettings;
  const [other, former = null] = held().availableDietTypes;
  await store.dispatch(setNutritionSettings(former, null));
  // Both bodies come with status 200, so the failure has to be read from the body.
  await backend.answer({ operation: 'updateUserNutritionSettings' }, { status: 200, body });
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  await store.dispatch(setNutritionSettings(other ?? null, null, onSuccess, onFailure));
  expect([onSuccess.mock.calls.length, onFailure.mock.calls.length]).toEqual([0, 1]);
  expect(held()).toMatchObject({ dietType: former, isLoading: false });
});

test('what she has just chosen outlasts the answer to an older question', async () => {
  const held = () => store.getState().offlineData.nutritionSettings;
  const [diet = null] = held().availableDietTypes;
  const [range] = held().availableCalorieRanges;
  const userNutritionSettings = { availableDietTypes: null, availableCalorieRanges: [null, range] };
  await backend.answer(
    { operation: 'getUserNutritionSettings' },
    { body: { data: { Nutrition: { userNutritionSettings } } }, delayMs: 100 },
  );
  // Not awaited: the fetch takes its step number at once, while its answer is held back for 100
  // ms. The change ends first with a higher number, so only the lists of the late answer are
  // stored, without their nulls.
  const old = store.dispatch(getNutritionSettingsAction());
  await store.dispatch(setNutritionSettings(diet, null));
  await old;
  expect(held()).toMatchObject({
    dietType: diet,
    availableDietTypes: [],
    availableCalorieRanges: [range],
  });
});
