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
