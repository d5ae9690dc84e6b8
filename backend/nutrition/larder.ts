// What recipes are made of. The values are those of 100 grams or millilitres:
// calories, protein, carbohydrates, fat, sugars, saturated fat.

type More = {
  /** Grams or millilitres of one piece, for what is counted. */
  item?: number;
  /** Grams in a millilitre, for what is measured in spoons and cups. */
  density?: number;
  /**
   * Either true or absent. It decides the unit in ingredients.ts: olive oil is given in 'ml',
   * while honey, which has a density but not this mark, stays in 'grams'.
   */
  isLiquid?: true;
  /**
   * One name per food, and foods without one get null. A recipe gathers the names of its foods,
   * drops duplicates and sorts them, so feta with eggs reads 'Contains egg, milk.' The spelling
   * must therefore be the same in every row that means the same allergen.
   */
  allergen?: string;
  /** Where it comes from, if that is not plants. */
  from?: 'animals' | 'fish' | 'meat';
};
/**
 * A row must have exactly six numbers, then at most one object. The compiler catches a missing
 * number but not two that are swapped, because position alone tells them apart. A row without the
 * object, such as that of kale, is read as if it were empty: weighed in grams, with no allergen,
 * from plants.
 */
export type Food = readonly [
  ...values: [number, number, number, number, number, number],
  more?: More,
];

/**
 * These shared pieces are used whole or spread into a row that adds more, as butter adds its
 * density. The const assertion keeps 'animals' as that exact word; widened to string it would no
 * longer fit the type of from, and the rows using it would not compile.
 */
const milk = { allergen: 'milk', from: 'animals' } as const;
/**
 * Has the same origin as milk but another allergen, so the two stay apart. The row for eggs
 * spreads it and adds the 55 grams of one piece, which makes eggs a counted food with a
 * servingSize of 55.
 */
const egg = { allergen: 'egg', from: 'animals' } as const;
/**
 * Both the allergen and the origin are called fish here, but they are used separately: one ends up
 * in the allergy text, the other helps to decide the diet. King prawns share only the origin, so
 * their row is written out with 'crustaceans' instead of using this.
 */
const fish = { allergen: 'fish', from: 'fish' } as const;
/**
 * Has no allergen, so these foods give null there and add nothing to a recipe's allergy text. The
 * origin still counts: toMeals passes the origins of all foods in a recipe to dietFor, and lineOf
 * then leaves the origin out of the ingredient that it gives.
 */
const meat = { from: 'meat' } as const;
/**
 * Gives no origin, so ingredients.ts fills in 'plants'. Most rows that use it spread it next to a
 * density or the weight of a piece, as rolled oats and rye bread do; bulgur wheat and couscous
 * take it as it is.
 */
const gluten = { allergen: 'gluten' } as const;
/**
 * Serves solid foods such as tofu directly. Soy sauce and soya milk spread it together with
 * liquid; the two objects have no key in common, so their order in the row makes no difference.
 */
const soya = { allergen: 'soya' } as const;
/**
 * Peanut butter does not use this but names 'peanuts' itself. A recipe with both almonds and
 * peanut butter therefore reads 'Contains nuts, peanuts.', and joining the two names would change
 * that text.
 */
const nuts = { allergen: 'nuts' } as const;
/**
 * Used for the seeds and for what is made of them: hummus, tahini and sesame oil. Only the oil
 * combines it with liquid; tahini adds a density of its own and so stays in grams.
 */
const sesame = { allergen: 'sesame' } as const;
/**
 * Sets the unit to millilitres and, because a density is present, also allows spoon values. The
 * row's numbers then count for 100 millilitres: 15 ml of olive oil at 824 is about 124 calories. A
 * density of 1 makes grams and millilitres equal in number.
 */
const liquid = { isLiquid: true, density: 1 } as const;

