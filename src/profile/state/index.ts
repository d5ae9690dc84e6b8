/*
 * Gathers the profile reducers under their keys in the store.
 */
import { progressReducer } from './progress';

export const profileSlices = {
  progress: progressReducer,
};
