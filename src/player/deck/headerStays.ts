import type { DeckModel } from '../rules/DeckModel';

/** Whether what the header says still holds after a step. It stays while she goes on in a group. */
export function headerStays({ current, upNext }: DeckModel, direction: 'forward' | 'back') {
  if (direction === 'back') return current?.kind !== 'rest';
  if (current?.kind !== 'exercise') return false;
  if (upNext?.kind === 'benchmarkTime' || upNext?.kind === 'benchmarkReps') return true;
  return (
    upNext?.kind === 'exercise' &&
    upNext.workoutExercise.exercise_group === current.workoutExercise.exercise_group
  );
}
