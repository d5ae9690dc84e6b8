import { MeasurementSystem } from '@/constants/enums';
import type { TrackedSet } from '../types';

// Pounds are IMPERIAL in the profile, "lb" in the app's setting, "lb" or "lbs" on a logged set, "lbs" on a
// result and for members, and LBS on the server.

const isPounds = (unit?: string | null) => /^lbs?$/i.test(unit ?? '');

const POUNDS_IN_A_KILOGRAM = 2.20462;

export const inKilograms = (weight: number, unit?: string | null) =>
  isPounds(unit) ? weight / POUNDS_IN_A_KILOGRAM : weight;

/** The unit of a result, by the member's profile. */
export const getWeightUnitForMeasurementSystem = (system?: string | null) =>
  system === MeasurementSystem.IMPERIAL ? 'lbs' : 'kg';

export const weightUnitToShow = (unit?: string | null) => (isPounds(unit) ? 'lbs' : 'kg');

/** A logged set stays in its unit. A planned one is given in her own, in whole kilograms or pounds. */
export function inOwnUnit(set: TrackedSet, own: 'kg' | 'lbs'): TrackedSet {
  const { metric, weight, weight_unit } = set;
  if (metric) return set;
  // What she has typed is a text.
  const isPlanned = typeof weight === 'number' && !!weight_unit;
  if (!isPlanned || weightUnitToShow(weight_unit) === own) return { ...set, metric: own };
  const kilograms = inKilograms(weight, weight_unit);
  const converted = own === 'lbs' ? kilograms * POUNDS_IN_A_KILOGRAM : kilograms;
  return { ...set, weight: Math.round(converted), metric: own };
}

export const weightUnitForServer = (unit?: string | null) => (isPounds(unit) ? 'LBS' : 'KG');
