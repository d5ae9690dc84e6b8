import { createReducer } from '@reduxjs/toolkit';

const ADD_TO_ACTION_QUEUE = 'ADD_TO_ACTION_QUEUE';
const REMOVE_FROM_QUEUE = 'REMOVE_FROM_QUEUE';

/** Plain data: the queue outlives a restart. */
type Entry = object;

export const addToActionQueue = (entry: Entry) =>
  ({ type: ADD_TO_ACTION_QUEUE, data: entry }) as const;
export const removeFromQueue = (entry: Entry) =>
  ({ type: REMOVE_FROM_QUEUE, data: entry }) as const;

const initialState: Entry[] = [];

/** What is still to be done, oldest first. */
export const actionsQueueReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(ADD_TO_ACTION_QUEUE, (queue, { data }: ReturnType<typeof addToActionQueue>) => {
      queue.push(data);
    })
    .addCase(REMOVE_FROM_QUEUE, (queue, { data }: ReturnType<typeof removeFromQueue>) => {
      // After a restart an entry is a copy of itself.
      const text = JSON.stringify(data);
      return queue.filter((entry) => JSON.stringify(entry) !== text);
    });
});