/** By the headings of the shopping list. */
export const larder = {
  Fruit: {
    'Fresh apple': [52, 0.3, 11.4, 0.2, 10.4, 0, { item: 150 }],
    'Fresh banana': [89, 1.1, 20.2, 0.3, 12.2, 0.1, { item: 120 }],
    'Fresh blackberries': [43, 1.4, 4.9, 0.5, 4.9, 0],
    'Fresh blueberries': [57, 0.7, 12.1, 0.3, 10, 0],
    'Fresh cherries': [63, 1.1, 13.9, 0.2, 12.8, 0],
    'Fresh figs': [74, 0.8, 16.3, 0.3, 16.3, 0.1, { item: 50 }],
    'Fresh grapefruit': [42, 0.8, 9.1, 0.1, 6.9, 0, { item: 230 }],
    'Fresh grapes': [69, 0.7, 17.2, 0.2, 15.5, 0.1],
    'Fresh kiwi': [61, 1.1, 11.7, 0.5, 9, 0, { item: 75 }],
    'Fresh lemon': [29, 1.1, 6.5, 0.3, 2.5, 0, { item: 60 }],
    'Fresh lime': [30, 0.7, 7.7, 0.2, 1.7, 0, { item: 45 }],
    'Fresh mango': [60, 0.8, 13.4, 0.4, 13.7, 0.1, { item: 200 }],
    'Fresh orange': [47, 0.9, 9.4, 0.1, 9.4, 0, { item: 140 }],
    'Fresh peach': [39, 0.9, 8, 0.3, 8.4, 0, { item: 130 }],
    'Fresh pear': [57, 0.4, 12.1, 0.1, 9.8, 0, { item: 160 }],
    'Fresh pineapple': [50, 0.5, 11.7, 0.1, 9.9, 0],
    'Fresh raspberries': [52, 1.2, 5.4, 0.7, 4.4, 0],
    'Fresh strawberries': [32, 0.7, 5.7, 0.3, 4.9, 0],
    'Fresh watermelon': [30, 0.6, 7.2, 0.2, 6.2, 0],
    'Pomegranate seeds': [83, 1.7, 14.7, 1.2, 13.7, 0.1],
  },
  Vegetables: {
    'Fresh asparagus': [20, 2.2, 1.8, 0.1, 1.9, 0],
    'Fresh aubergine': [25, 1, 2.9, 0.2, 3.5, 0],
    'Fresh avocado': [160, 2, 1.8, 14.7, 0.7, 2.1, { item: 140 }],
    'Fresh beetroot': [43, 1.6, 6.8, 0.2, 6.8, 0],
    'Fresh broccoli': [34, 2.8, 4, 0.4, 1.7, 0.1],
    'Fresh butternut squash': [45, 1, 9.7, 0.1, 2.2, 0],
    'Fresh carrots': [41, 0.9, 6.8, 0.2, 4.7, 0, { item: 70 }],
    'Fresh cauliflower': [25, 1.9, 3, 0.3, 1.9, 0.1],
    'Fresh celery': [14, 0.7, 1.4, 0.2, 1.3, 0, { allergen: 'celery' }],
    'Fresh cherry tomatoes': [18, 0.9, 2.7, 0.2, 2.6, 0],
    'Fresh courgette': [17, 1.2, 2.1, 0.3, 2.5, 0.1, { item: 200 }],
    'Fresh cucumber': [15, 0.7, 3.1, 0.1, 1.7, 0],
    'Fresh green beans': [31, 1.8, 4.3, 0.2, 3.3, 0.1],
    'Fresh kale': [35, 2.9, 4.4, 1.5, 1, 0.2],
    'Fresh leek': [61, 1.5, 12.4, 0.3, 3.9, 0],
    'Fresh mushrooms': [22, 3.1, 2.3, 0.3, 2, 0.1],
    'Fresh pak choi': [13, 1.5, 1.2, 0.2, 1.2, 0],
    'Fresh radishes': [16, 0.7, 1.8, 0.1, 1.9, 0],
    'Fresh red cabbage': [31, 1.4, 5.3, 0.2, 3.8, 0],
    'Fresh red onion': [40, 1.1, 7.6, 0.1, 4.2, 0, { item: 110 }],
    'Fresh red pepper': [31, 1, 3.9, 0.3, 4.2, 0, { item: 150 }],
    'Fresh rocket': [25, 2.6, 2.1, 0.7, 2, 0.1],
    'Fresh romaine lettuce': [17, 1.2, 1.2, 0.3, 1.2, 0],
    'Fresh spinach': [23, 2.9, 1.4, 0.4, 0.4, 0.1],
    'Fresh spring onions': [32, 1.8, 4.7, 0.2, 2.3, 0, { item: 15 }],
    'Fresh sugar snap peas': [42, 2.8, 4.9, 0.2, 4, 0],
    'Fresh sweetcorn': [86, 3.3, 16.7, 1.4, 6.3, 0.3],
    'Fresh tomatoes': [18, 0.9, 2.7, 0.2, 2.6, 0, { item: 100 }],
    'Frozen peas': [77, 5.2, 9.3, 0.4, 5, 0.1],
    Potatoes: [77, 2, 15.3, 0.1, 0.8, 0, { item: 170 }],
    'Sweet potatoes': [86, 1.6, 17.1, 0.1, 4.2, 0, { item: 200 }],
  },
  'Herbs & spices': {
    'Fresh basil': [23, 3.2, 1.1, 0.6, 0.3, 0],
    'Fresh chilli': [40, 1.9, 7.3, 0.4, 5.3, 0, { item: 15 }],
    'Fresh coriander': [23, 2.1, 0.9, 0.5, 0.9, 0],
    'Fresh dill': [43, 3.5, 4.9, 1.1, 0, 0.1],
    'Fresh garlic': [149, 6.4, 31, 0.5, 1, 0.1, { item: 4 }],
    'Fresh ginger': [80, 1.8, 15.8, 0.8, 1.7, 0.2],
    'Fresh mint': [44, 3.3, 1.6, 0.7, 0, 0.2],
    'Fresh parsley': [36, 3, 3, 0.8, 0.9, 0.1],
    'Ground cinnamon': [247, 4, 27.5, 1.2, 2.2, 0.3, { density: 0.5 }],
    'Ground cumin': [375, 17.8, 33.7, 22.3, 2.3, 1.5, { density: 0.5 }],
    'Ground turmeric': [312, 9.7, 44.4, 3.3, 3.2, 1.8, { density: 0.5 }],
    'Smoked paprika': [282, 14.1, 19.1, 12.9, 10.3, 2.1, { density: 0.5 }],
  },
  'Meat & fish': {
    'Chicken breast': [106, 24, 0, 1.1, 0, 0.3, meat],
    'Lean beef mince': [124, 21, 0, 4.5, 0, 1.9, meat],
    'Rump steak': [125, 22, 0, 4.1, 0, 1.7, meat],
    'Turkey mince': [114, 24, 0, 2, 0, 0.6, meat],
    'Turkey slices': [104, 21, 1.5, 1.6, 0.8, 0.5, meat],
    'Cod fillet': [80, 18.3, 0, 0.7, 0, 0.1, fish],
    'King prawns': [70, 16.5, 0.2, 0.4, 0, 0.1, { allergen: 'crustaceans', from: 'fish' }],
    'Salmon fillet': [208, 20.4, 0, 13.4, 0, 3.1, fish],
    'Smoked salmon': [184, 22.8, 0.5, 10.1, 0.5, 1.9, fish],
    'Tinned tuna': [109, 24.9, 0, 1, 0, 0.3, fish],
  },
  'Dairy & eggs': {
    Butter: [717, 0.9, 0.1, 81, 0.1, 51, { ...milk, density: 0.95 }],
    'Cottage cheese': [79, 11, 3.9, 2, 3.9, 1.3, milk],
    Eggs: [143, 12.6, 0.7, 9.5, 0.4, 3.1, { ...egg, item: 55 }],
    Feta: [264, 14.2, 4.1, 21.3, 4.1, 14.9, milk],
    'Greek yoghurt': [73, 10, 3.9, 1.9, 3.6, 1.2, { ...milk, density: 1.05 }],
    Halloumi: [316, 22, 2.6, 24.7, 2.2, 16.5, milk],
    'Light mozzarella': [163, 20, 1, 9, 1, 6, milk],
    Parmesan: [392, 35.8, 3.2, 25.8, 0.8, 16.4, { ...milk, density: 0.45 }],
    Ricotta: [138, 11.4, 5.1, 7.9, 0.3, 4.9, milk],
    'Semi-skimmed milk': [47, 3.5, 4.8, 1.7, 4.8, 1.1, { ...milk, ...liquid }],
    Skyr: [62, 11, 4, 0.2, 4, 0.1, { ...milk, density: 1.05 }],
    'Whey protein': [380, 78, 7, 5.5, 5, 2.8, { ...milk, density: 0.4 }],
  },
  'Bread & grains': {
    'Brown rice': [357, 7.5, 74, 2.8, 0.9, 0.6],
    'Basmati rice': [351, 8.1, 77.8, 0.5, 0.1, 0.1],
    'Bulgur wheat': [342, 12.3, 63.4, 1.3, 0.4, 0.2, gluten],
    Couscous: [376, 12.8, 72.4, 0.6, 0.4, 0.1, gluten],
    Granola: [449, 10.4, 58.9, 17, 17.4, 2.9, { ...gluten, density: 0.5 }],
    'Oat bran': [361, 17.3, 50.8, 7, 1.5, 1.3, { ...gluten, density: 0.4 }],
    Quinoa: [368, 14.1, 57.2, 6.1, 2.8, 0.7],
    'Rice cakes': [387, 8.2, 77.3, 2.8, 0.9, 0.6, { item: 9 }],
    'Rice noodles': [364, 6, 80.2, 0.6, 0.1, 0.2],
    'Rolled oats': [379, 13.2, 57.7, 6.5, 1, 1.1, { ...gluten, density: 0.4 }],
    'Rye bread': [219, 6.9, 40.1, 1.6, 3.4, 0.3, { ...gluten, item: 45 }],
    'Soba noodles': [336, 14.4, 71.6, 0.7, 1, 0.1, gluten],
    'Sourdough bread': [243, 9, 46, 1.5, 2.5, 0.3, { ...gluten, item: 50 }],
    'Wholemeal bread': [219, 10.4, 37.8, 2.5, 3.1, 0.5, { ...gluten, item: 40 }],
    'Wholemeal flour': [340, 13.2, 61.3, 2.5, 0.4, 0.4, { ...gluten, density: 0.5 }],
    'Wholemeal pitta': [247, 9.9, 46.4, 1.7, 3.2, 0.3, { ...gluten, item: 60 }],
    'Wholemeal wrap': [289, 8.8, 46.5, 6.1, 2.6, 1.2, { ...gluten, item: 62 }],
    'Wholewheat spaghetti': [348, 13.9, 62.6, 2.3, 2.7, 0.4, gluten],
  },
  'Beans & tofu': {
    'Black beans': [114, 7.6, 14, 0.5, 0.4, 0.1],
    'Butter beans': [93, 6.4, 12.6, 0.5, 1, 0.1],
    Chickpeas: [121, 7.1, 15, 2.6, 0.4, 0.2],
    'Edamame beans': [121, 11.9, 5.7, 5.2, 2.2, 0.6, soya],
    'Firm tofu': [144, 17.3, 1, 8.7, 0.6, 1.3, soya],
    Hummus: [237, 7.4, 9.1, 17.8, 0.6, 2.2, sesame],
    'Kidney beans': [100, 7.2, 13.1, 0.6, 0.5, 0.1],
    'Puy lentils': [143, 10.8, 19.9, 1.3, 0.9, 0.2],
    'Red lentils': [352, 24.6, 52.3, 1.1, 2, 0.2],
    Tempeh: [192, 20.3, 7.6, 10.8, 0, 2.5, soya],
  },
  'Nuts & seeds': {
    Almonds: [579, 21.2, 9.1, 49.9, 4.4, 3.8, nuts],
    'Almond butter': [614, 21, 8.5, 55.5, 4.4, 4.2, { ...nuts, density: 1.05 }],
    'Cashew nuts': [553, 18.2, 26.9, 43.9, 5.9, 7.8, nuts],
    'Chia seeds': [486, 16.5, 7.7, 30.7, 0, 3.3, { density: 0.7 }],
    'Desiccated coconut': [660, 6.9, 7.4, 64.5, 7.4, 57.2, { density: 0.35 }],
    'Peanut butter': [598, 22.2, 16.3, 51.4, 10.5, 10.3, { allergen: 'peanuts', density: 1.05 }],
    Pistachios: [560, 20.2, 16.6, 45.3, 7.7, 5.9, nuts],
    'Pumpkin seeds': [559, 30.2, 4.7, 49, 1.4, 8.7, { density: 0.6 }],
    'Sesame seeds': [573, 17.7, 11.7, 49.7, 0.3, 7, { ...sesame, density: 0.6 }],
    Tahini: [595, 17, 11.9, 53.8, 0.5, 7.5, { ...sesame, density: 1.05 }],
    Walnuts: [654, 15.2, 7, 65.2, 2.6, 6.1, nuts],
  },
  'Sauces & storecupboard': {
    'Balsamic vinegar': [88, 0.5, 17, 0, 15, 0, liquid],
    'Cocoa powder': [228, 19.6, 20.9, 13.7, 1.8, 8.1, { density: 0.45 }],
    'Curry paste': [178, 3.2, 11, 12.6, 5.4, 1.3, { density: 1.1 }],
    'Dark chocolate': [598, 7.8, 35, 42.6, 24, 24.5],
    Dates: [282, 2.5, 67, 0.4, 63.4, 0, { item: 20 }],
    'Dijon mustard': [152, 7, 5, 11, 3.5, 0.7, { allergen: 'mustard', density: 1.05 }],
    Honey: [304, 0.3, 82.4, 0, 82.1, 0, { from: 'animals', density: 1.4 }],
    'Light coconut milk': [73, 0.8, 1.9, 6.9, 1.4, 6.1, liquid],
    'Maple syrup': [260, 0, 67, 0.1, 60.5, 0, { density: 1.3 }],
    'Miso paste': [198, 12.8, 19.9, 6, 6.2, 1, { ...soya, density: 1.1 }],
    'Olive oil': [824, 0, 0, 91.5, 0, 13, liquid],
    Olives: [145, 1, 0.5, 15.3, 0.5, 2],
    Pesto: [419, 5.2, 6.3, 41, 3.6, 6.2, { ...milk, density: 1 }],
    'Sesame oil': [822, 0, 0, 91.4, 0, 13, { ...sesame, ...liquid }],
    'Soy sauce': [60, 9, 5.4, 0.2, 0.9, 0, { ...soya, ...liquid }],
    'Sun-dried tomatoes': [213, 5.1, 17.5, 14.1, 14, 1.9],
    'Tinned tomatoes': [23, 1.2, 3.5, 0.3, 3.2, 0],
    'Tomato salsa': [36, 1.5, 5.6, 0.2, 4, 0],
    'Vegan protein': [376, 75, 6, 5.5, 1, 1.2, { density: 0.4 }],
    'Vegetable stock': [4, 0.2, 0.6, 0.1, 0.3, 0, { ...liquid, allergen: 'celery' }],
  },
  Drinks: {
    'Almond milk': [15, 0.5, 0.3, 1.2, 0, 0.1, { ...nuts, ...liquid }],
    'Cold coffee': [2, 0.1, 0.3, 0, 0, 0, liquid],
    'Coconut water': [18, 0.2, 3.9, 0, 3.7, 0, liquid],
    'Oat milk': [46, 1, 6.7, 1.5, 4, 0.2, { ...gluten, ...liquid }],
    'Orange juice': [45, 0.7, 10.2, 0.2, 8.4, 0, liquid],
    'Soya milk': [39, 3.3, 2.5, 1.8, 2.3, 0.3, { ...soya, ...liquid }],
  },
} as const satisfies Record<string, Record<string, Food>>;

