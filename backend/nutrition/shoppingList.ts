/*
 * Adds up the ingredients of the planned meals between two days, grouped by shelf in the order of
 * the larder, with empty shelves left out.
 */
import type { Context } from 'hono';
import type { Env } from '../feature';
import { larder } from './larder';
import { plannedDays, planOf } from './plan';

type Item = { name: string; unit: string; value: number };

/** One serving of everything planned between two moments, by the shelves of a shop. */
export function shoppingList(
  { dateFrom, dateTo }: { dateFrom: string; dateTo: string },
  c: Context<Env>,
) {
  const groups = new Map<string, Map<string, Item>>(
    [...Object.keys(larder), 'Your own'].map((group) => [group, new Map()]),
  );
  const days = plannedDays(planOf(c), dateInUtc(dateFrom), dateInUtc(dateTo));
  for (const meal of days.flatMap(({ meals }) => meals)) {
    // Without a matching variation, the meal itself counts.
    const eaten = meal.variations.find(({ id }) => id === meal.variationId) ?? meal;
    for (const { ingredient, unit, amount } of eaten.ingredients) {
      const items = groups.get(ingredient.group ?? '') ?? groups.get('Your own');
      // The unit is part of the key, so an apple counted in pieces and one in grams stay two
      // items.
      const key = `${ingredient.id} ${unit}`;
      const value = (items?.get(key)?.value ?? 0) + amount;
      items?.set(key, { name: ingredient.name, unit, value });
    }
  }
  return [...groups]
    .filter(([, items]) => items.size > 0)
    .map(([name, items]) => ({ name, items: [...items.values()] }));
}

/**
 * The UTC day can differ from the local one: 2025-03-01T23:30-02:00 gives 2025-03-02.
 */
const dateInUtc = (moment: string) => new Date(moment).toISOString().slice(0, 10);
