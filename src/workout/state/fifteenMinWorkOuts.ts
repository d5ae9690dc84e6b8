import { createReducer } from '@reduxjs/toolkit';

export type FifteenMinWorkOuts = { fifteenMinsWorkOuts: object[] };

const initialState: FifteenMinWorkOuts = { fifteenMinsWorkOuts: [] };

export const fifteenMinWorkOutsReducer = createReducer(initialState, () => {});
