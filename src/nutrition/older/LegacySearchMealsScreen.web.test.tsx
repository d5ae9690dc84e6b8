import { act } from 'react';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { api } from '@/services/api/clients';
import { type HandedOver, handOver, takeOver } from '@/shell/navigation/handOver';
import { showScreen } from '@/testing/showScreen';
import { LegacySearchMealsScreen } from './LegacySearchMealsScreen';

test('the screen below gets the meal that she chooses, in the list or on its own page', async () => {
  jest.useFakeTimers();
  // Some are for no time of the day.
  const entry = { id: 7, time_slot: null, meal: { id: 3, name: 'Berry Bowl' } };
  jest.spyOn(api, 'fetch').mockResolvedValue([null, { data: [entry] }] as never);
  const chosen = jest.fn();
  const { page, navigation } = await showScreen(LegacySearchMealsScreen, {
    showAddButton: true,
    onSelectionMade: handOver(chosen),
  });
  await act(async () => jest.advanceTimersByTimeAsync(600));
  const [row, add] = [...page.querySelectorAll('button')].slice(-2);

  act(() => add?.click());
  expect(chosen).toHaveBeenLastCalledWith(entry, undefined);
  expect(navigation.pop).toHaveBeenCalledTimes(1);

  act(() => row?.click());
  const [route, { onAddToPlan }] = navigation.push.mock.lastCall as [
    string,
    { onAddToPlan: HandedOver<(adjusted: Partial<NutritionMeal>) => void> },
  ];
  expect(route).toBe('Meal');
  const adjusted = { servingSize: 2 };
  takeOver(onAddToPlan)?.(adjusted);
  expect(chosen).toHaveBeenLastCalledWith(entry, adjusted);
  expect(navigation.pop).toHaveBeenCalledTimes(2);
});
