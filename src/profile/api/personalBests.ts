import { insist } from '@/services/api/insist';
import { listFrom } from '@/services/api/listFrom';
import { sendGraphql } from '@/services/api/sendGraphql';
import { TimeoutError } from '@/services/api/sendRequest';

/** One for which she can record a personal best. */
export type PersonalBestExercise = {
  exerciseName: string;
  exerciseId: number;
  exerciseImageUrl: string | null;
};

/** Her heaviest weight in an exercise. */
export type PersonalBestEntry = {
  exercise: { exerciseId: number | string; exerciseName: string; exerciseImageUrl: string };
  value: number | string;
  /** "kg" or "lbs". */
  unit: string;
  reps: number | string;
};

/** The same as the events have it. */
export type PersonalBestEvent = {
  eventDateTime: string;
  metadata: {
    exercise_id: number | string;
    exercise_name: string;
    weight: number | null;
    reps: number | null;
    unit: string | null;
  };
};

/** Null when they could not be had. What lacks the exercise that it is about is left out, here and below. */
export async function fetchEnabledExercises() {
  const [, response] = await sendGraphql<{
    Settings?: {
      personalBests?: { enabledExercises: PersonalBestExercise[] | null } | null;
    } | null;
  }>('getPersonalBestsEnabledExercises', GET_ENABLED_EXERCISES);
  const exercises = listFrom(response, ({ Settings }) => Settings?.personalBests?.enabledExercises);
  return exercises?.filter(({ exerciseName }) => exerciseName) ?? null;
}

/** Null when they could not be had. */
export async function getPersonalBests() {
  const [, response] = await sendGraphql<{
    Events?: { currentPersonalBestsForEnabledExercises: PersonalBestEvent[] | null } | null;
  }>('getPersonalBests', GET_PERSONAL_BESTS);
  const events = listFrom(
    response,
    ({ Events }) => Events?.currentPersonalBestsForEnabledExercises,
  );
  return events?.filter(({ metadata }) => metadata?.exercise_name) ?? null;
}

export const refineRawPbItem = ({ metadata }: PersonalBestEvent): PersonalBestEntry => ({
  exercise: {
    exerciseId: metadata.exercise_id,
    exerciseName: metadata.exercise_name,
    exerciseImageUrl: '',
  },
  value: metadata.weight ?? '',
  unit: metadata.unit ?? '',
  reps: metadata.reps ?? '',
});

/** The server knows whole numbers only. What is none goes out as null. */
const wholeNumber = (typed: number | string) => Number.parseInt(String(typed), 10);

/** Tells whether the server has it. */
export async function addOrEditPersonalBest(
  email: string,
  { exercise, value, reps, unit }: PersonalBestEntry,
) {
  const personalBest = {
    email,
    exerciseId: String(exercise.exerciseId),
    exerciseName: exercise.exerciseName,
    value: wholeNumber(value),
    reps: wholeNumber(reps),
    unit,
  };
  const [, response] = await insist(() =>
    sendGraphql<{ Events?: { upsertPersonalBest?: PersonalBestEvent | null } | null }>(
      'addOrEditPersonalBest',
      ADD_OR_EDIT_PERSONAL_BEST,
      { personalBest },
    ),
  );
  return !!response?.data.Events?.upsertPersonalBest?.eventDateTime;
}

/** Tells whether it is gone. Throws for an answer that doesn't say. */
export async function deletePersonalBest(email: string, exerciseId: number | string) {
  const [error, response] = await sendGraphql<{ Events: { deletePersonalBest: boolean } }>(
    'deletePersonalBest',
    DELETE_PERSONAL_BEST,
    { email, exerciseId: String(exerciseId) },
  );
  if (error instanceof TimeoutError) return false;
  return response?.data.Events.deletePersonalBest || isGone(exerciseId);
}

/** She may have deleted it elsewhere, or only the answer was lost. */
async function isGone(exerciseId: number | string) {
  const hers = await getPersonalBests();
  return (
    hers?.every(({ metadata }) => String(metadata.exercise_id) !== String(exerciseId)) ?? false
  );
}

const GET_ENABLED_EXERCISES = /* GraphQL */ `
  query getPersonalBestsEnabledExercises {
    Settings {
      personalBests {
        enabledExercises {
          exerciseName
          exerciseId
          exerciseImageUrl
        }
      }
    }
  }
`;

const GET_PERSONAL_BESTS = /* GraphQL */ `
  query getPersonalBests {
    Events {
      currentPersonalBestsForEnabledExercises {
        eventDateTime
        metadata {
          exercise_id
          exercise_name
          weight
          reps
          unit
        }
      }
    }
  }
`;

const ADD_OR_EDIT_PERSONAL_BEST = /* GraphQL */ `
  mutation addOrEditPersonalBest($personalBest: PersonalBestEventInput!) {
    Events {
      upsertPersonalBest(personalBest: $personalBest) {
        userId
        eventType
        eventDateTime
        metadata {
          exercise_id
          weight
          unit
          reps
          exercise_name
          workout_id
          workout_name
        }
      }
    }
  }
`;

const DELETE_PERSONAL_BEST = /* GraphQL */ `
  mutation deletePersonalBest($email: String!, $exerciseId: String!) {
    Events {
      deletePersonalBest(email: $email, exerciseId: $exerciseId)
    }
  }
`;
