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

/** A set is in the unit that she has logged it in, else in that of its planned weight, else in her own. */
export const unitOfSet = ({ metric, weight, weight_unit }: TrackedSet, own?: string) =>
  weightUnitToShow(metric ?? (weight ? weight_unit : null) ?? own);

export const weightUnitForServer = (unit?: string | null) => (isPounds(unit) ? 'LBS' : 'KG');
