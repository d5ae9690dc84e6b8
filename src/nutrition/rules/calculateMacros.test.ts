import { calculateMacros } from './calculateMacros';

const member = {
  weight: 60,
  weightUnit: 'kg' as const,
  feet: 5,
  inches: 5,
  age: 30,
  activityLevel: 1.3,
  goal: 0,
};
/** 60 kg and 165 cm at the age of 30, with exercise two or three times a week. */
const maintenance = 1.3 * (600 + 6.25 * 165 - 150 - 161);

test.each([
  ['maintain', {}, maintenance, 46.2, 112.2],
  ['lose', { goal: -500 }, 0.8 * maintenance, 46.2, 112.2],
  ['gain', { goal: 500 }, 1.2 * maintenance, 52.8, 132],
  ['a goal that nobody offers', { goal: 250 }, maintenance, 46.2, 112.2],
  ['pounds', { weight: 132, weightUnit: 'lb' as const }, maintenance - 13, 46.2, 112.2],
  [
    'as typed',
    { weight: '70.5', feet: '5', inches: '7', age: '41', activityLevel: 1.5 },
    1.5 * (700 + 6.25 * 170 - 205 - 161),
    54.25,
    131.75,
  ],
])('daily targets: %s', (_, changes, calories, fat, protein) => {
  const targets = calculateMacros({ ...member, ...changes });
  expect(targets.calories).toBeCloseTo(calories, 8);
  expect(targets.fat).toBeCloseTo(fat, 8);
  expect(targets.protein).toBeCloseTo(protein, 8);
  // Carbohydrate is what the other two leave.
  expect(targets.carbs).toBeCloseTo((calories - 9 * fat - 4 * protein) / 4, 8);
});
