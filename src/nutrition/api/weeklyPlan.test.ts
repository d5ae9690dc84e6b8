import { addDays } from 'date-fns/addDays';
import { dayText, startAndEndOfWeek } from '@/helpers/dates';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import { tokenStore } from '@/services/api/tokenStore';
import { createStore } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { formatNutritionMealInput } from '../rules/meals';
import { userMealUpdated } from '../state/userMeals';
import { deleteUserRecipe } from './deleteUserRecipe';
import { toggleFavouriteMeal } from './favouriteMeals';
import { fetchMeal } from './fetchMeal';
import { addMealDataToPlan, removeMealFromUserPlan } from './mealPlans';
import { clearMealPlan } from './older/mealPlan';
import { getMealsCreatedByUser, updateUserMeal } from './userMeals';
import {
  addMealToPlanAction,
  changeMealPlanMealCalorieOption,
  doItForMeAction,
  duplicateUserMealPlan,
  needMealPlan,
  removeMealFromPlan,
} from './weeklyPlan';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
let app: ReturnType<typeof createStore>['store'];
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember();
});
beforeEach(async () => {
  jest.clearAllMocks();
  await backend.reset();
  app = createStore().store;
});
afterAll(() => backend.close());

const { weekStart: monday, weekEnd: sunday } = startAndEndOfWeek(Date.now());
const inDays = (days: number) => dayText(addDays(new Date(`${monday}T12:00`), days));
// A week in which she has planned nothing yet.
const laterMonday = inDays(14);
const laterSunday = inDays(20);

const failed = ['Error', 'We are experiencing issues at the moment. Please try again later'];
const load = (start = monday, end = sunday) => app.dispatch(needMealPlan(start, end));
/** What a new start of the app would show. */
const restart = () => {
  app = createStore().store;
};
const mealsOn = (date: string) =>
  app.getState().nutrition.mealPlan.data.find((day) => day.date === date)?.meals;
const planned = (date: string) =>
  mealsOn(date)?.map(({ id, timeSlot, variationId }) => ({ id, timeSlot, variationId }));
const slotsOn = (date: string) => mealsOn(date)?.map(({ timeSlot }) => timeSlot);
const asked = async (operation: string) =>
  (await backend.requests()).filter((request) => request.operation === operation).length;

const meal = async (id: string) => (await fetchMeal(`nutrition-meal-${id}`)) as NutritionMeal;

test('a week that did not come is left to the plan to tell, held by nobody and asked for again', async () => {
  await backend.answer({ operation: 'getMealPlans' }, { status: 500 });
  const onDone = jest.fn();
  await app.dispatch(needMealPlan(monday, sunday, onDone));
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
  expect(app.getState().nutrition.mealPlan).toMatchObject({ data: [], failedWeek: monday });

  await load();
  await load();
  expect(await asked('getMealPlans')).toBe(2);
  expect(app.getState().nutrition.mealPlan.data.map(({ meals }) => meals.length)).toEqual(
    Array(7).fill(5),
  );
});

test('a day that cannot be read costs her no other, and nobody waits for ever', async () => {
  const oats = await meal('overnight-oats-with-berries');
  const days = [null, { date: 'soon', meals: [oats] }, { date: monday, meals: [null, oats] }];
  const body = { data: { Nutrition: { getMealPlans: days } } };
  await backend.answer({ operation: 'getMealPlans' }, { body });
  await load();
  expect(app.getState().nutrition.mealPlan).toMatchObject({ isLoading: false, failedWeek: null });
  expect([monday, sunday].map((date) => mealsOn(date)?.length)).toEqual([1, 0]);
});

test('the failure of a week outlasts the others that are on their way', async () => {
  await backend.answer({ operation: 'getMealPlans' }, { delayMs: 100 });
  await backend.answer({ operation: 'getMealPlans' }, { status: 500 });
  const slow = load();
  await load(laterMonday, laterSunday);
  await slow;
  const { failedWeek } = app.getState().nutrition.mealPlan;
  expect([mealsOn(monday)?.length, failedWeek]).toEqual([5, laterMonday]);
});

test('meals added to both ends of a week leave the days between to be loaded', async () => {
  const pancakes = await meal('oat-pancakes');
  await app.dispatch(doItForMeAction(inDays(16), '2', '2'));
  restart();
  await app.dispatch(addMealToPlanAction([laterMonday, laterSunday], pancakes));
  expect(mealsOn(inDays(16))).toBeUndefined();
  await load(laterMonday, laterSunday);
  expect([laterMonday, inDays(16), laterSunday].map((date) => slotsOn(date)?.length)).toEqual([
    1, 5, 1,
  ]);
});

test('a day is copied to others with one request, whatever they had', async () => {
  await load();
  const copied = planned(monday);
  await app.dispatch(duplicateUserMealPlan(monday, [sunday, laterMonday], mealsOn(monday) ?? []));
  expect(planned(sunday)).toEqual(copied);
  restart();
  await load();
  await load(laterMonday, laterSunday);
  expect([planned(sunday), planned(laterMonday)]).toEqual([copied, copied]);
  expect(await asked('duplicateMealPlan')).toBe(1);

  await app.dispatch(duplicateUserMealPlan(inDays(15), [monday], []));
  expect(await asked('duplicateMealPlan')).toBe(1);
});

test('a dinner chosen for lunch takes the place of the lunch', async () => {
  await load();
  const before = mealsOn(monday);
  const paella = await meal('one-pan-paella');
  await app.dispatch(addMealToPlanAction([monday], paella, true, 'lunch'));
  restart();
  await load();
  expect(slotsOn(monday)?.sort()).toEqual(before?.map(({ timeSlot }) => timeSlot).sort());
  expect(mealsOn(monday)?.find(({ timeSlot }) => timeSlot === 'lunch')?.name).toBe(paella.name);
});

