import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { timeSlotToBEFormat } from './eatingTimes';

type InSlot = { timeSlot?: string | null };

const slotOf = ({ timeSlot }: InSlot) => timeSlotToBEFormat(timeSlot ?? '');

export const isSameSlot = (a: InSlot, b: InSlot) => slotOf(a) === slotOf(b);

/** Whether both are the same meal of a day. She may eat a recipe twice. */
export const isSameEntry = (
  a: Pick<NutritionMeal, 'id' | 'timeSlot'>,
  b: Pick<NutritionMeal, 'id' | 'timeSlot'>,
) => a.id === b.id && isSameSlot(a, b);

/** Meals in the order of their time slots. Those that the order lacks come first. */
export const inSlotOrder = <Meal extends InSlot>(
  meals: readonly Meal[],
  order: readonly (string | undefined)[],
) => [...meals].sort((a, b) => order.indexOf(slotOf(a)) - order.indexOf(slotOf(b)));
