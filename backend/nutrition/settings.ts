import type { Context } from 'hono';
import { type Env, signedIn } from '../feature';

export const dietTypes = [
  { id: '1', type: 'Standard', description: 'A bit of everything', icon: 'DietStandardIcon' },
  { id: '2', type: 'Vegetarian', description: 'No meat and no fish', icon: 'DietVegetarianIcon' },
  { id: '3', type: 'Vegan', description: 'Nothing from animals', icon: 'DietVeganIcon' },
  { id: '4', type: 'Pescatarian', description: 'Fish, but no meat', icon: 'DietPescatarianIcon' },
];

export const calorieRanges = [
  { id: '1', from: 1400, to: 1800 },
  { id: '2', from: 1801, to: 2200 },
  { id: '3', from: 2300, to: 2600 },
];

const origins = ['plants', 'animals', 'fish', 'meat'];
/** The diet that allows things up to each origin. Each allows what those before it do. */
const dietsByOrigin = ['3', '2', '4', '1'];

/** The strictest diet that allows all of these. */
export const dietFor = (from: readonly string[]) => {
  const furthest = Math.max(...from.map((origin) => origins.indexOf(origin)));
  return findDiet(dietsByOrigin[furthest]);
};

export const findDiet = (wanted?: string | null) =>
  dietTypes.find(({ id }) => id === wanted) ?? null;
export const findRange = (wanted?: string | null) =>
  calorieRanges.find(({ id }) => id === wanted) ?? null;

/** Whether somebody with a diet eats what was written for another one. Without a diet she eats all. */
export const allows = (dietTypeId: string | null | undefined, other: string | undefined) =>
  !dietTypeId || dietsByOrigin.indexOf(other ?? '') <= dietsByOrigin.indexOf(dietTypeId);

export type Choice = { dietTypeId?: string | null; calorieRangeId?: string | null };

/** The member in the middle of a program has chosen; whoever is new has not. */
export const firstChoices = () =>
  new Map<number, Choice>([[1204, { dietTypeId: '2', calorieRangeId: '2' }]]);

export const settings = {
  userNutritionSettings(_: never, c: Context<Env>) {
    const choice = c.var.data.nutritionChoices.get(signedIn(c).id);
    return {
      availableDietTypes: dietTypes,
      availableCalorieRanges: calorieRanges,
      dietType: findDiet(choice?.dietTypeId),
      calorieRange: findRange(choice?.calorieRangeId),
    };
  },

  updateUserNutritionSettings(change: Choice, c: Context<Env>) {
    const { id } = signedIn(c);
    const { nutritionChoices } = c.var.data;
    nutritionChoices.set(id, { ...nutritionChoices.get(id), ...change });
    return { itemId: String(id), success: true, message: null };
  },
};
