import type { MacroTargets } from '@/helpers/nutritionRecords';

/** What the calculator offers, with the numbers that it reckons with. */
export const MacroOptions = {
  activityLevels: [
    { label: '2-3x per week exercise.', value: 1.3 },
    { label: '4-5x per week exercise.', value: 1.5 },
  ],
  goals: [
    { label: 'Lose Weight', value: -500 },
    { label: 'Maintain Weight', value: 0 },
    { label: 'Gain Weight', value: 500 },
  ],
  feet: labelled(3, 8),
  inches: labelled(0, 11),
  kgToLb: 2.20462,
};

function labelled(from: number, to: number) {
  return Array.from({ length: to - from + 1 }, (_, place) => ({
    label: String(from + place),
    value: from + place,
  }));
}

type MacroInput = {
  weight: number | string;
  weightUnit: 'kg' | 'lb';
  feet: number | string;
  inches: number | string;
  /** In whole years. */
  age: number | string;
  /** One of `MacroOptions.activityLevels`. */
  activityLevel: number;
  /** One of `MacroOptions.goals`. */
  goal: number;
};

const CALORIES_PER_GRAM = { fat: 9, carbs: 4, protein: 4 };

/** The member's daily targets, unrounded. */
export function calculateMacros(input: MacroInput): MacroTargets {
  const { kgToLb } = MacroOptions;
  const weight = read(input.weight);
  // Each from what she entered: 132 lb are 59 kg, although 59 kg are 130 lb.
  const pounds = Math.trunc(input.weightUnit === 'lb' ? weight : weight * kgToLb);
  const kilograms = Math.trunc(input.weightUnit === 'kg' ? weight : weight / kgToLb);
  const inches = Math.trunc(12 * read(input.feet)) + Math.trunc(read(input.inches));
  const centimetres = Math.trunc((30.48 * inches) / 12);

  // Mifflin and St Jeor, for women.
  const atRest = 10 * kilograms + 6.25 * centimetres - 5 * Math.trunc(read(input.age)) - 161;
  const maintenance = atRest * input.activityLevel;

  const { change, ...perPound } = splits.get(input.goal) ?? maintain;
  const fat = perPound.fat * pounds;
  const protein = perPound.protein * pounds;
  const calories = maintenance * (1 + change);
  const carbs =
    (calories - CALORIES_PER_GRAM.protein * protein - CALORIES_PER_GRAM.fat * fat) /
    CALORIES_PER_GRAM.carbs;
  return { calories, fat, carbs, protein };
}

/** Numbers may come as a text field holds them. */
const read = (value: number | string) => Number.parseFloat(String(value));

/** The share of calories more or less, and grams for each pound of the member. */
const maintain = { change: 0, fat: 0.35, protein: 0.85 };
const splits = new Map([
  [-500, { ...maintain, change: -0.2 }],
  [500, { change: 0.2, fat: 0.4, protein: 1 }],
]);
