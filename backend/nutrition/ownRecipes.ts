/*
 * Keeps the recipes and ingredients that a signed-in member writes, as one list of each kind under
 * her member id. A write reads the current list, builds a new array from it and stores that in the
 * place of the old one. Changing or deleting a recipe then goes through her meal plan as well,
 * because the planned days hold meal objects of their own and not references by id. The maps at
 * the end give one member her first lists, in the same form.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type {
  Ingredient,
  MealIngredient,
  NutritionInformation,
} from '../../src/helpers/nutritionRecords';
import { type Env, signedIn } from '../feature';
import { cover } from '../media/cover';
import { changed } from './changed';
import { ingredientNamed } from './ingredients';
import type { FoodName } from './larder';
import { type Meal, type MealInput, mealFromInput, ownMealsOf } from './meals';
import { planOf } from './plan';

// What members write themselves: recipes and ingredients, by member.

type Change = { mealId: string; mealData: MealInput };
/**
 * The unit in this input is stored under the name unitType, so the two shapes are not
 * interchangeable.
 */
type IngredientInput = {
  name: string;
  unit: string;
  servingSize: number;
  nutritionInformation: NutritionInformation;
};

/**
 * A member with no entry gets a new empty array that is not stored; a later keepIngredients does
 * that. The ingredient search reads her list through here too.
 */
export const ownIngredientsOf = (c: Context<Env>) =>
  c.var.data.ownIngredients.get(signedIn(c).id) ?? [];

/**
 * Replaces the whole list, so callers must pass the meals that stay along with the new or changed
 * one.
 */
const keepMeals = (c: Context<Env>, meals: Meal[]) =>
  c.var.data.ownMeals.set(signedIn(c).id, meals);
const keepIngredients = (c: Context<Env>, ingredients: Ingredient[]) =>
  c.var.data.ownIngredients.set(signedIn(c).id, ingredients);

export const ownRecipes = {
  userCreatedMeals: (_: never, c: Context<Env>) => ownMealsOf(c),

  createMeal({ mealData }: Pick<Change, 'mealData'>, c: Context<Env>) {
    // The random part keeps two recipes with the same name apart, since later changes find a
    // recipe by its id alone.
    const id = `user.nutrition-meal-${randomUUID()}`;
    keepMeals(c, [...ownMealsOf(c), mealFromInput(mealData, id)]);
    return changed(id);
  },

  /** The recipe changes where it is planned too, and stays in its time slot there. */
  updateMeal({ mealId, mealData }: Change, c: Context<Env>) {
    const meals = ownMealsOf(c);
    // An unknown id ends here, before the list or the plan is touched.
    if (!meals.some(({ id }) => id === mealId)) return changed(mealId, false);
    // The recipe is rebuilt under its old id, so that the planned copies below can still be
    // matched.
    const meal = mealFromInput(mealData, mealId);
    keepMeals(
      c,
      meals.map((held) => (held.id === mealId ? meal : held)),
    );
    // planOf returns the same stored map at each call, so the set below writes into the map that
    // this loop walks. The date is already a key, so no entry is added and the loop ends.
    for (const [date, planned] of planOf(c)) {
      // The order of the spreads matters: new recipe fields win over the planned ones, then the
      // planned time slot wins over both. A meal planned for lunch stays there when its recipe
      // moves to dinner; otherwise the day could end up with two dinners. This local name hides
      // the imported changed inside the loop only.
      const changed = planned.map((held) =>
        held.id === mealId ? { ...held, ...meal, timeSlot: held.timeSlot } : held,
      );
      planOf(c).set(date, changed);
    }
    return changed(mealId);
  },

  /** It leaves the days that it is planned for too. */
  deleteMeal({ mealId }: Pick<Change, 'mealId'>, c: Context<Env>) {
    const meals = ownMealsOf(c);
    const left = meals.filter(({ id }) => id !== mealId);
    keepMeals(c, left);
    for (const [date, planned] of planOf(c)) {
      planOf(c).set(
        date,
        planned.filter(({ id }) => id !== mealId),
      );
    }
    // The lengths tell whether the recipe was hers: three meals with two left gives true, three
    // with three left gives false.
    return changed(mealId, left.length < meals.length);
  },

  createIngredient({ ingredientData }: { ingredientData: IngredientInput }, c: Context<Env>) {
    const { name, unit, servingSize, nutritionInformation } = ingredientData;
    const id = `user.nutrition-ingredient-${randomUUID()}`;
    // No group is set, which is why the shopping list puts such an ingredient under 'Your own'.
    const ingredient = { id, name, unitType: unit, servingSize, nutritionInformation };
    keepIngredients(c, [...ownIngredientsOf(c), ingredient]);
    return changed(id);
  },

  // Works on the ingredient list alone: recipes and planned days are not rewritten here.
  deleteIngredient({ ingredientId }: { ingredientId: string }, c: Context<Env>) {
    const ingredients = ownIngredientsOf(c);
    const left = ingredients.filter(({ id }) => id !== ingredientId);
    keepIngredients(c, left);
    return changed(ingredientId, left.length < ingredients.length);
  },
};

