import { groupInOrder } from '@/helpers/lists';
import { defaultMetrics } from '@/services/session/defaultMetrics';
import { type QueuedExerciseLog, workoutOf } from '@/store/offlineData/exerciseLog';
import type { ExerciseSetInput } from '../api/weightTracker';
import { weightUnitForServer } from '../rules/weightUnits';
import type { ExerciseNote, TrackedSet } from '../types';

/** What waits of one exercise in one session: all its records, and the newest of them. */
export type WaitingLog = { newest: QueuedExerciseLog; records: QueuedExerciseLog[] };

/** Each record holds all that was logged of its exercise up to then, so only the newest one counts. */
export const newestLogs = (queue: readonly QueuedExerciseLog[]): WaitingLog[] =>
  [...groupInOrder(queue, placeOf).values()].map((records) => ({
    records,
    newest: records.reduce((newest, record) =>
      momentOf(record) >= momentOf(newest) ? record : newest,
    ),
  }));

const placeOf = (record: QueuedExerciseLog) =>
  JSON.stringify([
    record.sessionId,
    workoutOf(record),
    record.workoutExerciseId,
    record.exerciseId,
    record.exerciseGroup,
    record.exerciseType,
  ]);

const momentOf = ({ setsMeta }: QueuedExerciseLog) => setsMeta?.created_at ?? 0;

/** The server takes no times, and no sets without weight and reps. */
export const setsForServer = (sets: readonly TrackedSet[] = []) =>
  sets
    .map(
      ({ weight, reps, metric }): ExerciseSetInput => ({
        weight: Number.parseFloat(String(weight ?? '').replace(',', '.')) || 0,
        reps: Math.trunc(Number(reps)) || 0,
        unit: weightUnitForServer(metric ?? defaultMetrics),
      }),
    )
    .filter(({ weight, reps }) => weight !== 0 || reps !== 0);

export const noteForServer = (notes: readonly ExerciseNote[] | '' = '') =>
  notes ? (notes[0]?.content ?? '') : '';
