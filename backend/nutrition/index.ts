/*
 * Joins the nutrition resolvers, their types and the older REST routes into one feature. The
 * spread groups share one level, so a name used twice would come from the later group.
 */
import type { Context } from 'hono';
import type { Env, Feature } from '../feature';
import { favourites } from './favourites';
import { findMeal } from './meals';
import { olderMeals } from './olderMeals';
import { ownRecipes } from './ownRecipes';
import { mealPlans } from './plan';
import { recipesScreen } from './recipesScreen';
import { search } from './search';
import { settings } from './settings';
import { shoppingList } from './shoppingList';
import { types } from './types';

export const nutrition: Feature = {
  rest: olderMeals,
  types,
  resolvers: {
    Nutrition: {
      // Searches the catalogue's versions and the member's own recipes; otherwise null.
      meal: ({ mealId }: { mealId: string }, c: Context<Env>) => findMeal(c, mealId) ?? null,
      recipesScreen,
      shoppingList,
      ...settings,
      ...favourites,
      ...mealPlans,
      ...ownRecipes,
      ...search,
    },
  },
};
