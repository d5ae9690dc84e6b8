import { configureStore } from '@reduxjs/toolkit';
import { connectAppState } from '@/services/appState';
import { rootReducer } from './rootReducer';

export const store = configureStore({ reducer: rootReducer });

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;

connectAppState(store);
