/*
 * Opens a recipe, presses buttons by their names, leaves, and compares the operations that were
 * sent. Requests and alerts are mocked, so a dialogue answers itself. The store is filled once and
 * shared by the tests, while the list of sent operations is emptied before each.
 */
import { act } from 'react';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { storeUserCreatedMeals } from '../state/userMeals';
import { storeMealPlanDays } from '../state/weeklyPlan';
import { MealScreen } from './MealScreen';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockSent: string[] = [];
/**
 * While undefined, the mock answers without delay; a promise here holds the answer back.
 */
let mockAnswer: Promise<void> | undefined;
jest.mock('@/services/api/sendGraphql', () => ({
  sendGraphql: async (operation: string) => {
    mockSent.push(operation);
    await mockAnswer;
    const done = { success: true };
    // One answer serves both operations, as it carries a result for each.
    return [null, { data: { Nutrition: { addMealDataToPlan: done, deleteMeal: done } } }];
  },
}));
jest.mock('@/platform/alert', () => ({
  // Presses the last button of the alert.
  alert: (_title: string, _text: string, buttons: { onPress: () => void }[]) =>
    buttons.at(-1)?.onPress(),
}));

const selectedDate = '2024-05-08';
const version = (id: string, totalCalories: number): NutritionMeal => ({
  id,
  name: 'Soup',
  timeSlot: 'lunch',
  totalCalories,
  totalCarbs: 1,
  totalFat: 1,
  totalProtein: 1,
});
const soup = { ...version('user.soup', 400), variations: [version('a', 300), version('b', 500)] };
/**
 * Has the same versions as the soup but is not in the stored day, which holds the soup alone.
 */
const stew = { ...soup, id: 'user.stew' };
store.dispatch(storeUserCreatedMeals([soup, stew]));
store.dispatch(storeMealPlanDays([{ date: selectedDate, meals: [soup] }], {}));

beforeEach(() => {
  mockSent.length = 0;
});

const press = (name: string) =>
  act(async () => {
    const named = [...document.querySelectorAll<HTMLElement>('[role=button],button')];
    // The label goes before the text. A name that is not found is passed over without an error.
    named.find((one) => (one.getAttribute('aria-label') ?? one.textContent) === name)?.click();
  });

test.each<[string, NutritionMeal, string[], string[]]>([
  ['a planned meal is planned as she has changed it', soup, ['300 kcal'], ['addMealDataToPlan']],
  ['one that she leaves as it is needs nothing', soup, [], []],
  ['one that the day lacks was only looked at', stew, ['300 kcal'], []],
  [
    'what is planned by the button is not planned again',
    soup,
    ['300 kcal', 'Add to plan'],
    ['addMealDataToPlan'],
  ],
  [
    'what is deleted is not planned',
    soup,
    ['300 kcal', 'More', 'Delete Recipe'],
    ['deleteUserMeal'],
  ],
])('leaving a recipe: %s', async (_what, meal, presses, sent) => {
  const { page, leave } = await showScreen(MealScreen, { meal, selectedDate });
  // `press` searches the document, so the page has to be attached to it.
  document.body.append(page);
  await press('More');
  for (const name of presses) await press(name);
  await leave();
  page.remove();
  expect(mockSent).toEqual(sent);
});

test('a recipe that the search shows her for dinner leaves her lunch as it is', async () => {
  // The day holds the soup for lunch, so a change made for dinner must send nothing.
  const params = { meal: soup, selectedDate, timeSlot: 'dinner' };
  const { page, leave } = await showScreen(MealScreen, params);
  document.body.append(page);
  await press('More');
  await press('300 kcal');
  await leave();
  page.remove();
  expect(mockSent).toEqual([]);
});

test('who leaves before the plan has answered plans the meal once, and is left where she is', async () => {
  let answer = () => {};
  mockAnswer = new Promise((resolve) => {
    answer = resolve;
  });
  const { page, navigation, leave } = await showScreen(MealScreen, { meal: soup, selectedDate });
  document.body.append(page);
  await press('More');
  await press('300 kcal');
  await press('Add to plan');
  // The answer is still held back here. When it comes after she has left, it must neither navigate
  // nor have led to a second request.
  navigation.isFocused = () => false;
  await leave();
  await act(async () => answer());
  page.remove();
  expect(mockSent).toEqual(['addMealDataToPlan']);
  expect(navigation.navigate).not.toHaveBeenCalled();
});
