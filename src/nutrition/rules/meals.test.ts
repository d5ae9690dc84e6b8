/*
 * Checks the rules that sort meals by calories and eating time, search them, offer their sizes and
 * turn them into input for the API. Meals come from aMeal, which fills the basic fields so that a
 * test names just what it depends on. The options from getSelectableRangesForMeal are passed on to
 * getMealDataOnVariationChanged, which finds a variation by the id that the first has put in.
 */
import {
  getCalorieRangeId,
  getCaloriesCategory,
  isWithinRecommendedCalories,
} from '@/helpers/calorieRanges';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { timeSlotToBEFormat } from './eatingTimes';
import { formatNutritionMealInput, searchMeals } from './meals';
import { getMealDataOnVariationChanged, getSelectableRangesForMeal } from './mealVariations';

const aMeal = (fields: Partial<NutritionMeal> = {}): NutritionMeal => ({
  id: 'nutrition-meal-oats',
  name: 'Overnight oats',
  timeSlot: 'breakfast',
  totalCalories: 400,
  totalProtein: 0,
  totalCarbs: 0,
  totalFat: 0,
  ...fields,
});
const small = aMeal({ id: 'small', totalCalories: 300 });
const large = aMeal({ id: 'large', totalCalories: 600 });

// Targets outside the ranges still get a category: 900 takes the lowest, and 2250, between 2200
// and 2300, stays with the range below it.
test.each([
  [undefined, ''],
  [900, '1400-1800'],
  [1800, '1400-1800'],
  [2250, '1801-2200'],
  [2300, '2300-2600'],
])('the category of %p calories a day', (calories, category) => {
  expect(getCaloriesCategory(calories)).toBe(category);
});

// In a gap the nearer end wins: 1800.4 is 0.4 from 1800 and 0.6 from 1801, while 2290 is 90 from
// 2200 and 10 from 2300.
test.each([
  ['within a range', 2000, 1801],
  ['below all', 1000, 1400],
  ['above all', 4000, 2300],
  ['in a gap', 1800.4, 1400],
  ['in a wide gap', 2290, 2300],
])('the calorie range for a target %s', (_where, calories, from) => {
  // The ranges are out of order, so a target below them all fails if the first or last entry is
  // simply taken.
  const ranges = [
    { from: 2300, to: 2600 },
    { from: 1400, to: 1800 },
    { from: 1801, to: 2200 },
  ];
  expect(getCalorieRangeId(ranges, calories)?.from).toBe(from);
});

test('a meal suits its time of the day up to both ends', () => {
  const recommendedCalorieRange = [
    { calorie_range: '1400-1800', time_slot: 'SNACK', lower_bound: 100, upper_bound: 200 },
  ];
  // 1500 calories a day fall into 1400-1800, so the row above applies and just the meal's calories
  // and time vary.
  const suits = (mealCalories: number, timeSlot?: string) =>
    isWithinRecommendedCalories({
      recommendedCalorieRange,
      calories: 1500,
      mealCalories,
      timeSlot,
    });
  expect([100, 200, 201].map((calories) => suits(calories, 'Snacks & Desserts'))).toEqual([
    true,
    true,
    false,
  ]);
  // 150 lies within the bounds, so here the time slot alone makes the answer false.
  expect([suits(150, 'Lunch'), suits(150)]).toEqual([false, false]);
});

test.each([
  ['Snacks and Desserts', 'snack'],
  ['Snacks & Desserts', 'snack'],
  ['Snack', 'snack'],
  ['Post workout', 'post-workout'],
  ['post-workout', 'post-workout'],
  ['Breakfast', 'breakfast'],
])('a meal stored for %s belongs to %s', (stored, eatingTime) => {
  expect(timeSlotToBEFormat(stored)).toBe(eatingTime);
});

test('meals are found by time, words and favourites', () => {
  const oats = aMeal();
  const soup = aMeal({ name: 'Soup', timeSlot: 'Lunch', isFavourite: true });
  const meals = [oats, soup];
  expect(searchMeals(meals)).toEqual(meals);
  expect(searchMeals(meals, null, 'OATS ')).toEqual([oats]);
  expect(searchMeals(meals, 'lunch')).toEqual([soup]);
  // The filters add up: the oats are for breakfast but no favourite, the soup is a favourite but
  // for lunch.
  expect(searchMeals(meals, 'breakfast', '', true)).toEqual([]);
});

test('a meal offers its variations once there are several', () => {
  const sizes = (variations: NutritionMeal[]) =>
    getSelectableRangesForMeal(aMeal({ variations }))?.map((option) => option.variationId);
  // A single variation adds no option; the undefined stands for the meal itself.
  expect(sizes([small])).toEqual([undefined]);
  expect(sizes([small, large])).toEqual([undefined, 'small', 'large']);
});

test('another variation brings its data, the same one brings nothing', () => {
  const meal = aMeal({ variations: [small, large] });
  const [base, first, second] = getSelectableRangesForMeal(meal) ?? [];
  if (!base || !first || !second) throw new Error('Three options are expected');
  expect(getMealDataOnVariationChanged(second, first, meal)).toBe(large);
  expect(getMealDataOnVariationChanged(base, first, meal)).toMatchObject({ totalCalories: 400 });
  // A copy of the option still counts as the same choice, since the variationId is compared and
  // not the object.
  expect(getMealDataOnVariationChanged(first, { ...first }, meal)).toBeUndefined();
});

test('a meal is sent with the ids of its diet and range, and so are its variations', () => {
  const calorieRange = { id: 'range', from: 1400, to: 1800 };
  // The id inside dietType wins over dietTypeId, which is used when there is no dietType, as in
  // the first variation.
  const input = formatNutritionMealInput(
    aMeal({
      dietType: { id: 'vegan', type: 'Vegan' },
      dietTypeId: 'old',
      variations: [aMeal({ calorieRange, dietTypeId: 'kept' }), large],
    }),
  );
  expect(input).toMatchObject({ dietTypeId: 'vegan', calorieRangeId: undefined });
  expect(input.variations).toMatchObject([
    { calorieRangeId: 'range', dietTypeId: 'kept', variations: [] },
    { variations: [] },
  ]);
  expect(input).not.toHaveProperty('totalCalories');
});
