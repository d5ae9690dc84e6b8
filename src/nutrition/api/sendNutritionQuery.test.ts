import { startLocalBackend } from '@/testing/startLocalBackend';
import { fetchMeal } from './fetchMeal';
import { fetchRecipesSections } from './fetchRecipesSections';
import { addMealDataToPlan, doItForMe, getUserMealPlans } from './mealPlans';
import { getNutritionMeals } from './mealSearch';
import { updateUserNutritionSettings } from './nutritionSettings';
import { getMealsCreatedByUser } from './userMeals';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
afterAll(() => backend.close());

test('a value that is left out is not sent, and null is', async () => {
  await doItForMe('2025-03-03', '2', '1');
  await updateUserNutritionSettings('2');
  await updateUserNutritionSettings('2', null);
  await getMealsCreatedByUser();
  const sent = (await backend.requests()).map(
    ({ body }) => (body as { variables: object }).variables,
  );
  expect(sent).toEqual([
    { dateFrom: '2025-03-03', dietTypeId: '2', calorieRangeId: '1' },
    { dietTypeId: '2' },
    { dietTypeId: '2', calorieRangeId: null },
    null,
  ]);
});

test.each([
  ['errors alone', { status: 200, body: { errors: [{ message: 'Broken' }] } }],
  ['no answer', { drop: true }],
])('%s never throw', async (_what, answer) => {
  await backend.answer({}, { ...answer, times: 5 });
  expect(await fetchRecipesSections('1')).toEqual([]);
  expect(await fetchMeal('nutrition-meal-oat-pancakes')).toBeUndefined();
  expect(await getUserMealPlans('2025-03-03')).toBeUndefined();
  expect(await getNutritionMeals(10, 1)).toBeUndefined();
  expect(await addMealDataToPlan({} as never, [])).toBeUndefined();
});

test.each([
  ['alone: there is none', undefined, []],
  ['with an error: it did not come', [{ message: 'Broken' }], undefined],
])('null in place of a list, %s', async (_what, errors, plans) => {
  await backend.answer({}, { body: { data: { Nutrition: { getMealPlans: null } }, errors } });
  expect(await getUserMealPlans('2025-03-03')).toEqual(plans);
});
