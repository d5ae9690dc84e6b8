import type { Cover } from '../../media/cover';
import type { FoodName } from '../larder';

type Unit = 'number_of_items' | 'tbsp' | 'tsp' | 'cups';

/** Grams or millilitres, unless a unit is named. */
export type Line = readonly [food: FoodName, amount: number, unit?: Unit];

/** A recipe as a cook writes it, for one serving of the middle calorie range. */
export type Recipe = {
  name: string;
  picture: Pick<Cover, 'gradient' | 'figure' | 'beside'>;
  minutes: readonly [preparation: number, cooking: number];
  of: readonly Line[];
  steps: readonly string[];
  isNew?: true;
  /** There is no lighter and no heavier version. */
  hasOneSize?: true;
};
