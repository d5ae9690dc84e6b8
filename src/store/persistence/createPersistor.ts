import type { Store } from '@reduxjs/toolkit';
import { Analytics } from '@/services/analytics/Analytics';
import { REHYDRATE_COMPLETE } from '../actionTypes';
import { type RootState, restoreSlices } from '../rootReducer';
import { SavedState, type Storage } from './SavedState';

/** In milliseconds. What changes within this time is written together. */
const WAIT = 250;

/** Nobody knows how long the app lives in these states. */
const IN_BACKGROUND: (string | null)[] = ['background', 'inactive'];

export type PersistConfig = {
  /** The rows on the device are named after it. */
  key: string;
  storage: Storage;
  /** The slices that outlive a restart. */
  slices: (keyof RootState)[];
};

export const rehydrateComplete = () => ({ type: REHYDRATE_COMPLETE }) as const;

/** Brings back what the last run of the app saved, and saves every change from then on. */
export function createPersistor(store: Store<RootState>, { key, storage, slices }: PersistConfig) {
  const savedState = new SavedState(key, storage);
  let written: Partial<RootState> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;

  const restored = savedState.read().then((saved) => {
    written = saved;
    store.dispatch(restoreSlices(saved));
    store.dispatch(rehydrateComplete());
    store.subscribe(saveSoon);
  });
  let lastWrite = restored;

  function saveSoon() {
    if (IN_BACKGROUND.includes(store.getState().general.appState)) flush();
    else timer ??= setTimeout(flush, WAIT);
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    lastWrite = lastWrite.then(write);
    return lastWrite;
  }

  async function write() {
    const state = store.getState();
    if (slices.every((slice) => state[slice] === written[slice])) return;
    try {
      const member = memberOf(written);
      if (member && member !== memberOf(state)) await savedState.erase();
      await savedState.write(Object.fromEntries(slices.map((slice) => [slice, state[slice]])));
      written = state;
    } catch (error) {
      // The next change brings the next attempt.
      Analytics.trackError('ERROR_SAVING_STATE', error);
    }
  }

  return {
    /** Resolves when the store holds what was saved. */
    restored,
    /** Saves without waiting; resolves when everything up to now is on the device. */
    flush,
  };
}

const memberOf = ({ offlineData }: Partial<RootState>) => offlineData?.profileData?.id;
