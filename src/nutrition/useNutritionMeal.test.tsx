/*
 * Tests `useNutritionMeal` and `useMealPlans` together, with the real store and a local backend. A
 * small host component calls both hooks and puts their results into `shown` and `plan`, which the
 * tests read after each `act`. The tests share one store, and nothing resets it between them. The
 * last one signs in as another member, so its place at the end matters.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import { dayText } from '@/helpers/dates';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { fetchMeal } from './api/fetchMeal';
import { useMealPlans } from './useMealPlans';
import { useNutritionMeal } from './useNutritionMeal';

const { create } = require('react-test-renderer');
// Tells React that updates are wrapped in `act`. Without it React warns about each of them.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/haptics', () => ({ mediumHapticFeedback: jest.fn() }));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
// The backend has to run before the sign-in, which is sent to it.
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('second@example.com');
});
afterAll(() => backend.close());

/**
 * Assigned anew with each render. Read it after `act` has ended, because a result taken out
 * earlier keeps the old values and functions.
 */
let shown: ReturnType<typeof useNutritionMeal>;
let plan: ReturnType<typeof useMealPlans>;
const navigate = jest.fn();
/**
 * Holds only the two functions that these tests provide, hence the cast.
 */
const navigation = { navigate, getState: () => ({ routes: [] }) } as unknown as Navigation;
function Host({ meal }: { meal?: NutritionMeal }) {
  shown = useNutritionMeal(meal, navigation, true);
  plan = useMealPlans();
  return null;
}
const host = (meal?: NutritionMeal) => (
  <Provider store={store}>
    <Host meal={meal} />
  </Provider>
);
const fetched = async (name: string) =>
  (await fetchMeal(`nutrition-meal-${name}`)) as NutritionMeal;

test('a chosen version outlasts the heart, and is what gets planned', async () => {
  const curry = await fetched('green-curry-with-tofu');
  await act(async () => create(host(curry)));
  // Skips the first entry and takes the second, so that the choice differs from what is shown at
  // the start.
  const [, lighter] = shown.selectableCalorieRanges;
  if (!lighter) throw new Error('There is one version');

  act(() => shown.onMoreMealAction());
  act(() => shown.onCalorieOptionChanged(lighter));
  // Choosing a version closes the menu that was opened two steps before.
  expect(shown.showMealMoreAction).toBe(false);
  await act(() => shown.toggleFavourite());
  expect(shown).toMatchObject({
    favourite: true,
    selectedCalorieOption: lighter,
    selectedCommonMealData: { totalCalories: lighter.calories },
  });

  // Read after the heart was toggled, so the request below also proves that the choice has lasted.
  const { variationId } = shown.selectedCalorieOption ?? {};
  await act(() => plan.addMealToPlan([dayText(Date.now())], { ...curry, variationId }));
  const sent = (await backend.requests()).find(
    ({ operation }) => operation === 'addMealDataToPlan',
  );
  // The request names the recipe by its own id and the version separately.
  expect(sent?.body).toMatchObject({
    variables: { mealData: { id: curry.id, variationId: lighter.variationId } },
  });
});

test('a row follows the meal that it is given', async () => {
  const [curry, paella] = [await fetched('green-curry-with-tofu'), await fetched('one-pan-paella')];
  const heavier = curry.variations?.[1];
  let row: { update: (element: object) => void } | undefined;
  // Starts as a planned row does, with a slot and a variation of its own.
  await act(async () => {
    row = create(host({ ...curry, timeSlot: 'lunch', variationId: heavier?.id }));
  });
  expect(shown.selectedCommonMealData).toMatchObject({
    totalCalories: heavier?.totalCalories,
    timeSlot: 'lunch',
  });
  // The first step is the same recipe without a variation, so the calories must fall back to its
  // own although the id is unchanged. Then come another recipe and no meal at all, for which
  // undefined is expected.
  for (const meal of [curry, paella, undefined]) {
    act(() => row?.update(host(meal)));
    expect(shown.meal?.name).toBe(meal?.name);
    expect(shown.selectedCommonMealData?.totalCalories).toBe(meal?.totalCalories);
  }
});

test('a dinner of her own that she has planned for lunch is edited as a dinner', async () => {
  await signInMember();
  const soup = (await fetchMeal('user.nutrition-meal-sunday-leek-soup')) as NutritionMeal;
  await act(async () => create(host({ ...soup, timeSlot: 'lunch' })));
  // Her own recipes arrive after the render. The planned copy says only lunch, so the dinner slot
  // has to come from them, and the test waits in steps of 20 ms.
  while (!store.getState().nutrition.userCreatedMealsFetched) {
    await act(() => new Promise<void>((done) => setTimeout(done, 20)));
  }
  act(() => shown.onEditMeal('2026-12-25'));
  // Both slots are passed on: the one that the recipe is written for inside the meal, and the
  // planned one beside it.
  expect(navigate).toHaveBeenCalledWith(
    'CyorScreen',
    expect.objectContaining({
      meal: expect.objectContaining({ timeSlot: 'Dinner' }),
      timeSlot: 'lunch',
    }),
  );
});
