import { addSeconds } from 'date-fns/addSeconds';
import { formatISO } from 'date-fns/formatISO';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import {
  type CircuitExerciseEntry,
  type CircuitWorkoutRecord,
  offlineCircuitWorkoutSynced,
} from '@/store/offlineData/completedCircuits';
import type { Turn } from './inTurn';

/** Sends what waits of a circuit workout. One leaves the queue when all of it has arrived. */
export async function sendCircuits(turn: Turn, workoutId: CircuitWorkoutRecord['workoutId']) {
  for (const workout of turn.getState().offlineData.circuitGuideCompletedOffline) {
    if (workout.workoutId !== workoutId) continue;
    if (await saveCircuitExerciseData(turn, workout)) {
      turn.dispatch(offlineCircuitWorkoutSynced(workout.uniqueId));
    }
  }
}

type Upload = { exercise: number; created_at: string };

/** Tells whether the server has all sets of the workout now. */
async function saveCircuitExerciseData({ checkMember }: Turn, workout: CircuitWorkoutRecord) {
  const { workoutId = '' } = workout;
  // The server adds an upload each time it comes, and the answer to the first one may have been lost.
  const [, response] = await api.fetch<Upload[] | null>(
    path`/workouts/${workoutId}/user_exercise_data/`,
  );
  if (!Array.isArray(response?.data)) return false;
  checkMember();
  const known = new Set(response.data.map(keyOf));
  const results = await Promise.all(
    uploadsOf(workout)
      .filter((upload) => !known.has(keyOf(upload)))
      .map(({ exercise, ...upload }) =>
        api.fetch(path`/exercises/${exercise}/user-data/`, {
          method: 'post',
          payload: { workout: workoutId, ...upload },
        }),
      ),
  );
  return results.every(([, answer]) => answer);
}

const keyOf = ({ exercise, created_at }: Upload) => `${exercise} ${Date.parse(created_at)}`;

/** Each upload has a second of its own, by which it is recognised. */
const uploadsOf = ({
  exerciseData = {},
  completedAt = new Date().toISOString(),
}: CircuitWorkoutRecord) =>
  Object.entries(exerciseData)
    .flatMap(([circuit, { groupSetData }]) =>
      Object.values(groupSetData)
        .flat()
        .map((entry) => ({ circuit, entry })),
    )
    .map(({ circuit, entry }, place) => ({
      exercise: entry.exerciseId,
      sets: setsOf(entry),
      exercise_group: circuit,
      exercise_type: null,
      created_at: formatISO(addSeconds(completedAt, place)),
      is_part_of_circuit: true,
    }));

/** The planned set, once for each time it was done. */
const setsOf = ({ sets, count }: CircuitExerciseEntry) =>
  Array.from({ length: Math.max(0, count) }, (_, place) => ({
    ...sets?.[0],
    time: 0,
    ...(count > 1 && { order: place + 1 }),
  }));
