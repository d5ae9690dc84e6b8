/*
 * Keeps the fetched progress photos and defines the actions that store the list, replace one entry
 * or drop one. Storing sorts the photos by date; the other two find their entry by key and leave
 * the state alone while nothing has been fetched.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  DELETE_PROGRESS_ITEM,
  STORE_PROGRESS_ITEMS,
  UPDATE_PROGRESS_ITEM,
} from '@/store/actionTypes';

/** A progress photo. */
export type ProgressItem = {
  /** Address of the photo; missing when it never came to the server. */
  url: string | null;
  /**
   * What the reducer matches entries by; metadata.id plays no part in that.
   */
  key: number;
  metadata: {
    id: number;
    photo: string | null;
    created_at: string;
    /** In seconds. */
    date: number;
    weight_value: number | string | null;
    weight_unit: 'kg' | 'lb';
    notes: string;
  };
};

export type Progress = {
  /** Newest first; null until they have been fetched. */
  progressItems: ProgressItem[] | null;
};

export const storeProgressItems = (progressItems: ProgressItem[]) =>
  ({ type: STORE_PROGRESS_ITEMS, progressItems }) as const;
export const progressItemUpdated = (progressItem: ProgressItem) =>
  ({ type: UPDATE_PROGRESS_ITEM, progressItem }) as const;
export const progressItemDeleted = (progressItem: ProgressItem) =>
  ({ type: DELETE_PROGRESS_ITEM, progressItem }) as const;

const initialState: Progress = { progressItems: null };

export const progressReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      STORE_PROGRESS_ITEMS,
      (state, { progressItems }: ReturnType<typeof storeProgressItems>) => {
        // Copied first, because sort works in place and would change the array inside the action.
        // For dates 100 and 200 the comparison gives 200 - 100 = 100, which is positive and puts
        // 200 first.
        state.progressItems = [...progressItems].sort(
          (a, b) => Number(b.metadata.date) - Number(a.metadata.date),
        );
      },
    )
    .addCase(
      UPDATE_PROGRESS_ITEM,
      ({ progressItems }, { progressItem }: ReturnType<typeof progressItemUpdated>) => {
        // Becomes -1 for a list not yet fetched as well as for an unknown key, and neither is
        // spliced: splice would take -1 as the last entry.
        const place = progressItems?.findIndex(({ key }) => key === progressItem.key) ?? -1;
        if (place >= 0) progressItems?.splice(place, 1, progressItem);
      },
    )
    .addCase(
      DELETE_PROGRESS_ITEM,
      (state, { progressItem }: ReturnType<typeof progressItemDeleted>) => {
        // Null has to stay null, since an empty list would mean that they were fetched and there
        // are none.
        if (!state.progressItems) return;
        state.progressItems = state.progressItems.filter(({ key }) => key !== progressItem.key);
      },
    );
});
