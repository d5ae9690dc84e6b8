import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { adjustedMeal, totalsPerPerson } from './adjustedMeal';
import { dayTotal, plannedOptions } from './dayTotal';
import { getMetaTextForVerifiedIngredient } from './ingredients';
import { withoutGaps } from './withoutGaps';

test('a meal with gaps can be shown, with what is left of it', () => {
  const oats = {
    unit: 'grams',
    amount: 50,
    ingredient: { id: 'oats', nutritionInformation: { calories: 400, protein: null } },
  };
  const water = { ...oats, ingredient: { id: 'water', nutritionInformation: null } };
  const lines = [null, { ...oats, ingredient: null }, oats, water];
  const answer = {
    id: '1',
    totalCalories: 200,
    ingredients: lines,
    variations: [null, { id: '2', totalCalories: 100, ingredients: lines }],
  };

  const meal = withoutGaps(answer) as NutritionMeal;
  expect(plannedOptions(meal).map(({ calories }) => calories)).toEqual([100, 200]);
  for (const variationId of [null, '2']) {
    const adjusted = adjustedMeal(meal, [], { variationId });
    expect(adjusted.ingredients).toHaveLength(2);
    expect(totalsPerPerson(adjusted)).toMatchObject({ totalCalories: 200, totalProtein: 0 });
  }
});

test('what nobody has filled in counts as none', () => {
  const nothing = { totalCalories: null, totalProtein: null, totalCarbs: null, totalFat: null };
  const heavier = { ...nothing, id: '2', totalCalories: 500 };
  const soup = withoutGaps({ ...nothing, id: '1', variations: [heavier] }) as NutritionMeal;
  expect(totalsPerPerson(adjustedMeal(soup, []))).toMatchObject({ totalCalories: 0, totalFat: 0 });
  const chosen = adjustedMeal(soup, [], { variationId: '2' });
  expect(totalsPerPerson(chosen)).toMatchObject({ totalCalories: 500, totalFat: 0 });

  const oats = { id: '3', unitType: 'grams', nutritionInformation: { calories: 370 } };
  const ingredients = [{ ingredient: oats, unit: 'grams', amount: 50 }];
  const porridge = withoutGaps({ ...nothing, id: '4', ingredients }) as NutritionMeal;
  expect(dayTotal([porridge, soup])).toBe(185);

  const stew = withoutGaps({ ...nothing, id: '5', totalProtein: 30 }) as NutritionMeal;
  expect(totalsPerPerson(adjustedMeal(stew, []))).toMatchObject({ totalProtein: 30, totalFat: 0 });

  const salt = withoutGaps({ unitType: 'grams', nutritionInformation: { calories: null } });
  expect(getMetaTextForVerifiedIngredient(salt as Ingredient)).toBe('0 Calories, per 100g');
});
