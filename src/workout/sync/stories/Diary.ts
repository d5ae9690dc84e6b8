import type { TrackedSet } from '../../types';
import type { Training } from './Server';

type Logged = Training['sessions'][number]['exercises'][number];

/** One time that a workout was done, with the exercises as they were last saved. */
export type Doing = {
  workoutId: number;
  exercises: Map<string, Logged>;
  /** As "workout exercise circuit count". */
  circuits: string[];
};

/** What a member did, written down apart from the app. */
export class Diary {
  readonly doings: Doing[] = [];
  /** The day on which a planned workout was done, by its entry. */
  readonly planned = new Map<number, string>();
  readonly unplanned: number[] = [];
  /** Those of the workouts that were completed. */
  readonly circuits: string[] = [];
  /** That of the workout that she does at the end, or can go on with. */
  openSession?: string;
  /** What went wrong before her eyes. */
  readonly faults: string[] = [];
}

export const logged = (
  exercise: number,
  index: number,
  sets: TrackedSet[],
  unitOf: (set: TrackedSet) => string,
  note = '',
): Logged => ({
  exerciseId: `exercise::${exercise}`,
  index,
  notes: note,
  sets: sets
    .map((set) => ({
      weight: Number(String(set.weight || 0).replace(',', '.')),
      reps: set.reps ?? 0,
      unit: unitOf(set),
    }))
    .filter(({ weight, reps }) => weight + reps > 0),
});

/** Where the server differs from what was done; empty when it holds all of it, and nothing twice. */
export function differences(diary: Diary, before: Training, after: Training) {
  const known = new Set(before.sessions.map(({ sessionId }) => sessionId));
  const entries = new Set(before.planner.map(({ id }) => id));
  const sortLogs = (exercises: Iterable<Logged>) =>
    [...exercises]
      .map(({ exerciseId, index, notes, sets }) =>
        [
          exerciseId,
          index,
          notes || 'no note',
          ...sets.map(({ weight, reps, unit }) => `${reps} x ${weight} ${unit}`),
        ].join(', '),
      )
      .sort();

  return [
    diary.faults,
    compare(
      'sets and notes',
      diary.doings
        .filter(({ exercises }) => exercises.size > 0)
        .map(({ workoutId, exercises }) => [`workout::${workoutId}`, sortLogs(exercises.values())]),
      after.sessions
        .filter(({ sessionId, exercises }) => !known.has(sessionId) && exercises.length > 0)
        .map(({ workoutId, exercises }) => [workoutId, sortLogs(exercises)]),
    ),
    compare(
      'open sessions',
      diary.openSession ? [diary.openSession] : [],
      // The server writes the same moment in its own way.
      after.sessions
        .filter(({ isOpen }) => isOpen)
        .map(({ sessionId }) => new Date(sessionId).toISOString()),
    ),
    compare(
      'planned workouts done',
      [...diary.planned],
      after.planner
        .filter(({ id, completed }) => entries.has(id) && completed)
        .filter(({ id }) => !before.planner.some((one) => one.id === id && one.completed))
        .map(({ id, date }) => [id, date]),
    ),
    compare(
      'other workouts done',
      diary.unplanned,
      after.planner.filter(({ id }) => !entries.has(id)).map(({ workoutId }) => workoutId),
    ),
    compare(
      'circuits',
      diary.circuits,
      after.uploadedSets.map(({ workout, exercise, exercise_group, sets }) =>
        [workout, exercise, exercise_group, sets.length].join(' '),
      ),
    ),
  ].flat();
}

/** In any order. */
function compare(what: string, done: unknown[], held: unknown[]) {
  const rest = held.map((one) => JSON.stringify(one));
  const missing = done
    .map((one) => JSON.stringify(one))
    .filter((one) => {
      const place = rest.indexOf(one);
      if (place >= 0) rest.splice(place, 1);
      return place < 0;
    });
  return [
    ...missing.map((one) => `${what}: the server lacks ${one}`),
    ...rest.map((one) => `${what}: the server has in addition ${one}`),
  ];
}
