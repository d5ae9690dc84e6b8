/*
 * Turns the larder's compact rows into full ingredient records, adds the alternatives to each, and
 * indexes them by name for recipes.
 */
import { type Food, type FoodName, larder, swaps } from './larder';

/**
 * A run of other characters becomes one hyphen: 'Sun-dried tomatoes' gives 'sun-dried-tomatoes'.
 * Ids rest on this, so renaming a food changes its id.
 */
export const slug = (name: string) => name.toLowerCase().replaceAll(/\W+/g, '-');

const foods = Object.entries(larder).flatMap(([group, kinds]) =>
  Object.entries<Food>(kinds).map(([name, food]) => {
    // Read by position, so this order must match the larder's rows.
    const [calories, protein, carbs, fat, ofWhichSugars, ofWhichSaturatedFats, more = {}] = food;
    const id = `nutrition-ingredient-${slug(name)}`;
    return {
      id,
      name,
      type: 'nutrition-food-type',
      group,
      unitType: more.isLiquid ? 'ml' : 'grams',
      isItemsNumber: more.item !== undefined,
      isSpoonValues: more.density !== undefined,
      servingSize: more.item ?? null,
      servingGramsPerMl: more.density ?? null,
      allergens: more.allergen ?? null,
      nutritionInformation: {
        id,
        calories,
        protein,
        carbs,
        fat,
        ofWhichSugars,
        ofWhichSaturatedFats,
      },
      from: more.from ?? 'plants',
    };
  }),
);

/**
 * Keeps the larder's order, not that of names: semi-skimmed milk gets almond, oat, then soya milk.
 */
const named = (names: readonly string[]) => foods.filter(({ name }) => names.includes(name));

/** All that members may put into a recipe, with what can stand in its place. */
export const ingredients = foods.map((food) => ({
  ...food,
  alternativeIngredients: named(swaps[food.name as FoodName] ?? []),
}));
export type VerifiedIngredient = (typeof ingredients)[number];

const byName = new Map(ingredients.map((food) => [food.name, food]));

/**
 * The cast holds because FoodName consists of the larder's own keys.
 */
export const ingredientNamed = (name: FoodName) => byName.get(name) as VerifiedIngredient;
