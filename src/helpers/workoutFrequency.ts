import { wordsToNumber } from './numberWords';
import { toLower } from './texts';

// A frequency comes in capitals in the phases of a program and in small letters in mappings and
// routes. It is sent back as it came.

export const sameFrequency = (a?: string | null, b?: string | null) => toLower(a) === toLower(b);

/** The number before the first underscore: 3 for three_times_per_week. */
export const splitFirstLowLineToNum = (key: string) => wordsToNumber(key.split('_')[0] ?? '');

export const getNumberForWorkoutFrequency = (key?: string | null) =>
  key ? splitFirstLowLineToNum(key) : '';
