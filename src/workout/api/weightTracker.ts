import { isRecord } from '@/helpers/functions';
import { fitnessApi } from '@/services/api/clients';

type Id = number | string;
type TrackedWorkout = { id: string; name: string };

/** A logged set as the server takes it. */
export type ExerciseSetInput = { weight: number; reps: number; unit: 'KG' | 'LBS' };
export type SavedSet = ExerciseSetInput & { personalBest?: boolean | null };

/** The workout that a member has begun. She has one open session at most. */
export type WeightTrackerSession = {
  /** The moment it began, as ISO text. */
  sessionId: string;
  /** The player's snapshot as JSON; empty until it has saved one. */
  sessionData?: string | null;
  /** As "workout::123". */
  workoutId: string;
  workoutName: string;
  exercises: {
    id: string;
    name: string;
    index: number;
    workout: TrackedWorkout;
    sets: ExerciseSetInput[];
  }[];
};

export type SavedExercise = {
  id: string;
  name: string;
  notes?: string | null;
  workout: TrackedWorkout | null;
  sets: SavedSet[] | null;
};

export type ExerciseData = {
  sessionId: string | undefined;
  /** As "exercise::12". */
  exerciseId: string;
  exerciseName: string | undefined;
  /** Replaces the sets that the server has; without any, those stay. */
  sets?: ExerciseSetInput[];
  /** Which time the exercise comes in the workout, from 0. */
  exerciseIndex: number;
  /** Replaces the note that the server has; without one, that stays. */
  notes?: string;
  trackingData?: object;
};

export type HistoryPage = {
  exercises: (SavedExercise & { sessionId: string })[];
  nextToken: string | null;
};

const GET_SESSION = `query getSession {
  WeightTracker {
    getInProgressWorkout {
      weightTrackerSession {
        sessionData
        sessionId
        workoutId
        workoutName
        exercises { id name index workout { id name } sets { weight reps unit } }
      }
    }
  }
}`;

const CREATE_SESSION = `mutation createSession($workoutId: ID!, $workoutName: String!, $sessionId: String) {
  WeightTracker {
    createSession(workoutId: $workoutId, workoutName: $workoutName, sessionId: $sessionId) {
      weightTrackerSession { sessionId workoutId workoutName }
    }
  }
}`;

const UPDATE_SESSION = `mutation updateSession($sessionData: String!) {
  WeightTracker {
    updateSession(sessionData: $sessionData) {
      weightTrackerSession { sessionData sessionId exercises { name } }
    }
  }
}`;

const QUIT_SESSION = `mutation quitSession {
  WeightTracker { quitSession }
}`;

const SET_EXERCISE_DATA = `mutation setExerciseData(
  $sessionId: String!
  $exerciseId: ID!
  $exerciseName: String!
  $sets: [ExerciseSetInput!]
  $exerciseIndex: Int
  $notes: String
  $trackingData: Json
) {
  WeightTracker {
    setExerciseData(
      sessionId: $sessionId
      exerciseId: $exerciseId
      exerciseName: $exerciseName
      sets: $sets
      exerciseIndex: $exerciseIndex
      notes: $notes
      trackingData: $trackingData
    ) {
      id
      name
      notes
      workout { id name }
      sets { personalBest weight unit reps }
    }
  }
}`;

const GET_EXERCISE_DATA = `query getExerciseData($exerciseId: ID!, $nextToken: String) {
  WeightTracker {
    getExerciseData(exerciseId: $exerciseId, nextToken: $nextToken) {
      exercises {
        id
        name
        notes
        sets { personalBest weight reps unit }
        sessionId
        workout { id name }
      }
      nextToken
    }
  }
}`;

type Answer<Field extends string, Value> = { [Name in Field]?: Value | null };
type InSession<Value> = { weightTrackerSession?: Value | null };

/**
 * What the server answers; undefined after a failure. These operations travel without their name: the server reads it in
 * the document.
 */
async function ask<Fields>(query: string, variables?: object): Promise<Fields | undefined> {
  const [, response] = await fitnessApi.fetch<{
    data?: { WeightTracker?: Fields | null } | null;
    errors?: unknown[] | null;
  } | null>('/graphql', { method: 'post', payload: { query, variables } });
  const { data, errors } = response?.data ?? {};
  const fields = data?.WeightTracker ?? undefined;
  // A field that has failed is null, as is one that has nothing.
  const hasFailed = errors?.length && Object.values(fields ?? {}).some(holdsNothing);
  return hasFailed ? undefined : fields;
}

const holdsNothing = (value: unknown): boolean =>
  value === null || (isRecord(value) && Object.values(value).every((one) => one === null));

// None of these fails. What the server does not answer is null.

/** Undefined when she has none. */
export async function getInProgressWorkout() {
  const answer =
    await ask<Answer<'getInProgressWorkout', InSession<WeightTrackerSession>>>(GET_SESSION);
  const opened = answer?.getInProgressWorkout;
  return opened === undefined ? null : (opened?.weightTrackerSession ?? undefined);
}

/** Opens a session in place of the one that is open, and gives its id. A known id opens that session again. */
export async function createWeightTrackerSession(workout: {
  workoutId: Id;
  workoutName: string | undefined;
  sessionId?: string;
}) {
  const { workoutId, workoutName, sessionId } = workout;
  const answer = await ask<Answer<'createSession', InSession<WeightTrackerSession>>>(
    CREATE_SESSION,
    { workoutId: `workout::${workoutId}`, workoutName, ...(sessionId && { sessionId }) },
  );
  return answer?.createSession?.weightTrackerSession?.sessionId ?? null;
}

/** Keeps the player's snapshot in the open session. */
export async function updateWeightTrackerSession(sessionData: string) {
  const answer = await ask<Answer<'updateSession', InSession<WeightTrackerSession>>>(
    UPDATE_SESSION,
    { sessionData },
  );
  return answer?.updateSession?.weightTrackerSession?.sessionId ?? null;
}

/** The answer may hold nothing: true then. */
export async function quitWeightTrackerSession() {
  const answer = await ask<Answer<'quitSession', unknown>>(QUIT_SESSION);
  return answer ? (answer.quitSession ?? true) : null;
}

export async function saveExerciseData(data: ExerciseData) {
  const answer = await ask<Answer<'setExerciseData', SavedExercise>>(SET_EXERCISE_DATA, data);
  return answer?.setExerciseData ?? null;
}

/** One page of what the member did of an exercise; the first one without a token. It is empty if she never did it. */
export async function fetchExerciseData(page: { exerciseId: string; nextToken?: string }) {
  type Page = { exercises?: HistoryPage['exercises'] | null; nextToken?: string | null };
  const answer = await ask<Answer<'getExerciseData', Page>>(GET_EXERCISE_DATA, page);
  if (!answer) return null;
  const { exercises, nextToken } = answer.getExerciseData ?? {};
  return { exercises: exercises ?? [], nextToken: nextToken ?? null };
}
