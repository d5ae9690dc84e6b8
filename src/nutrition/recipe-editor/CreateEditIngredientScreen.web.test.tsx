import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { CreateEditIngredientScreen } from './CreateEditIngredientScreen';

test('a field for a value takes nothing that would be saved as 0', async () => {
  const { page, leave } = await showScreen(CreateEditIngredientScreen, { edit: false });
  const field = page.querySelector<HTMLInputElement>('[aria-label=Calories]');
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
  const type = (text: string) =>
    act(async () => {
      set?.call(field, text);
      field?.dispatchEvent(new Event('input', { bubbles: true }));
    });

  for (const text of ['90,5', '90 kcal', '1,200.5']) await type(text);
  expect(store.getState().userIngredient.ingredient.calories).toBe('90.5');
  expect(field?.value).toBe('90.5');
  await type(',5');
  expect(store.getState().userIngredient.ingredient.calories).toBe('0.5');
  leave();
});
