import { groupInOrder } from '@/helpers/lists';
import { type QueuedExerciseLog, workoutOf } from '@/store/offlineData/exerciseLog';
import type { ExerciseSetInput } from '../api/weightTracker';
import { weightUnitForServer } from '../rules/weightUnits';
import type { ExerciseNote, TrackedSet } from '../types';

/** What waits of one exercise, as it was last saved, and all records that this one covers. */
type WaitingLog = { newest: QueuedExerciseLog; recordIds: (string | undefined)[] };

/** Each record holds all that was logged of its exercise up to then, so only the last one counts. */
export const newestLogs = (queue: readonly QueuedExerciseLog[]): WaitingLog[] =>
  [...groupInOrder(queue, placeOf).values()].flatMap((records) => {
    const newest = records.at(-1);
    return newest ? [{ newest, recordIds: records.map(({ recordId }) => recordId) }] : [];
  });

const placeOf = (record: QueuedExerciseLog) =>
  JSON.stringify([
    workoutOf(record),
    record.workoutExerciseId,
    record.exerciseId,
    record.exerciseGroup,
    record.exerciseType,
  ]);

/** The server takes no times, and no sets without weight and reps. */
export const setsForServer = (sets: readonly TrackedSet[] = []) =>
  sets
    .map(
      ({ weight, reps, metric }): ExerciseSetInput => ({
        weight: Number.parseFloat(String(weight ?? '').replace(',', '.')) || 0,
        reps: Math.trunc(Number(reps)) || 0,
        unit: weightUnitForServer(metric),
      }),
    )
    .filter(({ weight, reps }) => weight !== 0 || reps !== 0);

export const noteForServer = (notes: readonly ExerciseNote[] | '' = '') =>
  notes ? (notes[0]?.content ?? '') : '';
