import { findExercise } from '../exercises/exercises';
import type { Session } from '../sessions/sessions';
import { findWorkout } from '../workouts/findWorkout';
import type { Planned } from './planned';

/**
 * The slots of a completed workout with the exercises that were done in them, the last slot first. Empty when
 * she noted nothing.
 */
export function doneExercises(sessions: Session[], { member, workoutId, completed }: Planned) {
  const session = sessions.findLast(
    (one) => one.member === member && one.workoutId === `workout::${workoutId}`,
  );
  if (!completed || !session?.exercises.length) return [];

  const slots = findWorkout(workoutId)?.exercises ?? [];
  const planned = new Set(slots.map(({ exercise }) => exercise.id));
  const noted = session.exercises.map(({ exerciseId }) =>
    Number(exerciseId.replace('exercise::', '')),
  );
  const swapped = noted.filter((id) => !planned.has(id));

  return slots
    .map((slot) => {
      const { id, alternative_exercises = [] } = slot.exercise;
      const alternatives = new Set(alternative_exercises?.map((other) => other.id));
      const place = noted.includes(id) ? -1 : swapped.findIndex((other) => alternatives.has(other));
      const [done = id] = place < 0 ? [] : swapped.splice(place, 1);
      return { workout_exercise: slot, exercise: findExercise(done) };
    })
    .reverse();
}
