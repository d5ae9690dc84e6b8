import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { clearCyorData } from '../state/cyor/cyorReducer';
import { cyorInitiated, onCyorPropChanged } from '../state/cyor/recipe';
import { saveRecipe } from './saveRecipe';
import { getMealsCreatedByUser } from './userMeals';

jest.mock('@/platform/formFile', () => ({
  formFile: async (_path: string, name: string, type: string) =>
    new File(['photo'], name, { type }),
}));

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  // The forms that its `fetch` takes.
  const { runInThisContext } = jest.requireActual('node:vm');
  Object.assign(globalThis, runInThisContext('({ FormData, File })'));
  await signInMember();
});
beforeEach(() => store.dispatch(clearCyorData()));
afterAll(() => backend.close());

const save = () => store.dispatch(saveRecipe());
const write = (recipe: object) => store.dispatch(cyorInitiated(recipe as NutritionMeal));
const idsOf = async (wanted: string) =>
  (await getMealsCreatedByUser())?.filter(({ name }) => name === wanted).map(({ id }) => id);

test('a changed recipe keeps its id when the answer names none', async () => {
  const id = 'user.nutrition-meal.1';
  write({ id, name: 'Toast', imageUrl: 'http://photo' });
  await backend.answer(
    { operation: 'updateUserMeal' },
    { body: { data: { Nutrition: { updateMeal: { success: true } } } } },
  );
  expect(await save()).toMatchObject({ id, name: 'Toast' });
});

test('her first recipe is saved, though the server has no list for none', async () => {
  write({ name: 'First toast', imageUrl: 'http://photo' });
  await backend.answer(
    { operation: 'getUserCreatedMeals' },
    { body: { data: { Nutrition: { userCreatedMeals: null } } } },
  );
  expect(await save()).toMatchObject({ name: 'First toast' });
});

test('a new recipe is there once although the answer was lost', async () => {
  write({ name: 'Toast', imageUrl: 'file:///toast.jpg' });
  await backend.answer({ operation: 'createUserMeal' }, { lose: true });
  const saved = await save();
  expect(saved?.id).toMatch(/^user\./);
  expect(await idsOf('Toast')).toEqual([saved?.id]);
});

test.each([
  ['with a photo of hers', 'file:///pie.jpg'],
  ['that is a copy', 'http://pie'],
])(
  'one %s is there once, as she wrote it last, when she saves again after the connection broke off',
  async (kind, imageUrl) => {
    const [first, last] = [`Pie ${kind}`, `Apple pie ${kind}`];
    // An earlier copy of the same recipe stays as it is.
    write({ name: first, imageUrl, methodSteps: ['Bake it twice'] });
    const earlier = await save();

    store.dispatch(clearCyorData());
    write({ name: first, imageUrl, methodSteps: ['Bake it'] });
    await backend.answer({ operation: 'createUserMeal' }, { lose: true });
    // Her recipes still come before it is sent.
    await backend.answer({ operation: 'getUserCreatedMeals' }, {});
    await backend.answer({ operation: 'getUserCreatedMeals' }, { drop: true });
    expect(await save()).toBeUndefined();
    store.dispatch(onCyorPropChanged('name', last));
    // The change is sent twice by itself.
    await backend.answer({ operation: 'updateUserMeal' }, { drop: true, times: 2 });
    expect(await save()).toBeUndefined();

    const saved = await save();
    expect(await idsOf(first)).toEqual([earlier?.id]);
    expect(await idsOf(last)).toEqual([saved?.id]);
  },
);

describe('a second copy of a recipe', () => {
  /** Saves one copy and opens another, the same in all. Gives the id of the first. */
  async function copyTwice(name: string) {
    const recipe = { id: 'nutrition-meal.1', name, imageUrl: 'http://soup' };
    write(recipe);
    const first = await save();
    store.dispatch(clearCyorData());
    write(recipe);
    return first?.id;
  }

  test.each([
    ['it does not arrive', 'createUserMeal', { drop: true }],
    ['it is refused', 'createUserMeal', { status: 400 }],
    ['the server fails', 'createUserMeal', { status: 500 }],
    ['her recipes do not come', 'getUserCreatedMeals', { drop: true }],
  ])('is not saved when %s, and the next try spares the first', async (when, operation, answer) => {
    const [name, renamed] = [`Soup when ${when}`, `Stew when ${when}`];
    const first = await copyTwice(name);
    await backend.answer({ operation }, answer);
    expect(await save()).toBeUndefined();

    store.dispatch(onCyorPropChanged('name', renamed));
    const second = await save();
    expect(await idsOf(name)).toEqual([first]);
    expect(await idsOf(renamed)).toEqual([second?.id]);
  });

  test('is told from the first when its answer was lost', async () => {
    const first = await copyTwice('Broth');
    await backend.answer({ operation: 'createUserMeal' }, { lose: true });
    const second = await save();
    expect((await idsOf('Broth'))?.sort()).toEqual([first, second?.id].sort());
  });
});

test('a recipe that she opens while another is saved does not take its place', async () => {
  write({ id: 'nutrition-meal.1', name: 'Curry', imageUrl: 'http://curry' });
  const saving = save();
  write({ id: 'nutrition-meal.2', name: 'Salad', imageUrl: 'http://salad' });
  const curry = await saving;
  await save();
  expect(await idsOf('Curry')).toEqual([curry?.id]);
});
