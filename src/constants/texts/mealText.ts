/** Around a single meal: its screen, its rows and its actions. */
export const MealText = {
  ADD_TO_PLAN: 'Add to plan',
  PREP_TIME: 'Prep time: ',
  COOK_TIME: 'Cook time: ',
  CALORIE_OPTIONS: 'Calorie options',
  CALORIE_OPTIONS_HINT: 'Opt in for a heavier or lighter meal version',
  SEARCH_RECIPES: 'Search recipes',
  ALL_MEALS: 'Meals',
  NOTHING_FOUND: 'No recipes found',
  MY_RECIPES: 'My Recipes',
  RECENTLY_ADDED: 'Recently Added',
  RECENTLY_CREATED: 'Your most recently created recipes',
  ADD_YOUR_OWN: 'Add Your Own',
  minutes: (count: number) => `${count} MINS`,
  kcal: (calories: number | string) => `${calories} kcal`,
} as const;
