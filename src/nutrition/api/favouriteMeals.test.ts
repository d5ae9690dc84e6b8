import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { getAllFavouriteMeals, loadFavouriteMeals, toggleFavouriteMeal } from './favouriteMeals';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember('second@example.com');
});
afterAll(() => backend.close());

const hers = () => store.getState().nutrition.favouriteMeals?.map(({ id }) => id);
const recipe = (name: string) => ({ id: `nutrition-meal-${name}` }) as NutritionMeal;
const [oats, curry] = [recipe('overnight-oats-with-berries'), recipe('green-curry-with-tofu')];

test('a heart counts at once, and no longer when the server refuses it', async () => {
  await backend.answer({ operation: 'getFavouriteMeals' }, { status: 500 });
  await store.dispatch(loadFavouriteMeals());
  expect(hers()).toBeUndefined();
  expect(store.getState().nutrition).toMatchObject({
    fetchingFavourites: false,
    allFavouriteMealsFetched: false,
  });

  const taken = store.dispatch(toggleFavouriteMeal(oats, false));
  expect(hers()).toEqual([oats.id]);
  expect(await taken).toBe(true);
  await store.dispatch(toggleFavouriteMeal(curry, false));
  await store.dispatch(loadFavouriteMeals());
  expect(hers()).toEqual([oats.id, curry.id]);
  expect(alert).not.toHaveBeenCalled();

  await backend.answer({ operation: 'removeFavouriteMeal' }, { status: 500 });
  const refused = store.dispatch(toggleFavouriteMeal(oats, true));
  expect(hers()).toEqual([curry.id]);
  expect(await refused).toBeUndefined();
  expect(hers()).toEqual([curry.id, oats.id]);
  expect(alert).toHaveBeenCalledTimes(1);
});

describe('hearts that she presses quickly', () => {
  const paella = recipe('one-pan-paella');
  const press = (isOn: boolean) => store.dispatch(toggleFavouriteMeal(paella, !isOn));
  /** Here, and on the server. */
  const isFavourite = async () => {
    while (store.getState().nutrition.fetchingFavourites) await new Promise(setImmediate);
    const onServer = await getAllFavouriteMeals();
    return [hers(), onServer?.map(({ id }) => id)].map((ids) => ids?.includes(paella.id));
  };

  test.each([
    ['on and off, the first request late', { delayMs: 100 }, [true, false], false],
    [
      'on, off and on, the first refused late',
      { delayMs: 100, status: 500 },
      [true, false, true],
      true,
    ],
    ['off and on again, the second lost', { drop: true, times: 2 }, [false, true], false],
  ])('%s', async (_story, answer, presses, isOn) => {
    await backend.answer({ operation: 'addFavouriteMeal' }, answer);
    await Promise.all(presses.map(press));
    expect(await isFavourite()).toEqual([isOn, isOn]);
  });

  test('one that is pressed while the list loads stays', async () => {
    await backend.answer(
      { operation: 'getFavouriteMeals' },
      { body: { data: { Nutrition: { favouriteMeals: [null, curry] } } }, delayMs: 100 },
    );
    const list = store.dispatch(loadFavouriteMeals());
    await press(true);
    await list;
    expect(hers()).toEqual([curry.id, paella.id]);
  });
});
