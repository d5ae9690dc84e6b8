/*
 * Lists the snack recipes in the same form as the other recipe lists, as data that is only read
 * for its values. Amounts are for one serving of the middle calorie range, and some steps depend
 * on them: the oat and date mixture makes three balls, and the cookie dough makes two cookies.
 * Whoever changes such an amount should read the steps again, because nothing computes these
 * counts. The same holds for baking times, which stand both in the minutes and in the text, as
 * with the 20 minutes of the baked pear.
 */
import type { Recipe } from './Recipe';

/**
 * The minutes leave out waiting. The chocolate strawberries have [10, 2], although they set in the
 * fridge for half an hour, and the banana ice cream has [5, 0], although the fruit freezes
 * overnight; such waits are told in the steps alone. A food may be counted or weighed, line by
 * line: the apple here is 1 'number_of_items', while another recipe may give the same food in
 * grams, so code that adds up amounts has to keep the units apart. Fractions are allowed, as in
 * 1.5 dates. A recipe with hasOneSize, such as the apple with peanut butter, has no lighter or
 * heavier version.
 */
export const snacks: Recipe[] = [
  {
    name: 'Berry Smoothie Bowl',
    picture: { gradient: 'ice', figure: 'bowl-with-spoon', beside: ['strawberry', 'kiwi-fruit'] },
    minutes: [5, 0],
    of: [
      ['Fresh strawberries', 100],
      ['Fresh banana', 0.5, 'number_of_items'],
      ['Greek yoghurt', 80],
      ['Fresh kiwi', 0.5, 'number_of_items'],
      ['Chia seeds', 1, 'tsp'],
    ],
    steps: [
      'Blend the strawberries, the banana and the yoghurt. Frozen fruit makes it thick.',
      'Top it with the kiwi and the chia seeds.',
    ],
  },
  {
    name: 'Apple with Peanut Butter',
    picture: { gradient: 'lagoon', figure: 'green-apple', beside: ['peanuts'] },
    minutes: [3, 0],
    of: [
      ['Fresh apple', 1, 'number_of_items'],
      ['Peanut butter', 1, 'tbsp'],
      ['Ground cinnamon', 0.5, 'tsp'],
    ],
    hasOneSize: true,
    steps: ['Slice the apple.', 'Dip it into the peanut butter, with a little cinnamon on top.'],
  },
  {
    name: 'Hummus with Crunchy Sticks',
    picture: { gradient: 'sand', figure: 'carrot', beside: ['cucumber', 'beans'] },
    minutes: [5, 0],
    of: [
      ['Hummus', 60],
      ['Fresh carrots', 1, 'number_of_items'],
      ['Fresh cucumber', 80],
      ['Fresh radishes', 40],
    ],
    steps: ['Cut the vegetables into sticks, and dip them into the hummus.'],
  },
  {
    name: 'Chocolate Strawberries',
    picture: { gradient: 'blush', figure: 'strawberry', beside: ['chocolate-bar'] },
    minutes: [10, 2],
    of: [
      ['Fresh strawberries', 180],
      ['Dark chocolate', 22],
    ],
    steps: [
      'Melt the chocolate gently over hot water.',
      'Dip the strawberries in halfway, and let them set in the fridge for half an hour.',
    ],
  },
  {
    name: 'Oat and Date Bites',
    picture: { gradient: 'cream', figure: 'falafel', beside: ['peanuts'] },
    minutes: [10, 0],
    isNew: true,
    of: [
      ['Rolled oats', 20],
      ['Dates', 1.5, 'number_of_items'],
      ['Almond butter', 1, 'tsp'],
      ['Cocoa powder', 1, 'tsp'],
      ['Desiccated coconut', 1, 'tsp'],
    ],
    steps: [
      'Blend the oats, dates, almond butter and cocoa until the mixture holds together.',
      'Roll it into three balls, and turn them in the coconut. They keep for a week.',
    ],
  },
  {
    name: 'Yoghurt with Honey and Walnuts',
    picture: { gradient: 'lagoon', figure: 'honey-pot', beside: ['custard'] },
    minutes: [2, 0],
    of: [
      ['Greek yoghurt', 150],
      ['Honey', 1, 'tsp'],
      ['Walnuts', 10],
    ],
    steps: ['Spoon the yoghurt into a bowl, with the honey and the broken walnuts on top.'],
  },
  {
    name: 'Banana Ice Cream',
    picture: { gradient: 'sand', figure: 'ice-cream', beside: ['banana', 'cherries'] },
    minutes: [5, 0],
    of: [
      ['Fresh banana', 1.5, 'number_of_items'],
      ['Oat milk', 30],
      ['Cocoa powder', 1, 'tsp'],
    ],
    steps: [
      'Freeze the bananas in slices overnight.',
      'Blend them with the oat milk and the cocoa until they turn creamy. Eat it at once.',
    ],
  },
  {
    name: 'Cottage Cheese Rice Cakes',
    picture: { gradient: 'ocean', figure: 'cheese-wedge', beside: ['tomato', 'cooked-rice'] },
    minutes: [4, 0],
    of: [
      ['Rice cakes', 3, 'number_of_items'],
      ['Cottage cheese', 90],
      ['Fresh cherry tomatoes', 60],
    ],
    steps: [
      'Spread the cottage cheese on the rice cakes.',
      'Top them with the tomatoes and pepper.',
    ],
  },
  {
    name: 'Salmon and Cucumber Rolls',
    picture: { gradient: 'ice', figure: 'sushi', beside: ['cucumber', 'fish'] },
    minutes: [8, 0],
    of: [
      ['Smoked salmon', 60],
      ['Ricotta', 40],
      ['Fresh cucumber', 100],
      ['Fresh dill', 2],
    ],
    steps: [
      'Cut the cucumber into long ribbons with a peeler.',
      'Spread them with the ricotta and the dill, lay the salmon on top and roll them up.',
    ],
  },
  {
    name: 'Baked Pear with Ricotta',
    picture: { gradient: 'night', figure: 'pear', beside: ['honey-pot', 'cheese-wedge'] },
    minutes: [5, 20],
    of: [
      ['Fresh pear', 1, 'number_of_items'],
      ['Ricotta', 45],
      ['Honey', 1, 'tsp'],
      ['Pistachios', 5],
    ],
    steps: [
      'Halve the pear, take out the core and bake it for 20 minutes at 180 °C.',
      'Fill it with the ricotta, the honey and the chopped pistachios.',
    ],
  },
  {
    name: 'Turkey and Avocado Rolls',
    picture: { gradient: 'flame', figure: 'avocado', beside: ['bell-pepper', 'burrito'] },
    minutes: [5, 0],
    hasOneSize: true,
    of: [
      ['Turkey slices', 80],
      ['Fresh avocado', 50],
      ['Fresh red pepper', 50],
      ['Dijon mustard', 1, 'tsp'],
    ],
    steps: [
      'Spread the turkey with a little mustard.',
      'Roll each slice around a piece of avocado and a strip of pepper.',
    ],
  },
  {
    name: 'Double Chocolate Oat Cookies',
    picture: { gradient: 'blush', figure: 'cookie', beside: ['chocolate-bar'] },
    minutes: [10, 12],
    of: [
      ['Rolled oats', 25],
      ['Fresh banana', 0.5, 'number_of_items'],
      ['Cocoa powder', 1, 'tsp'],
      ['Dark chocolate', 8],
    ],
    steps: [
      'Mash the banana and mix it with the oats, the cocoa and the chopped chocolate.',
      'Shape two cookies, and bake them for twelve minutes at 180 °C.',
    ],
  },
];
