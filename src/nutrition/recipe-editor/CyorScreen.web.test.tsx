/*
 * Opens a recipe of 30 steps in the editor and drives it through the store and the back button. It
 * checks that a letter draws one step again, and that going back is immediate before a change and
 * asks after one. The mocked input notes its label at each render, which is how the drawing is
 * counted.
 */
import { act } from 'react';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { onMethodChanged } from '../state/cyor/recipe';
import { CyorScreen } from './CyorScreen';

/**
 * Jest lifts the mocks above the imports, and their factories may use an outer variable like this
 * one because its name begins with `mock`.
 */
const mockDrawn: string[] = [];
jest.mock('@/design/BaseTextInput', () => {
  const { BaseTextInput } = jest.requireActual('@/design/BaseTextInput');
  return {
    BaseTextInput: (props: { 'aria-label': string }) => {
      mockDrawn.push(props['aria-label']);
      return BaseTextInput(props);
    },
  };
});
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
const { alert } = jest.requireMock('@/platform/alert');

const methodSteps = Array.from({ length: 30 }, (_, order) => `Stir for the ${order + 1}. time`);
const meal = { id: 'nutrition-meal-1', name: 'Risotto', methodSteps } as NutritionMeal;

test('of 30 steps a letter draws one again; from then on she is asked before it is lost', async () => {
  const { page, navigation, leave } = await showScreen(CyorScreen, { editRecipe: true, meal });
  expect(page.querySelector<HTMLInputElement>('[aria-label="Recipe Name"]')?.value).toBe(
    'Risotto Copy',
  );
  const back = page.querySelector<HTMLElement>('[aria-label=Back]');
  await act(async () => back?.click());
  expect(navigation.pop).toHaveBeenCalledTimes(1);

  await act(async () => store.dispatch(onMethodChanged(6, 'Stir')));
  expect(navigation.setParams).toHaveBeenCalledWith({ isEdited: true });
  // The first change also sets isEdited, so the log is emptied before the letter that is measured.
  // Order 6 is labelled 'Step 7'.
  mockDrawn.length = 0;
  await act(async () => store.dispatch(onMethodChanged(6, 'Stir l')));
  expect(mockDrawn).toEqual(['Step 7']);

  await act(async () => back?.click());
  // Still 1, since the second press asked and did not pop.
  expect(navigation.pop).toHaveBeenCalledTimes(1);
  expect(alert.mock.lastCall[0]).toBe('Are You Sure?');
  leave();
  // Once the screen is gone, so is the recipe in the store.
  expect(store.getState().cyor.mealRecipe.name).toBeUndefined();
});
