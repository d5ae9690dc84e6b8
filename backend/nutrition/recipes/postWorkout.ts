/*
 * Holds the recipes for after a workout as plain data, with no logic of its own. An entry joins a
 * picture, two times, a list of foods with amounts, and the steps in words. The foods and the
 * steps are not linked by code: a step names its foods in prose, so a food that is swapped in the
 * list must be swapped in the text as well. What the steps add without an amount, such as ice or
 * boiling water, is not in the list and so does not count as an ingredient.
 */
import type { Recipe } from './Recipe';

/**
 * The Recipe[] annotation does real work: it makes TypeScript read ['Skyr', 180] as a pair of food
 * and amount, and not as a loose array of strings and numbers, and it rejects a food that is not a
 * FoodName. The third place in a line changes what the number means: ['Fresh banana', 0.5,
 * 'number_of_items'] is half a banana, and without the unit it would be half a gram. Times come as
 * preparation, then cooking: [3, 8] for the eggs on rye matches the eight minutes of boiling in
 * its step, so change both together. The flags isNew and hasOneSize are left out where they do not
 * apply, as their type has no false.
 */
export const postWorkout: Recipe[] = [
  {
    name: 'Chocolate Recovery Shake',
    picture: { gradient: 'blush', figure: 'cup-with-straw', beside: ['chocolate-bar', 'banana'] },
    minutes: [3, 0],
    of: [
      ['Semi-skimmed milk', 200],
      ['Whey protein', 15],
      ['Fresh banana', 0.5, 'number_of_items'],
      ['Cocoa powder', 1, 'tsp'],
    ],
    steps: ['Blend everything for half a minute. Drink it within the hour after your training.'],
  },
  {
    name: 'Mango Protein Smoothie',
    picture: { gradient: 'cream', figure: 'tropical-drink', beside: ['mango', 'pineapple'] },
    minutes: [4, 0],
    of: [
      ['Fresh mango', 130],
      ['Soya milk', 180],
      ['Vegan protein', 15],
      ['Fresh lime', 10],
    ],
    steps: ['Blend everything with a handful of ice.'],
  },
  {
    name: 'Skyr with Berries and Granola',
    picture: { gradient: 'lagoon', figure: 'bowl-with-spoon', beside: ['blueberries', 'cherries'] },
    minutes: [3, 0],
    of: [
      ['Skyr', 180],
      ['Fresh blueberries', 50],
      ['Granola', 15],
    ],
    steps: ['Spoon the skyr into a bowl, and top it with the berries and the granola.'],
  },
  {
    name: 'Peanut Banana Shake',
    picture: { gradient: 'sand', figure: 'glass-of-milk', beside: ['peanuts', 'banana'] },
    minutes: [3, 0],
    of: [
      ['Soya milk', 200],
      ['Fresh banana', 0.5, 'number_of_items'],
      ['Peanut butter', 1, 'tsp'],
      ['Vegan protein', 15],
    ],
    steps: ['Blend everything until it is smooth.'],
  },
  {
    name: 'Egg and Spinach on Rye',
    picture: { gradient: 'ocean', figure: 'egg', beside: ['leafy-green', 'bread'] },
    minutes: [3, 8],
    of: [
      ['Eggs', 1.5, 'number_of_items'],
      ['Rye bread', 1, 'number_of_items'],
      ['Fresh spinach', 20],
    ],
    steps: ['Boil the eggs for eight minutes.', 'Slice them onto the bread, on a bed of spinach.'],
  },
  {
    name: 'Tuna Rice Cakes',
    picture: { gradient: 'ice', figure: 'cooked-rice', beside: ['fish', 'lemon'] },
    minutes: [5, 0],
    of: [
      ['Rice cakes', 3, 'number_of_items'],
      ['Tinned tuna', 80],
      ['Greek yoghurt', 30],
      ['Fresh lemon', 10],
    ],
    steps: [
      'Stir the tuna with the yoghurt and the juice of the lemon.',
      'Pile it on the rice cakes.',
    ],
  },
  {
    name: 'Iced Coffee Protein Shake',
    picture: { gradient: 'night', figure: 'hot-beverage', beside: ['glass-of-milk'] },
    minutes: [3, 0],
    isNew: true,
    of: [
      ['Cold coffee', 120],
      ['Semi-skimmed milk', 200],
      ['Whey protein', 25],
      ['Dates', 0.5, 'number_of_items'],
    ],
    steps: ['Blend everything with plenty of ice.'],
  },
  {
    name: 'Chilli Edamame',
    picture: { gradient: 'lagoon', figure: 'pea-pod', beside: ['hot-pepper'] },
    minutes: [2, 4],
    of: [
      ['Edamame beans', 150],
      ['Fresh chilli', 5],
      ['Soy sauce', 1, 'tsp'],
      ['Sesame oil', 0.5, 'tsp'],
    ],
    steps: [
      'Boil the beans for four minutes.',
      'Toss them with the chilli, the soy sauce and the oil.',
    ],
  },
  {
    name: 'Chicken and Rice Pot',
    picture: { gradient: 'flame', figure: 'bento-box', beside: ['poultry-leg', 'broccoli'] },
    minutes: [5, 12],
    of: [
      ['Chicken breast', 90],
      ['Basmati rice', 30],
      ['Fresh broccoli', 50],
      ['Soy sauce', 1, 'tsp'],
    ],
    steps: [
      'Cook the rice, with the broccoli for the last four minutes.',
      'Fry the chicken in a dry pan and season everything with the soy sauce. It is as good cold.',
    ],
  },
  {
    name: 'Pineapple Coconut Cooler',
    picture: { gradient: 'sand', figure: 'tropical-drink', beside: ['pineapple', 'coconut'] },
    minutes: [4, 0],
    hasOneSize: true,
    of: [
      ['Coconut water', 250],
      ['Fresh pineapple', 120],
      ['Vegan protein', 25],
      ['Fresh mint', 2],
    ],
    steps: [
      'Blend everything with ice. The coconut water brings back the salts that you have sweated out.',
    ],
  },
  {
    name: 'Cherry Protein Oats',
    picture: { gradient: 'cream', figure: 'cherries', beside: ['bowl-with-spoon'] },
    minutes: [3, 2],
    of: [
      ['Rolled oats', 25],
      ['Skyr', 100],
      ['Fresh cherries', 60],
      ['Whey protein', 5],
    ],
    steps: [
      'Pour a little boiling water over the oats, and leave them for two minutes.',
      'Stir in the protein and the skyr, and top with the cherries.',
    ],
  },
  {
    name: 'Turkey and Hummus Pitta',
    picture: { gradient: 'ocean', figure: 'stuffed-flatbread', beside: ['tomato'] },
    minutes: [4, 0],
    of: [
      ['Wholemeal pitta', 0.5, 'number_of_items'],
      ['Turkey slices', 60],
      ['Hummus', 20],
      ['Fresh tomatoes', 0.5, 'number_of_items'],
    ],
    steps: [
      'Toast the pitta.',
      'Spread it with the hummus, and fill it with the turkey and the tomato.',
    ],
  },
];
