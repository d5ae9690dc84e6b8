import type { Context } from 'hono';
import type { MealIngredient, NutritionMeal } from '../../src/helpers/nutritionRecords';
import { type Env, signedIn } from '../feature';
import { cover } from '../media/cover';
import { ingredientNamed, slug } from './ingredients';
import { breakfasts } from './recipes/breakfasts';
import { dinners } from './recipes/dinners';
import { lunches } from './recipes/lunches';
import { postWorkout } from './recipes/postWorkout';
import type { Line, Recipe } from './recipes/Recipe';
import { snacks } from './recipes/snacks';
import { dietFor, findDiet, findRange } from './settings';
import { totalsOf } from './totals';

/** A recipe as the nutrition API gives it. Whether it has a heart depends on who asks. */
export type Meal = Omit<NutritionMeal, 'isFavourite' | 'ingredients' | 'variations'> & {
  ingredients: MealIngredient[];
  variations: Meal[];
  isFavourite: (_: never, c: Context<Env>) => boolean;
};

export const hasHeart = (id: string) => (_: never, c: Context<Env>) =>
  c.var.data.favouriteMeals.get(signedIn(c).id)?.includes(id) ?? false;

/** A recipe is written for the first of these calorie ranges. */
const sizes = [
  { suffix: '', range: '2', factor: 1 },
  { suffix: '-lighter', range: '1', factor: 0.8 },
  { suffix: '-heavier', range: '3', factor: 1.25 },
];

const toStep = (amount: number, step: number) => Math.max(step, Math.round(amount / step) * step);

function lineOf([food, amount, unit]: Line, factor: number): MealIngredient {
  const { from: _from, ...ingredient } = ingredientNamed(food);
  // Amounts that can be weighed, counted or spooned.
  const step = unit ? 0.5 : amount < 20 ? 1 : 5;
  return {
    ingredient,
    unit: unit ?? ingredient.unitType,
    amount: factor === 1 ? amount : toStep(amount * factor, step),
  };
}

function toMeals(timeSlot: string, recipe: Recipe): Meal[] {
  const { name, picture, minutes, of, steps, isNew = false, hasOneSize } = recipe;
  const foods = of.map(([food]) => ingredientNamed(food));
  const allergens = [...new Set(foods.flatMap(({ allergens: of }) => of ?? []))].sort();

  const versions = sizes.slice(0, hasOneSize ? 1 : undefined).map(({ suffix, range, factor }) => {
    const id = `nutrition-meal-${slug(name)}${suffix}`;
    const ingredients = of.map((line) => lineOf(line, factor));
    return {
      id,
      name,
      imageUrl: cover({ shape: 'dish', ...picture }),
      preparationTime: minutes[0],
      cookingTime: minutes[1],
      servingSize: 1,
      dietType: dietFor(foods.map(({ from }) => from)),
      isNew,
      allergyInformation: allergens.length > 0 ? `Contains ${allergens.join(', ')}.` : null,
      methodSteps: [...steps],
      calorieRange: findRange(range),
      timeSlot,
      ingredients,
      ...totalsOf(ingredients),
      isFavourite: hasHeart(id),
      variations: [],
    };
  });
  return versions.map((version) => ({
    ...version,
    variations: versions.filter((other) => other !== version),
  }));
}

const recipes = Object.entries({
  breakfast: breakfasts,
  lunch: lunches,
  dinner: dinners,
  snack: snacks,
  'post-workout': postWorkout,
}).flatMap(([timeSlot, ofSlot]) => ofSlot.map((recipe) => toMeals(timeSlot, recipe)));

/** Each recipe once, for the middle calorie range. */
export const catalogue = recipes.flatMap(([meal]) => meal ?? []);

/** A version of a recipe can be asked for like any meal; the other versions are then its variations. */
const versions = recipes.flat();

/** The version that was written for a calorie range, if there is one. */
export const versionFor = ({ id, variations }: Meal, calorieRangeId: string) =>
  versions.find(
    (version) =>
      version.calorieRange?.id === calorieRangeId &&
      [id, ...variations.map((variation) => variation.id)].includes(version.id),
  );

/** Whatever the member can ask for: every version of the catalogue's recipes, and her own. */
export const mealsFor = (c: Context<Env>) => [...versions, ...ownMealsOf(c)];

export const findMeal = (c: Context<Env>, wanted: string) =>
  mealsFor(c).find(({ id }) => id === wanted);

export const ownMealsOf = (c: Context<Env>) => c.var.data.ownMeals.get(signedIn(c).id) ?? [];

/** The recipes in the version for a calorie range, those that have one; without a range as they are. */
export const inRange = (meals: readonly Meal[], calorieRangeId?: string | null) =>
  meals.flatMap((meal) => (calorieRangeId ? (versionFor(meal, calorieRangeId) ?? []) : meal));

/** A meal as the app sends it. */
export type MealInput = Partial<Pick<NutritionMeal, 'id' | Sent>> & {
  name: string;
  dietTypeId?: string | null;
  calorieRangeId?: string | null;
  methodSteps?: (string | null)[] | null;
  ingredients?: MealIngredient[] | null;
  variations?: MealInput[] | null;
  variationId?: string | null;
};
type Sent =
  | 'imageUrl'
  | 'timeSlot'
  | 'preparationTime'
  | 'cookingTime'
  | 'servingSize'
  | 'allergyInformation'
  | 'isNew';

export function mealFromInput(input: MealInput, id: string): Meal {
  const { dietTypeId, calorieRangeId, methodSteps, variations, variationId, ...fields } = input;
  const ingredients = input.ingredients ?? [];
  return {
    ...fields,
    id,
    dietType: findDiet(dietTypeId),
    calorieRange: findRange(calorieRangeId),
    methodSteps: methodSteps?.flatMap((step) => step || []) ?? [],
    ingredients,
    ...totalsOf(ingredients),
    variations: (variations ?? []).map((one) => mealFromInput(one, one.id ?? '')),
    isFavourite: hasHeart(id),
  };
}
