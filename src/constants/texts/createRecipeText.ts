/** The layout of a recipe form, with its sample content. */
export const CreateRecipeText = {
  TITLE: 'Create Recipe',
  NAME: 'Add recipe name...',
  PREP_TIME: 'Prep time',
  COOK_TIME: 'Cook time',
  INGREDIENTS: 'Ingredients',
  SAMPLE_INGREDIENTS: ['Wholegrain Rice', 'Red Pepper', 'Mung Beans'],
  ADD_INGREDIENT: 'Add Ingredient',
  METHOD: 'Method',
  SAMPLE_STEPS: [
    '1. Chop your onion and garlic',
    '2. Chop your onion and garlic',
    '3. Chop your onion and garlic',
    '4. Enjoy your onion and garlic',
  ],
  MEAL_TYPE: 'Meal Type',
  SELECT_PERIOD: 'Select Meal Period',
} as const;
