import type { ExerciseGroup } from '../types';

/** Undefined after the last group; null when no group holds the exercise. */
export function getNextExerciseGroup(groups: readonly ExerciseGroup[], slot: { id: number }) {
  const place = groups.findIndex((group) => group.exercises.some(({ id }) => id === slot.id));
  return place < 0 ? null : groups[place + 1];
}
