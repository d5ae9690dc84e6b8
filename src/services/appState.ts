import type { AppDispatch, RootState } from '@/store/store';

type SharedState = { getState: () => RootState; dispatch: AppDispatch };

let connected: SharedState | undefined;

/** The store hands itself over when it is made; services read it here, so neither imports the other. */
export const connectAppState = (store: SharedState) => {
  connected = store;
};

export const appState = (): SharedState => {
  if (!connected) throw new Error('The store is not made yet');
  return connected;
};
