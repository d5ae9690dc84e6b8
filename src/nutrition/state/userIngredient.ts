import { createReducer } from '@reduxjs/toolkit';

/** The ingredient that the member is describing, field by field as she typed it. */
export type UserIngredient = {
  ingredient: { measureValue: number; measureUnit?: string } & Record<string, unknown>;
  isSaving: boolean;
};

const initialState: UserIngredient = { ingredient: { measureValue: 0 }, isSaving: false };

export const userIngredientReducer = createReducer(initialState, () => {});
