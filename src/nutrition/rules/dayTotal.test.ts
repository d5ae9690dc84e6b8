import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { dayTotal, plannedOptions } from './dayTotal';

const meal = (id: string, totalCalories: number, more?: Partial<NutritionMeal>): NutritionMeal => ({
  id,
  name: id,
  totalCalories,
  totalProtein: 0,
  totalCarbs: 0,
  totalFat: 0,
  ...more,
});
const porridge = meal('porridge', 400, {
  timeSlot: 'breakfast',
  variationId: 'light',
  variations: [meal('heavy', 450), meal('light', 350)],
});
const snack = { ...porridge, timeSlot: 'Snack', variationId: null };
const salad = meal('salad', 500, { timeSlot: 'lunch' });

test('a day counts the versions that are planned', () => {
  expect(dayTotal([porridge, salad])).toBe(850);
  expect(dayTotal([])).toBe(0);
});

test('a version counts from the press on, for the one meal that it is chosen for', () => {
  const option = { mealId: 'porridge', calories: 450, variationId: 'heavy' };
  expect(dayTotal([porridge, snack, salad], { meal: porridge, option })).toBe(450 + 400 + 500);
});

test('the lightest version stands first, the recipe itself among them', () => {
  expect(
    plannedOptions(porridge).map(({ calories, variationId }) => [calories, variationId]),
  ).toEqual([
    [350, 'light'],
    [400, undefined],
    [450, 'heavy'],
  ]);
});
