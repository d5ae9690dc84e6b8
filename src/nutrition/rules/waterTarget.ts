import type { MacrosRecord } from '@/helpers/nutritionRecords';

const KG_PER_POUND = 0.453592;

/** Millilitres for each kilogram. */
const needAt = (age: number) => (age < 30 ? 40 : age <= 55 ? 35 : 30);

/**
 * What she should drink in a day, in litres with two decimals; undefined while her weight or her age is not known. The
 * weight is that of the calorie calculator, which means kilograms unless she chose pounds.
 */
export function waterTarget({ weight, weightUnit }: MacrosRecord['profile'], age: number) {
  const entered = Number.parseFloat(weight ?? '');
  // Of less, nothing would be left in the two decimals.
  if (!(entered >= 1) || !age) return undefined;
  const pounds = weightUnit === 'lb' ? entered : entered / KG_PER_POUND;
  return (((pounds / 2.2) * needAt(age)) / 28.3 / 33.814).toFixed(2);
}
