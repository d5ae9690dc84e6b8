/*
 * Filters the catalogue or the ingredients, then cuts one page from the result. The member's own
 * entries pass the text filter, and for meals the time slot, but not the diet or calorie filter.
 * They are returned whole, outside the page counts.
 */
import type { Context } from 'hono';
import type { Env } from '../feature';
import { ingredients } from './ingredients';
import { catalogue, inRange, ownMealsOf } from './meals';
import { ownIngredientsOf } from './ownRecipes';
import { allows } from './settings';
import { slotOf } from './timeSlots';

type Paged = { pageSize?: number; pageNumber?: number; searchQuery?: string | null };
type MealsAsked = Paged & {
  dietTypeId?: string | null;
  timeSlot?: string | null;
  calorieRangeId?: string | null;
};

/**
 * Ignores case and outer spaces in the query: ' LEEK ' finds 'Fresh leek'.
 */
const holds =
  ({ searchQuery }: Paged) =>
  ({ name }: { name: string }) =>
    name.toLowerCase().includes(searchQuery?.trim().toLowerCase() ?? '');

function paged<Item>(all: readonly Item[], { searchQuery = '', ...asked }: Paged) {
  // Pages count from 1. With 23 matches and the default size, totalPages is 3, and page 3 is
  // slice(20, 30), which holds the last three.
  const { pageSize = 10, pageNumber = 1 } = asked;
  const totalPages = Math.ceil(all.length / pageSize);
  return {
    page: all.slice((pageNumber - 1) * pageSize, pageNumber * pageSize),
    pagingInfo: { pageSize, pageNumber, searchQuery, totalPages },
  };
}

/** What is the member's own comes with every page. */
export const search = {
  searchMeals(asked: MealsAsked, c: Context<Env>) {
    const { dietTypeId, timeSlot, calorieRangeId } = asked;
    // Both slots go through slotOf, so they are compared in one form.
    const matches = (meal: { name: string; timeSlot?: string | null }) =>
      holds(asked)(meal) && (!timeSlot || slotOf(meal) === slotOf({ timeSlot }));
    const found = inRange(catalogue, calorieRangeId).filter(
      (meal) => matches(meal) && allows(dietTypeId, meal.dietType?.id),
    );
    const { page, pagingInfo } = paged(found, asked);
    return { meals: page, userMeals: ownMealsOf(c).filter(matches), pagingInfo };
  },

  getIngredients(asked: Paged, c: Context<Env>) {
    const { page, pagingInfo } = paged(ingredients.filter(holds(asked)), asked);
    return {
      ingredients: page,
      userIngredients: ownIngredientsOf(c).filter(holds(asked)),
      pagingInfo,
    };
  },
};
