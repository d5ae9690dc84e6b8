import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { eatenVersion } from './dayTotal';
import { isMeal } from './itemKinds';
import { getNutritionTotalsByIngredients } from './nutritionTotals';

/** What the member takes in place of an ingredient, both by their ids. */
export type AlternativeSelection = { mealIngredient: string; alternativeIngredient: string };

type Line = MealIngredient | NutritionMeal;

/**
 * A meal as the member has adjusted it: in the version that she chose, with what she takes in place of some
 * ingredients. That goes into the chosen version, and leaves the others as they are.
 */
export function adjustedMeal(
  held: NutritionMeal,
  selections: readonly AlternativeSelection[],
  option: { variationId?: string | null } = held,
) {
  const variationOf = (id?: string | null) => held.variations?.find((each) => each.id === id);
  const variation = variationOf(option.variationId);
  const version = variation ?? held;
  const listed = version.ingredients ?? [];
  const ingredients = listed.map((line) => swapped(line, selections));
  const isSwapped = ingredients.some((line, place) => line !== listed[place]);

  const totals = totalsOf(ingredients);
  // Without amounts there is nothing to add up.
  const hasTotals = totals.totalCalories > 0 || totalsOf(listed).totalCalories > 0;
  const changes = isSwapped ? { ingredients, ...(hasTotals && totals) } : {};
  const meal: NutritionMeal = {
    ...held,
    ...(variation
      ? {
          variations: held.variations?.map((each) =>
            each === variation ? { ...each, ...changes } : each,
          ),
        }
      : changes),
    variationId: variation?.id ?? null,
  };
  return {
    isChanged: isSwapped || variation !== variationOf(held.variationId),
    meal,
    ingredients,
  };
}

function swapped(line: Line, selections: readonly AlternativeSelection[]): Line {
  if (isMeal(line)) return line;
  const chosen = shownIngredient(line.ingredient, selections);
  if (chosen === line.ingredient) return line;

  const { alternativeIngredients, ...replaced } = line.ingredient;
  const others = (alternativeIngredients ?? []).filter(({ id }) => id !== chosen.id);
  return { ...line, ingredient: { ...chosen, alternativeIngredients: [...others, replaced] } };
}

/** The ingredient itself, or what she takes in its place. */
export function shownIngredient(
  ingredient: Ingredient,
  selections: readonly AlternativeSelection[],
): Ingredient {
  const wish = selections.find(({ mealIngredient }) => mealIngredient === ingredient.id);
  const chosen = ingredient.alternativeIngredients?.find(
    ({ id }) => id === wish?.alternativeIngredient,
  );
  return chosen ?? ingredient;
}

/** Takes the next alternative, or with -1 the one before. After the last comes the ingredient itself. */
export function stepAlternative(
  selections: readonly AlternativeSelection[],
  ingredient: Ingredient,
  step: 1 | -1,
): AlternativeSelection[] {
  const choices = [ingredient, ...(ingredient.alternativeIngredients ?? [])];
  const place = choices.indexOf(shownIngredient(ingredient, selections));
  const next = choices.at((place + step) % choices.length);
  const others = selections.filter(({ mealIngredient }) => mealIngredient !== ingredient.id);
  return next && next !== ingredient
    ? [...others, { mealIngredient: ingredient.id, alternativeIngredient: next.id }]
    : others;
}

export function totalsOf(ingredients: readonly Line[]) {
  const { totalCalories, totalProtein, totalCarbs, totalFat } =
    getNutritionTotalsByIngredients(ingredients);
  return { totalCalories, totalProtein, totalCarbs, totalFat };
}

/** What one of those who share the meal eats. A meal without ingredients, or without amounts, only knows its own totals. */
export function totalsPerPerson({ meal, ingredients }: ReturnType<typeof adjustedMeal>) {
  const totals = totalsOf(ingredients);
  return totals.totalCalories > 0 ? totals : eatenVersion(meal);
}
