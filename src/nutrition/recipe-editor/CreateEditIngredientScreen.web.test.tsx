/*
 * Types into the Calories field of the ingredient editor and checks after each text both what the
 * field shows and what the store would give for saving.
 */
import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { userIngredientInput } from '../rules/userIngredientInput';
import { CreateEditIngredientScreen } from './CreateEditIngredientScreen';

test('a field for a value keeps a number as she types it, and takes nothing else', async () => {
  const { page, leave } = await showScreen(CreateEditIngredientScreen, { edit: false });
  const field = page.querySelector<HTMLInputElement>('[aria-label=Calories]');
  // React remembers a value that is set on the element itself and would then drop the input event
  // as no change. The prototype's setter goes round that, so onChange runs.
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
  const type = (text: string) =>
    act(async () => {
      set?.call(field, text);
      field?.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const saved = () => {
    const { ingredient } = store.getState().userIngredient;
    return userIngredientInput({ ...ingredient, measureValue: 1 }).nutritionInformation.calories;
  };

  // The rows build on each other: a refused text leaves the last accepted one standing, so '90
  // kcal' still shows '90,5' and gives 90.5.
  for (const [typed, shown, calories] of [
    ['90,5', '90,5', 90.5],
    ['90 kcal', '90,5', 90.5],
    ['1,200.5', '90,5', 90.5],
    ['.5', '.5', 0.5],
    [',25', ',25', 0.25],
    ['', '', 0],
  ] as const) {
    await type(typed);
    expect([field?.value, saved()]).toEqual([shown, calories]);
  }
  leave();
});
