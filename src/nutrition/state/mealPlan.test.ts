/*
 * Runs lists of actions through `mealPlanReducer` from an undefined state and checks which weeks
 * and meals are left, and in what order.
 */
import type { LegacyMealPlanMeal } from './LegacyMealPlanMeal';
import {
  deleteSingleMealPlan,
  mealPlanReducer,
  storeMealPlan,
  storeSingleDayMealPlan,
  storeSingleMealPlan,
} from './mealPlan';

const entry = (date: string, time_slot: string, name: string) =>
  ({ id: name.length, date, time_slot, meal: { id: 1, name } }) as LegacyMealPlanMeal;

// Measured from 2024-05-06, the week of 2024-03-25 is exactly six weeks back and stays, while
// 2024-03-18 is seven weeks back and goes.
test('weeks more than six weeks away make room for a new one', () => {
  const plan = ['2024-03-18', '2024-03-25', '2024-05-06']
    .map((monday) => storeMealPlan(monday, monday, []))
    .reduce(mealPlanReducer, undefined);
  expect(Object.keys(plan?.weeks ?? {})).toEqual([
    '2024-03-25#2024-03-25',
    '2024-05-06#2024-05-06',
  ]);
});

test('a meal takes the place of the one at its time of the day', () => {
  const week = { weekStart: '2024-05-06', weekEnd: '2024-05-12' };
  const monday = { date: '2024-05-06', ...week };
  const planned = (slot: string, name: string) => entry(monday.date, slot, name);
  // The day's entries go in front, which gives Toast, Curry, Soup, with Oats dropped. Salad then
  // replaces Soup where it stands, Curry is deleted, and the snack matches nothing, so it must
  // remove nothing.
  const plan = [
    storeMealPlan(week.weekStart, week.weekEnd, [
      planned('breakfast', 'Oats'),
      planned('lunch', 'Soup'),
    ]),
    storeSingleDayMealPlan(monday.date, [
      planned('breakfast', 'Toast'),
      planned('dinner', 'Curry'),
    ]),
    storeSingleMealPlan({ ...monday, time_slot: 'lunch', userMeal: planned('lunch', 'Salad') }),
    deleteSingleMealPlan({ ...monday, time_slot: 'dinner' }),
    deleteSingleMealPlan({ ...monday, time_slot: 'snack' }),
  ].reduce(mealPlanReducer, undefined);
  expect(plan?.weeks['2024-05-06#2024-05-12']?.map(({ meal }) => meal.name)).toEqual([
    'Toast',
    'Salad',
  ]);
});
