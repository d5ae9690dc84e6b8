import { Constants } from '@/constants/appConstants';
import { NUTRITION_EXTENDED_MEASUREMENT_TYPE as Unit } from '@/constants/contentModel';
import type { Ingredient, MealIngredient } from '@/helpers/nutritionRecords';
import { toLowerWithUnderscore } from '@/helpers/units';
import type { UserMealInput } from '../api/userMeals';
import type { CyorMealRecipe, RecipeEntry } from '../state/cyor/Cyor';
import { isMeal, isUserCreatedIngredient } from './itemKinds';

/** The recipe in the editor as the server takes it: in grams and millilitres, and with the amounts of one serving. */
export function mealInput(
  recipe: CyorMealRecipe,
  /** Where the photo lies on the server. */
  imageUrl: string,
  calorieRangeId?: string,
): UserMealInput {
  const servings = recipe.servingSize || 1;
  return {
    name: recipe.name,
    imageUrl,
    cookingTime: recipe.cookingTime,
    preparationTime: recipe.preparationTime,
    servingSize: recipe.servingSize,
    dietTypeId: recipe.dietType?.id,
    methodSteps: (recipe.methodSteps ?? []).map(({ text }) => text ?? ''),
    calorieRangeId,
    timeSlot: recipe.timeSlot,
    ingredients: linesOf(recipe.ingredients).map((line) => {
      const { unit, amount } = inMetricUnits(line);
      return { unit, amount: amount / servings, ingredient: ingredientInput(line.ingredient) };
    }),
  };
}

/** The ingredients, with those of a recipe in its place. */
const linesOf = (entries: readonly RecipeEntry[]): MealIngredient[] =>
  entries.flatMap((entry) => (isMeal(entry) ? linesOf(entry.ingredients ?? []) : entry));

function inMetricUnits({ ingredient, unit: entered, amount }: MealIngredient) {
  const unit = toLowerWithUnderscore(entered || ingredient.unitType);
  // The values of her own are for one unit, whichever she chose.
  if (isUserCreatedIngredient(ingredient)) return { unit, amount };
  switch (unit) {
    case Unit.Ounces:
      return { unit: Unit.Grams, amount: amount * Constants.ounceToGram };
    case Unit.FlOunces:
      return { unit: Unit.Milliliters, amount: amount * Constants.flOzToMl };
    default:
      return { unit, amount };
  }
}

const SENT = [
  'id',
  'name',
  'type',
  'unitType',
  'isItemsNumber',
  'isSpoonValues',
  'servingSize',
  'servingGramsPerMl',
  'nutritionInformation',
  'allergens',
  'alternativeIngredients',
] as const satisfies (keyof Ingredient)[];

const ingredientInput = (ingredient: Ingredient) =>
  Object.fromEntries(SENT.map((field) => [field, ingredient[field]])) as Ingredient;
