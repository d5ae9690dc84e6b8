import { addSeconds } from 'date-fns/addSeconds';
import { formatISO } from 'date-fns/formatISO';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import type { ApiFailure } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { isFinalRefusal, isRefusal } from '@/services/api/isRefusal';
import { path } from '@/services/api/path';
import {
  type CircuitExerciseEntry,
  type CircuitWorkoutRecord,
  circuitUploadSent,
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
async function saveCircuitExerciseData(turn: Turn, workout: CircuitWorkoutRecord) {
  const { workoutId = '', uniqueId, sent = {} } = workout;
  // The server adds an upload each time it comes, and the answer to the first one may have been lost.
  const [error, response] = await fetchList<Upload>(
    path`/workouts/${workoutId}/user_exercise_data/`,
  );
  if (!response && !meansNone(error, Object.values(sent).includes('unanswered'))) return false;
  turn.checkMember();
  const known = new Set(response?.data.map(keyOf));

  const send = async ({ exercise, ...upload }: Upload, place: number) => {
    if (sent[place] === 'taken' || known.has(keyOf({ exercise, ...upload }))) return true;
    turn.dispatch(circuitUploadSent(uniqueId, place, 'unanswered'));
    const [failure] = await api.fetch(path`/exercises/${exercise}/user-data/`, {
      method: 'post',
      payload: { workout: workoutId, ...upload },
    });
    if (!failure) turn.dispatch(circuitUploadSent(uniqueId, place, 'taken'));
    else if (isRefusal(failure)) turn.dispatch(circuitUploadSent(uniqueId, place, 'refused'));
    return !failure;
  };
  const results = await Promise.all(uploadsOf(workout).map(send));
  return results.every(Boolean);
}

/** As long as the server has nothing of the workout, it may refuse the list. */
const meansNone = (refusal: ApiFailure, mayHaveSome: boolean) =>
  refusal.status === HTTP_STATUS_CODE_NOT_FOUND || (isFinalRefusal(refusal) && !mayHaveSome);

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
