import type { Store } from '@reduxjs/toolkit';
import { Analytics } from '@/services/analytics/Analytics';
import { REHYDRATE_COMPLETE } from '../actionTypes';
import { ownerOfDevice } from '../offlineData/owner';
import { type RootState, restoreSlices } from '../rootReducer';
import { overDefaults } from './overDefaults';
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
  const ofSlices = (state: RootState): Partial<RootState> =>
    Object.fromEntries(slices.map((slice) => [slice, state[slice]]));
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let finished: unknown[] = [];
  let isRefused = false;

  const restored = restore();
  let lastWrite: Promise<unknown> = restored;

  async function restore() {
    const defaults = ofSlices(store.getState());
    const bringBack = (state: Partial<RootState>) => {
      store.dispatch(restoreSlices(state));
      store.dispatch(rehydrateComplete());
    };
    try {
      const damaged: string[] = [];
      const tellDamage = (place: string) => damaged.push(place);
      const saved = await savedState.read(tellDamage);
      const state = overDefaults(defaults, saved, tellDamage);
      if (damaged.length) Analytics.trackError('ERROR_RESTORING_STATE', { damaged });
      bringBack(state as Partial<RootState>);
    } catch (error) {
      Analytics.trackError('ERROR_RESTORING_STATE', error);
      bringBack(defaults);
    }
    written = store.getState();
    store.subscribe(saveSoon);
  }

  function saveSoon() {
    const { general, offlineData } = store.getState();
    const before = finished;
    finished = whatSheFinished(offlineData);
    const hasFinished = finished.some((part, i) => part !== before[i]);
    if (hasFinished || IN_BACKGROUND.includes(general.appState)) flush();
    else timer ??= setTimeout(flush, WAIT);
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    return afterLastWrite(write);
  }

  function afterLastWrite(use: () => Promise<boolean>) {
    const ownWrite = lastWrite.then(use).catch(() => false);
    lastWrite = ownWrite;
    return ownWrite;
  }

  async function write() {
    const state = store.getState();
    if (slices.every((slice) => state[slice] === written[slice])) return true;
    try {
      const isWritten = await savedState.write(
        ofSlices(state),
        membersOf(state) !== membersOf(written),
      );
      if (isWritten) written = state;
      isRefused = false;
      return isWritten;
    } catch (error) {
      // The next change brings the next attempt. A browser may refuse them all, which is told once.
      if (!isRefused) Analytics.trackError('ERROR_SAVING_STATE', error);
      isRefused = true;
      return false;
    }
  }

  return {
    /** Resolves when the store holds what was saved. */
    restored,
    /** Saves without waiting. Gives whether everything up to now is on the device. */
    flush,
    /** Whether the device has room for a workout, and for what she does later. */
    hasRoom: () => afterLastWrite(() => savedState.hasRoom(ofSlices(store.getState()))),
  };
}

/** The app can crash at any time, but no workout is lost. */
const whatSheFinished = ({
  savedSessions,
  circuitGuideCompletedOffline,
  workoutSession,
  finishedChallenges,
  hasFinishedProgram,
}: RootState['offlineData']) => [
  savedSessions,
  circuitGuideCompletedOffline,
  workoutSession,
  finishedChallenges,
  hasFinishedProgram,
];

/** Who is signed in, and who was last. */
const membersOf = ({ offlineData }: RootState) =>
  [offlineData.profileData.id, ownerOfDevice(offlineData)].join();
