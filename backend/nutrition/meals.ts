import { cover } from '../media/cover';

type IngredientOf = {
  name: string;
  unit: string;
  amount: number;
  per100: [number, number, number, number];
};

/** Calories, protein, carbs and fat of 100 grams. */
const larder = {
  oats: [379, 13, 68, 7],
  berries: [50, 1, 11, 0.4],
  yoghurt: [66, 10, 4, 0.5],
  chickpeas: [139, 7, 22, 2.6],
  spinach: [23, 2.9, 1.4, 0.4],
  rice: [130, 2.7, 28, 0.3],
  salmon: [208, 20, 0, 13],
  avocado: [160, 2, 2, 15],
} satisfies Record<string, IngredientOf['per100']>;

const grams = (name: keyof typeof larder, amount: number): IngredientOf => ({
  name: name[0]?.toUpperCase() + name.slice(1),
  unit: 'GRAMS',
  amount,
  per100: larder[name],
});

type Recipe = {
  id: string;
  name: string;
  timeSlot: string;
  imageUrl: string;
  minutes: [preparation: number, cooking: number];
  methodSteps: string[];
  of: IngredientOf[];
};

const total = (of: IngredientOf[], field: number) =>
  Math.round(
    of.reduce((sum, { per100, amount }) => sum + ((per100[field] ?? 0) * amount) / 100, 0),
  );

const meal = ({ minutes: [preparationTime, cookingTime], of, ...recipe }: Recipe) => ({
  ...recipe,
  preparationTime,
  cookingTime,
  servingSize: 1,
  dietType: { id: '1', type: 'standard' },
  calorieRange: { id: '2', from: 1600, to: 1800 },
  isNew: false,
  isFavourite: false,
  totalCalories: total(of, 0),
  totalProtein: total(of, 1),
  totalCarbs: total(of, 2),
  totalFat: total(of, 3),
  variations: [],
  ingredients: of.map(({ name, unit, amount, per100: [calories, protein, carbs, fat] }) => ({
    unit,
    amount,
    ingredient: {
      id: name.toLowerCase(),
      name,
      unitType: 'GRAMS',
      nutritionInformation: { id: name.toLowerCase(), calories, protein, carbs, fat },
      alternativeIngredients: [],
    },
  })),
});

export const firstMeals = () => [
  meal({
    id: 'berry-oats',
    name: 'Overnight Oats with Berries',
    timeSlot: 'BREAKFAST',
    imageUrl: cover({ shape: 'wide', gradient: 'blush', figure: 'bowl-with-spoon' }),
    minutes: [10, 0],
    methodSteps: [
      'Stir the oats into the yoghurt and let them rest in the fridge overnight.',
      'Top with the berries in the morning.',
    ],
    of: [grams('oats', 50), grams('yoghurt', 150), grams('berries', 80)],
  }),
  meal({
    id: 'chickpea-curry',
    name: 'Chickpea and Spinach Curry',
    timeSlot: 'LUNCH',
    imageUrl: cover({ shape: 'wide', gradient: 'flame', figure: 'curry-rice' }),
    minutes: [10, 20],
    methodSteps: [
      'Simmer the chickpeas with your favourite curry paste and a splash of water for 15 minutes.',
      'Fold in the spinach until it wilts, and serve over the rice.',
    ],
    of: [grams('chickpeas', 160), grams('spinach', 80), grams('rice', 150)],
  }),
  meal({
    id: 'salmon-bowl',
    name: 'Salmon and Avocado Bowl',
    timeSlot: 'DINNER',
    imageUrl: cover({ shape: 'wide', gradient: 'lagoon', figure: 'bento-box' }),
    minutes: [10, 12],
    methodSteps: [
      'Bake the salmon for 12 minutes at 200 °C.',
      'Slice the avocado and serve both on the warm rice.',
    ],
    of: [grams('salmon', 130), grams('avocado', 50), grams('rice', 150)],
  }),
];
