import type { UnknownAction } from '@reduxjs/toolkit';
import { ADD_FAVOURITE_MEAL, REMOVE_FAVOURITE_MEAL } from '@/store/actionTypes';
import type { LegacyMealPlanMeal } from './LegacyMealPlanMeal';

// Hearts of the REST API. The slices that hold its meals follow them.

/** The meal in the entry counts: it may stand in others too. */
export type HeartedMeal = Partial<LegacyMealPlanMeal> & Pick<LegacyMealPlanMeal, 'meal'>;

export const storeLegacyFavourite = (meal: HeartedMeal, isFavourite: boolean) =>
  ({ type: isFavourite ? ADD_FAVOURITE_MEAL : REMOVE_FAVOURITE_MEAL, meal }) as const;

type LegacyFavourite = ReturnType<typeof storeLegacyFavourite>;

export const isLegacyFavourite = (action: UnknownAction): action is LegacyFavourite =>
  action.type === ADD_FAVOURITE_MEAL || action.type === REMOVE_FAVOURITE_MEAL;

/** Marks every entry of the meal, and the meal in it. */
export function markFavourite(
  entries: readonly Partial<Pick<LegacyMealPlanMeal, 'meal' | 'favourite'>>[],
  { type, meal: { meal } }: LegacyFavourite,
) {
  const favourite = type === ADD_FAVOURITE_MEAL;
  for (const entry of entries) {
    if (entry.meal?.id === meal.id)
      Object.assign(entry, { favourite, meal: { ...entry.meal, favourite } });
  }
}
