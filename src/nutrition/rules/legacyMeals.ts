import { toLower } from '@/helpers/texts';
import type { LegacyMealPlanMeal } from '../state/LegacyMealPlanMeal';

type Entry = Pick<LegacyMealPlanMeal, 'meal'>;

/** The entries whose meal has the text in its name; all of them without one. */
export const mealsNamed = <Item extends Entry>(entries: readonly Item[], text?: string | null) =>
  entries.filter(({ meal }) => toLower(meal.name).includes(toLower(text)));

/** By name. Capitals come first, as on the server. */
export const sortedByMeal = <Item extends Entry>(entries: readonly Item[]) =>
  [...entries].sort(
    (a, b) => Number(a.meal.name > b.meal.name) - Number(a.meal.name < b.meal.name),
  );
