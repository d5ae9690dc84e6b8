import { createReducer } from '@reduxjs/toolkit';

export type Meals = {
  mealsData: object[];
  meals: object[];
  mealSearchResults: object[];
  shoppingList: { data?: object[] | null; isLoading: boolean };
};

const initialState: Meals = {
  mealsData: [],
  meals: [],
  mealSearchResults: [],
  shoppingList: { isLoading: false },
};

export const mealsReducer = createReducer(initialState, () => {});
