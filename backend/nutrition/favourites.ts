import type { Context } from 'hono';
import { type Env, signedIn } from '../feature';

type Asked = { mealId: string };

export const firstFavouriteMeals = () => new Map<number, string[]>([[1204, ['chickpea-curry']]]);

/** The meals, with the hearts of the member who asks. */
export function mealsFor(c: Context<Env>) {
  const { meals, favouriteMeals } = c.var.data;
  const hers = favouriteMeals.get(signedIn(c).id) ?? [];
  return meals.map((meal) => ({ ...meal, isFavourite: hers.includes(meal.id) }));
}

function mark(c: Context<Env>, mealId: string, isFavourite: boolean) {
  const { meals, favouriteMeals } = c.var.data;
  const { id } = signedIn(c);
  const others = (favouriteMeals.get(id) ?? []).filter((other) => other !== mealId);
  const isKnown = meals.some((meal) => meal.id === mealId);
  if (isKnown) favouriteMeals.set(id, isFavourite ? [...others, mealId] : others);
  return { itemId: mealId, success: isKnown, message: null };
}

export const favourites = {
  meal: ({ mealId }: Asked, c: Context<Env>) => mealsFor(c).find(({ id }) => id === mealId) ?? null,
  favouriteMeals: (_: never, c: Context<Env>) => mealsFor(c).filter((meal) => meal.isFavourite),
  favouriteMeal: ({ mealId }: Asked, c: Context<Env>) => mark(c, mealId, true),
  unfavouriteMeal: ({ mealId }: Asked, c: Context<Env>) => mark(c, mealId, false),
};
