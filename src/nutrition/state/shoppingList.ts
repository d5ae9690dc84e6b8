/*
 * Keeps what the member does to a week's shopping list: ticks on ingredients and items that she
 * adds herself. These are two separate states, both keyed by week. Ticks go by ingredient name,
 * her own items by an id that is made when the item is added and that later changes have to bring
 * along. A change to an unknown week or id does nothing.
 */
import { createReducer } from '@reduxjs/toolkit';
import { dayText, type Moment } from '@/helpers/dates';
import { uuid } from '@/helpers/uuid';
import {
  STORE_SHOPPING_LIST_CHECKED_ITEMS,
  TOGGLE_LIST_COMPLETE_STATE,
  USER_SHOPPING_LIST_ADD,
  USER_SHOPPING_LIST_CHANGED,
  USER_SHOPPING_LIST_DELETE,
} from '@/store/actionTypes';

/** Something that the member put on her list herself. */
export type UserShoppingListItem = {
  id: string;
  /** Null until she has typed it. */
  text: string | null;
  completed: boolean;
};

/**
 * Both parts are needed, as an id is looked for only in the list of its week. `selectedWeek` must
 * be the very text that the item was added under.
 */
type ItemPlace = { selectedWeek: string; id: string };

export const storeShoppingListCheckedItems = (data: {
  weekStart: Moment;
  /** Of the ingredient. */
  name: string;
  isChecked: boolean;
}) => ({ type: STORE_SHOPPING_LIST_CHECKED_ITEMS, data }) as const;
/**
 * The id is made here because a reducer must give the same result for the same action. The caller
 * can also read it from the action.
 */
export const addShoppingListItem = (selectedWeek: string) =>
  ({ type: USER_SHOPPING_LIST_ADD, payload: { selectedWeek, id: uuid() } }) as const;
export const changeShoppingListItem = (item: ItemPlace & { text: string }) =>
  ({ type: USER_SHOPPING_LIST_CHANGED, payload: item }) as const;
export const toggleShoppingListItem = (item: ItemPlace) =>
  ({ type: TOGGLE_LIST_COMPLETE_STATE, payload: item }) as const;
export const deleteShoppingListItem = (item: ItemPlace) =>
  ({ type: USER_SHOPPING_LIST_DELETE, payload: item }) as const;

const noTicks: Record<string, Record<string, boolean>> = {};

/** The ticked ingredients, by the first day of the week. */
export const checkedShoppingListItemsReducer = createReducer(noTicks, (builder) => {
  builder.addCase(
    STORE_SHOPPING_LIST_CHECKED_ITEMS,
    (weeks, { data }: ReturnType<typeof storeShoppingListCheckedItems>) => {
      const week = dayText(data.weekStart);
      // Spreading a week that is missing gives an empty object, so the first tick needs no setup.
      // Taking a tick away stores false and keeps the name: { Oats: true } becomes { Oats: false
      // }.
      weeks[week] = { ...weeks[week], [data.name]: data.isChecked };
    },
  );
});

const noItems: Record<string, UserShoppingListItem[]> = {};

/** The member's own items, by the week that the list was opened for. */
export const userShoppingListReducer = createReducer(noItems, (builder) => {
  builder
    .addCase(
      USER_SHOPPING_LIST_ADD,
      (weeks, { payload: { selectedWeek, id } }: ReturnType<typeof addShoppingListItem>) => {
        // The list of a week is created with its first item.
        weeks[selectedWeek] ??= [];
        weeks[selectedWeek].push({ id, text: null, completed: false });
      },
    )
    .addCase(
      USER_SHOPPING_LIST_CHANGED,
      (weeks, { payload }: ReturnType<typeof changeShoppingListItem>) => {
        const item = findItem(weeks, payload);
        if (item) item.text = payload.text;
      },
    )
    .addCase(
      TOGGLE_LIST_COMPLETE_STATE,
      (weeks, { payload }: ReturnType<typeof toggleShoppingListItem>) => {
        const item = findItem(weeks, payload);
        // Flips what is held, so sending the action twice brings the item back to where it was.
        if (item) item.completed = !item.completed;
      },
    )
    .addCase(
      USER_SHOPPING_LIST_DELETE,
      (weeks, { payload }: ReturnType<typeof deleteShoppingListItem>) => {
        const items = weeks[payload.selectedWeek];
        // Deleting the last item leaves an empty list under the week, not a missing one.
        if (items) weeks[payload.selectedWeek] = items.filter(({ id }) => id !== payload.id);
      },
    );
});

/**
 * Returns the draft of the item, not a copy, so callers change the state by writing to it.
 * Undefined if the week or the id is unknown.
 */
const findItem = (weeks: typeof noItems, { selectedWeek, id }: ItemPlace) =>
  weeks[selectedWeek]?.find((item) => item.id === id);
