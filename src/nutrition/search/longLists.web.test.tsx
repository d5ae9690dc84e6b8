import { act } from 'react';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { MyRecipeBookScreen } from '../recipe-book/MyRecipeBookScreen';
import { storeNutritionSettings } from '../state/nutritionSettings';
import { SearchMealsScreen } from './SearchMealsScreen';

const mockDrawn: string[] = [];
jest.mock('../parts/FoundMeal', () => {
  const { FoundMeal } = jest.requireActual('../parts/FoundMeal');
  return {
    FoundMeal: (props: { meal: NutritionMeal }) => {
      mockDrawn.push(props.meal.id);
      return FoundMeal(props);
    },
  };
});

const mockMeals = Array.from({ length: 200 }, (_, number) => ({
  id: `user.${number}`,
  name: `Soup ${number}`,
}));
const mockAnswers: Record<string, unknown> = {
  searchMeals: { meals: mockMeals },
  userCreatedMeals: mockMeals,
  favouriteMeals: [],
  favouriteMeal: { success: true },
};
jest.mock('@/services/api/sendGraphql', () => ({
  sendGraphql: async () => [null, { data: { Nutrition: mockAnswers } }],
}));

beforeAll(() => {
  store.dispatch(storeNutritionSettings({ dietType: { id: '1', type: 'Vegan' } }));
});

test('a letter in the search field draws none of the recipes again', async () => {
  const { page, leave } = await showScreen(SearchMealsScreen, undefined);
  const field = page.querySelector<HTMLInputElement>('input');
  expect(mockDrawn).toContain('user.0');
  mockDrawn.length = 0;

  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
  await act(async () => {
    set?.call(field, 's');
    field?.dispatchEvent(new Event('input', { bubbles: true }));
  });
  expect(field?.value).toBe('s');
  expect(mockDrawn).toEqual([]);
  leave();
});

test('a heart in the recipe book draws its own recipe again', async () => {
  const { page, leave } = await showScreen(MyRecipeBookScreen, undefined);
  const press = (name: string) =>
    act(async () => page.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click());
  await press('Customised');
  expect(mockDrawn).toContain('user.0');
  mockDrawn.length = 0;

  await press('Add to favourites');
  expect(page.querySelectorAll('[aria-label="Remove from favourites"]').length).toBeGreaterThan(0);
  // In its own list, and in that of the favourites.
  expect(new Set(mockDrawn)).toEqual(new Set(['user.0']));
  leave();
});
