import { regex } from '@/constants/regex';

/** Drops what only comes from computing with fractions: 7.000000000000001 is 7. */
const withoutNoise = (number: number) => Number(number.toFixed(6));

/** The next whole number up. */
export const roundToUpperBound = (number: number) => Math.ceil(withoutNoise(number));
export const roundToZero = Math.floor;
export const roundToTwo = (number: number) => Number(number.toFixed(2));
export const roundToThree = (number: number) => Number(number.toFixed(3));

/**
 * Whole numbers stay as they are, others become a text with the given count of decimals, or with more where only
 * zeros would be left.
 */
export function formatDecimalNumber(number: number, decimals = 1) {
  const exact = withoutNoise(number);
  if (exact % 1 <= 0) return exact;
  const text = exact.toFixed(decimals);
  return Number(text) === 0 ? exact.toPrecision(1) : text;
}

export const degsToRadians = (degrees: number) => (degrees * Math.PI) / 180;

type Range = { min: number; max: number };

/** How far a value lies above the source's minimum, in steps of the target. */
export const transformRange = (value: number, source: Range, target: Range) =>
  ((value - source.min) * (target.max - target.min)) / (source.max - source.min);

/** A number as typed, with a point for its comma; empty when it is none. */
export const verifyFloatingPointString = (typed: string) =>
  regex.numerics.test(typed) ? typed.replace(',', '.') : '';