/**
 * Used twice below, in the member's ingredient list and in her soup, so that both show the same id
 * and values.
 */
const crackers: Ingredient = {
  id: 'user.nutrition-ingredient-seed-crackers',
  name: 'My seed crackers',
  unitType: 'number_of_items',
  servingSize: 1,
  nutritionInformation: {
    calories: 62,
    protein: 2.4,
    carbs: 2.1,
    fat: 4.8,
    ofWhichSugars: 0.2,
    ofWhichSaturatedFats: 0.6,
  },
};
/**
 * Each call makes a new map and list, but the crackers object in them is shared. The key is the
 * member id that the first plan and the first choices use too.
 */
export const firstOwnIngredients = () => new Map<number, Ingredient[]>([[1204, [crackers]]]);

/**
 * Drops the larder's own field from, which is no part of the ingredient in a recipe. The amount
 * counts in the unitType of the food, whatever that is, so check it before changing a number.
 */
const grams = (food: FoodName, amount: number): MealIngredient => {
  const { from: _from, ...ingredient } = ingredientNamed(food);
  return { ingredient, unit: ingredient.unitType, amount };
};

/**
 * Goes through mealFromInput as createMeal does, but with fixed ids, so the two recipes keep the
 * same ids at each call.
 */
export const firstOwnMeals = () =>
  new Map<number, Meal[]>([
    [
      1204,
      [
        mealFromInput(
          {
            name: 'Sunday Leek Soup',
            timeSlot: 'Dinner',
            imageUrl: cover({
              shape: 'dish',
              gradient: 'lagoon',
              figure: 'pot-of-food',
              beside: ['potato', 'leafy-green'],
            }),
            preparationTime: 15,
            cookingTime: 25,
            servingSize: 4,
            dietTypeId: '2',
            calorieRangeId: '2',
            methodSteps: [
              'Soften the leek in the butter, without any colour.',
              'Add the potatoes in cubes and the stock, and simmer for 20 minutes.',
              'Blend it, and serve it with the crackers.',
            ],
            ingredients: [
              grams('Fresh leek', 180),
              grams('Potatoes', 200),
              grams('Butter', 10),
              grams('Vegetable stock', 350),
              { ingredient: crackers, unit: 'number_of_items', amount: 2 },
            ],
          },
          'user.nutrition-meal-sunday-leek-soup',
        ),
        mealFromInput(
          {
            name: "Maya's Cinnamon Skyr",
            timeSlot: 'Snacks and Desserts',
            imageUrl: cover({
              shape: 'dish',
              gradient: 'blush',
              figure: 'custard',
              beside: ['red-apple'],
            }),
            preparationTime: 5,
            cookingTime: 0,
            servingSize: 1,
            dietTypeId: '2',
            calorieRangeId: '2',
            methodSteps: ['Grate the apple into the skyr.', 'Top it with cinnamon and walnuts.'],
            ingredients: [
              grams('Skyr', 150),
              grams('Fresh apple', 80),
              grams('Ground cinnamon', 1),
              grams('Walnuts', 8),
            ],
          },
          'user.nutrition-meal-cinnamon-skyr',
        ),
      ],
    ],
  ]);
