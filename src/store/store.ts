import { configureStore } from '@reduxjs/toolkit';
import { keyValueStore } from '@/platform/keyValueStore';
import { connectAppState } from '@/services/appState';
import { forOneMember } from './forOneMember';
import { createPersistor, type PersistConfig } from './persistence/createPersistor';
import { rootReducer } from './rootReducer';

export type { RootState } from './rootReducer';

export const persistConfig: PersistConfig = {
  key: 'root',
  // Half of a state would be worth nothing.
  storage: { ...keyValueStore, setItem: keyValueStore.keepItem },
  slices: ['exercises', 'offlineData', 'circuitInProgress'],
};

/** What a start of the app makes. A test restarts the app by calling it again. */
export function createStore(config = persistConfig) {
  const store = configureStore({
    reducer: rootReducer,
    // These look through the whole state after every action, which the player cannot afford.
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false }).prepend(forOneMember),
  });
  connectAppState(store);
  return { store, persistor: createPersistor(store, config) };
}

export const { store, persistor } = createStore();
export type AppDispatch = typeof store.dispatch;
