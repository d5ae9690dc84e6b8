import type { ExerciseSet } from '../../src/workout/types';

/** The sets that a member did of an exercise in one circuit of a workout. */
export type Upload = {
  id: number;
  member: number;
  exercise: number;
  workout: number;
  exercise_group: string;
  created_at: string;
  sets: ExerciseSet[];
};

/** What is sent again with its time of making replaces what came before. */
export function keepUpload(uploads: Upload[], { id: _unset, ...sent }: Upload) {
  const known = uploads.find(
    (one) =>
      one.member === sent.member &&
      one.exercise === sent.exercise &&
      one.workout === sent.workout &&
      one.exercise_group === sent.exercise_group &&
      one.created_at === sent.created_at,
  );
  if (known) return Object.assign(known, sent);
  const kept = { ...sent, id: Math.max(9000, ...uploads.map(({ id }) => id)) + 1 };
  uploads.push(kept);
  return kept;
}
