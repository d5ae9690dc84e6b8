import { regex } from '@/constants/regex';

/** The next whole number up. What only comes from computing with fractions (7.000000000000001) does not count. */
export const roundToUpperBound = (number: number) => Math.ceil(Number(number.toFixed(6)));
export const roundToZero = Math.floor;
export const roundToTwo = (number: number) => Number(number.toFixed(2));
export const roundToThree = (number: number) => Number(number.toFixed(3));

/** Whole numbers stay as they are, others become a text with the given count of decimals. */
export const formatDecimalNumber = (number: number, decimals = 1) =>
  number % 1 > 0 ? number.toFixed(decimals) : number;

export const degsToRadians = (degrees: number) => (degrees * Math.PI) / 180;

type Range = { min: number; max: number };

/** How far a value lies above the source's minimum, in steps of the target. */
export const transformRange = (value: number, source: Range, target: Range) =>
  ((value - source.min) * (target.max - target.min)) / (source.max - source.min);

/** A number as typed, with a point for its comma; empty when it is none. */
export const verifyFloatingPointString = (typed: string) =>
  regex.numerics.test(typed) ? typed.replace(',', '.') : '';
