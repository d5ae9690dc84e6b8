import { formatDifficultyString } from '@/helpers/programLabels';
import { toLower } from '@/helpers/texts';

/** A key in words: BEGINNER_INTERMEDIATE as "Beginner Intermediate". */
export const inStartCase = (key?: string | null) =>
  toLower(key)
    .replaceAll('_', ' ')
    .replace(/\b\w/g, (letter) => letter.toUpperCase());

type Classified = { category?: { name?: string } | null; difficulty?: string | null };

/** "Yoga | Beginner", or the one of them that is known. */
export const categoryAndDifficulty = ({ category, difficulty }: Classified) =>
  [category?.name, formatDifficultyString(difficulty)].filter(Boolean).join(' | ');
