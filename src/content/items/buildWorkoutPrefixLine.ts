import { ContentText } from '@/constants/texts/contentText';
import { present } from '@/helpers/lists';
import { formatDifficultyString } from '@/helpers/programLabels';
import type { Workout } from '@/workout/types';

/** What stands above a workout's name: how many workouts or how long, and how hard. */
export function buildWorkoutPrefixLine({
  children,
  workout_length: length,
  difficulty,
}: Pick<Workout, 'children' | 'workout_length' | 'difficulty'>) {
  // One bound alone says how long it always takes.
  const minutes = present([length?.min, length?.max]).join('-');
  const amount = children?.length
    ? ContentText.workouts(children.length)
    : minutes && ContentText.mins(minutes);
  const level = formatDifficultyString(difficulty || children?.[0]?.difficulty);
  return [amount, level].filter(Boolean).join(' | ');
}
