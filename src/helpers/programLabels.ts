import { GuideDifficulty } from '@/constants/enums';
import { TrimesterFormattedLongText } from '@/constants/texts';
import { feUnitTypeFormat } from './units';

const shortened = (difficulty = '') => feUnitTypeFormat(difficulty.slice(0, 3));

/** One difficulty in full, several from the first to the last: "Beg - Adv". */
export function formatDifficulties(difficulties: readonly string[] = []) {
  if (difficulties.length < 2) return feUnitTypeFormat(difficulties[0]);
  return `${shortened(difficulties[0])} - ${shortened(difficulties.at(-1))}`;
}

/** "Beginner", "All levels", and "Beg - Int" for a range. */
export function formatDifficultyString(difficulty: unknown) {
  if (typeof difficulty !== 'string') return '';
  const isOneLevel =
    difficulty === GuideDifficulty.ALL_LEVELS || difficulty === GuideDifficulty.OPEN_LEVEL;
  return isOneLevel ? feUnitTypeFormat(difficulty) : formatDifficulties(difficulty.split('_'));
}

const trimesterNames = new Map<string, string>(Object.entries(TrimesterFormattedLongText));

export const formatTrimesterString = (trimester?: string | null) =>
  trimesterNames.get(trimester ?? '') ?? '';
