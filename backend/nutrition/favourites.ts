/*
 * Keeps each member's favourite meals as a list of ids and resolves them to meals. Both changes go
 * through mark, which answers with changed.
 */
import type { Context } from 'hono';
import { type Env, signedIn } from '../feature';
import { changed } from './changed';
import { findMeal } from './meals';

type Asked = { mealId: string };

/** By member; ids of meals. */
export const firstFavouriteMeals = () =>
  new Map<number, string[]>([
    [
      1204,
      [
        'nutrition-meal-chickpea-and-spinach-curry',
        'nutrition-meal-oat-pancakes',
        'nutrition-meal-green-goodness',
        'nutrition-meal-banana-ice-cream',
      ],
    ],
  ]);

function mark(c: Context<Env>, mealId: string, isFavourite: boolean) {
  const { favouriteMeals } = c.var.data;
  const { id } = signedIn(c);
  // The id is taken out first in either case, so marking a meal twice keeps one entry, moved to
  // the end.
  const others = (favouriteMeals.get(id) ?? []).filter((other) => other !== mealId);
  const isKnown = findMeal(c, mealId) !== undefined;
  // An unknown meal leaves the list untouched and answers success false.
  if (isKnown) favouriteMeals.set(id, isFavourite ? [...others, mealId] : others);
  return changed(mealId, isKnown);
}

export const favourites = {
  // Ids that findMeal no longer finds are left out.
  favouriteMeals: (_: never, c: Context<Env>) =>
    (c.var.data.favouriteMeals.get(signedIn(c).id) ?? []).flatMap((id) => findMeal(c, id) ?? []),
  favouriteMeal: ({ mealId }: Asked, c: Context<Env>) => mark(c, mealId, true),
  unfavouriteMeal: ({ mealId }: Asked, c: Context<Env>) => mark(c, mealId, false),
};