test('a lighter version is still planned after a restart, and so is the recipe itself', async () => {
  await load();
  const breakfast = () => mealsOn(monday)?.find(({ timeSlot }) => timeSlot === 'breakfast');
  const recipe = breakfast() as NutritionMeal;
  const lighter = recipe.variations?.[0]?.id;
  for (const variationId of [lighter, null]) {
    await app.dispatch(changeMealPlanMealCalorieOption(monday, recipe, variationId));
    expect(breakfast()).toMatchObject({ id: recipe.id, variationId });
    restart();
    await load();
    expect(breakfast()).toMatchObject({ id: recipe.id, variationId });
  }
});

test('a recipe that she eats twice a day leaves one meal, and not the other', async () => {
  await load();
  const paella = await meal('one-pan-paella');
  for (const slot of ['lunch', 'dinner', 'snack']) {
    await app.dispatch(addMealToPlanAction([monday], paella, true, slot));
  }
  const remove = (timeSlot: string) =>
    app.dispatch(removeMealFromPlan({ ...paella, timeSlot }, monday));
  const left = async () => {
    const shown = slotsOn(monday)?.sort();
    restart();
    await load();
    expect(slotsOn(monday)?.sort()).toEqual(shown);
    return shown;
  };
  for (const operation of ['removeMealFromPlan', 'addMealDataToPlan']) {
    await backend.answer({ operation }, { lose: true });
  }
  await remove('lunch');
  expect(alert).not.toHaveBeenCalled();
  expect(await left()).toEqual(['breakfast', 'dinner', 'post-workout', 'snack']);

  await backend.answer({ operation: 'addMealDataToPlan' }, { status: 500 });
  await remove('dinner');
  expect(alert).toHaveBeenCalledWith(...failed);
  expect(await left()).toEqual(['breakfast', 'post-workout']);
});

test('a meal that has gone elsewhere can be taken off here too', async () => {
  await load();
  const [breakfast, ...others] = mealsOn(monday) ?? [];
  if (!breakfast) throw new Error('She has planned her Monday');
  await removeMealFromUserPlan(breakfast.id, monday);
  await app.dispatch(removeMealFromPlan(breakfast, monday));
  expect(alert).not.toHaveBeenCalled();
  expect(mealsOn(monday)).toEqual(others);
});

test('a meal that was replaced elsewhere leaves its place to the new one', async () => {
  await load();
  const lunch = mealsOn(monday)?.find(({ timeSlot }) => timeSlot === 'lunch') as NutritionMeal;
  const paella = await meal('one-pan-paella');
  await addMealDataToPlan(
    { ...formatNutritionMealInput(paella), timeSlot: 'lunch', variationId: null },
    [monday],
  );
  await app.dispatch(removeMealFromPlan(lunch, monday));
  expect(mealsOn(monday)).toContainEqual(
    expect.objectContaining({ id: paella.id, timeSlot: 'lunch' }),
  );
});

test('who has left hears nothing of what failed for her', async () => {
  await load();
  const [breakfast] = mealsOn(monday) ?? [];
  const removed = app.dispatch(removeMealFromPlan(breakfast as NutritionMeal, monday));
  await tokenStore.endSession([]);
  await removed;
  expect(alert).not.toHaveBeenCalled();
});

test('what the server refuses stays as it was, and is told', async () => {
  await load();
  const before = planned(monday);
  const refusal = { data: { Nutrition: { removeMealFromPlan: { success: false } } } };
  await backend.answer({ operation: 'removeMealFromPlan' }, { status: 200, body: refusal });
  const onSuccess = jest.fn();
  const [breakfast] = mealsOn(monday) ?? [];
  await app.dispatch(removeMealFromPlan(breakfast as NutritionMeal, monday, onSuccess));
  expect(planned(monday)).toEqual(before);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith(...failed);
  expect(app.getState().nutrition.mealPlan.isLoading).toBe(false);
});

test('after the plan was cleared the week is asked for again, and is empty', async () => {
  await load();
  const old = {
    data: { Nutrition: { getMealPlans: [{ date: laterMonday, meals: mealsOn(monday) }] } },
  };
  await backend.answer({ operation: 'getMealPlans' }, { body: old, delayMs: 200 });
  const late = load(laterMonday, laterSunday);
  await app.dispatch(clearMealPlan());
  await late;
  await load();
  await load(laterMonday, laterSunday);
  expect(await asked('getMealPlans')).toBe(4);
  expect([monday, laterMonday].map(mealsOn)).toEqual([[], []]);
});

test('a recipe of her own changes where it is planned and loved, and stays in its row', async () => {
  await load();
  const [soup] = (await getMealsCreatedByUser()) ?? [];
  if (!soup) throw new Error('She has no recipe');
  await app.dispatch(toggleFavouriteMeal(soup, false));
  await app.dispatch(addMealToPlanAction([monday], soup, true, 'lunch'));

  const edited = { ...soup, name: 'Monday Leek Soup' };
  await updateUserMeal(soup.id, formatNutritionMealInput(edited));
  app.dispatch(userMealUpdated(edited));
  const lunch = () => mealsOn(monday)?.find(({ timeSlot }) => timeSlot === 'lunch')?.name;
  expect(lunch()).toBe(edited.name);
  expect(app.getState().nutrition.favouriteMeals?.map(({ name }) => name)).toEqual([edited.name]);
  restart();
  await load();
  expect(lunch()).toBe(edited.name);

  await app.dispatch(deleteUserRecipe(edited));
  expect(slotsOn(monday)).not.toContain('lunch');
  restart();
  await load();
  expect(slotsOn(monday)).not.toContain('lunch');
});
