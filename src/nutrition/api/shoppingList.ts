import { dayText } from '@/helpers/dates';
import type { AppDispatch } from '@/store/store';
import { setShoppingListLoading, storeShoppingList } from '../state/meals';
import { fetchShoppingList } from './fetchShoppingList';

let loads = 0;

/** Loads what the plan needs between two moments. A list that is there stays when it fails. */
export const getShoppingList =
  ({ startDate, endDate }: { startDate: Date | string; endDate: Date | string }) =>
  async (dispatch: AppDispatch) => {
    loads += 1;
    const load = loads;
    dispatch(setShoppingListLoading(true));
    const groups = await fetchShoppingList(startDate, endDate);
    // A later load has taken its place.
    if (load !== loads) return;
    if (groups) dispatch(storeShoppingList(groups, dayText(startDate)));
    dispatch(setShoppingListLoading(false, !groups));
  };
