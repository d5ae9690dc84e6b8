import type { CyorMealRecipe } from '../state/cyor/Cyor';

const isNumber = (value?: number | null) => typeof value === 'number' && value >= 0;

/** What the recipe lacks before it can be saved, a line for each; empty when it is whole. */
export const validateRecipe = (recipe: CyorMealRecipe) =>
  [
    !recipe.name?.trim() && '\nA name for the recipe is required',
    !recipe.imageUrl && '\nPlease provide an image for the recipe',
    !recipe.dietType && '\nPlease provide a dietType for the recipe',
    !recipe.ingredients.length && '\nPlease provide ingredient for the recipe',
    !recipe.methodSteps?.[0]?.text && '\nPlease provide method steps for the recipe',
    !isNumber(recipe.preparationTime) && '\nPlease provide prep time for the recipe',
    !isNumber(recipe.servingSize) && '\nPlease provide servingSize for the recipe',
    !isNumber(recipe.cookingTime) && '\nPlease provide cook time for the recipe',
  ]
    .filter(Boolean)
    .join('');
