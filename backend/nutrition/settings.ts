import type { Context } from 'hono';
import { type Env, signedIn } from '../feature';

const dietTypes = [
  { id: '1', type: 'Standard', description: 'A bit of everything', icon: 'DietStandardIcon' },
  { id: '2', type: 'Vegetarian', description: 'No meat and no fish', icon: 'DietVegetarianIcon' },
  { id: '3', type: 'Vegan', description: 'Nothing from animals', icon: 'DietVeganIcon' },
  { id: '4', type: 'Pescatarian', description: 'Fish, but no meat', icon: 'DietPescatarianIcon' },
];

const calorieRanges = [
  { id: '1', from: 1400, to: 1600 },
  { id: '2', from: 1601, to: 1800 },
  { id: '3', from: 1801, to: 2200 },
  { id: '4', from: 2201, to: 2600 },
];

export type Choice = { dietTypeId?: string | null; calorieRangeId?: string | null };

/** The member in the middle of a program has chosen; whoever is new has not. */
export const firstChoices = () =>
  new Map<number, Choice>([[1204, { dietTypeId: '2', calorieRangeId: '3' }]]);

export const settings = {
  userNutritionSettings(_: never, c: Context<Env>) {
    const choice = c.var.data.nutritionChoices.get(signedIn(c).id);
    return {
      availableDietTypes: dietTypes,
      availableCalorieRanges: calorieRanges,
      dietType: dietTypes.find(({ id }) => id === choice?.dietTypeId) ?? null,
      calorieRange: calorieRanges.find(({ id }) => id === choice?.calorieRangeId) ?? null,
    };
  },

  updateUserNutritionSettings(change: Choice, c: Context<Env>) {
    const { id } = signedIn(c);
    const { nutritionChoices } = c.var.data;
    nutritionChoices.set(id, { ...nutritionChoices.get(id), ...change });
    return { itemId: String(id), success: true, message: null };
  },
};
