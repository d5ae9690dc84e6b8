import { ContentText } from '@/constants/texts/contentText';
import { formatDifficultyString } from '@/helpers/programLabels';
import type { Workout } from '@/workout/types';

/** What stands above a workout's name: how many workouts or how long, and how hard. */
export function buildWorkoutPrefixLine({
  children,
  workout_length: length,
  difficulty,
}: Pick<Workout, 'children' | 'workout_length' | 'difficulty'>) {
  const amount = children?.length
    ? ContentText.workouts(children.length)
    : length && ContentText.minutes(length.min ?? 0, length.max ?? 0);
  const level = formatDifficultyString(difficulty || children?.[0]?.difficulty);
  return [amount, level].filter(Boolean).join(' | ');
}