/**
 * Taken from the value itself, so the exact names of groups and foods are known to the compiler.
 * This works because larder is checked with satisfies; a plain Record annotation would turn its
 * keys into string and every misspelt name would pass.
 */
type Larder = typeof larder;
/**
 * Collects the food names group by group and then joins them into one union. Asking for the keys
 * of all groups at once would give only names found in every group, which is none. A new row in
 * the larder extends this type by itself, and a renamed food shows up as a compile error wherever
 * swaps still uses the old name.
 */
export type FoodName = { [Group in keyof Larder]: keyof Larder[Group] }[keyof Larder];

/** What members may take in place of something. */
export const swaps: Partial<Record<FoodName, readonly FoodName[]>> = {
  'Semi-skimmed milk': ['Oat milk', 'Soya milk', 'Almond milk'],
  'Oat milk': ['Soya milk', 'Almond milk'],
  'Greek yoghurt': ['Skyr', 'Cottage cheese'],
  'Whey protein': ['Vegan protein'],
  'Chicken breast': ['Firm tofu', 'Turkey mince'],
  'Lean beef mince': ['Turkey mince', 'Puy lentils'],
  'Salmon fillet': ['Cod fillet', 'King prawns'],
  'Firm tofu': ['Tempeh', 'Edamame beans'],
  Feta: ['Halloumi', 'Light mozzarella'],
  Quinoa: ['Brown rice', 'Couscous'],
  'Basmati rice': ['Brown rice', 'Quinoa'],
  'Peanut butter': ['Almond butter', 'Tahini'],
  'Fresh blueberries': ['Fresh raspberries', 'Fresh strawberries'],
  'Fresh spinach': ['Fresh kale', 'Fresh rocket'],
};
