import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { adjustedMeal, totalsPerPerson } from './adjustedMeal';
import { plannedOptions } from './dayTotal';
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
