import type { Context } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import {
  closeSession,
  historyOf,
  type Log,
  logExercise,
  openSession,
  type Session,
  shownExercise,
  startSession,
} from './sessions';

const PAGE_SIZE = 10;

const shown = (session?: Session) => ({
  weightTrackerSession: session && {
    ...session,
    exercises: session.exercises.map((logged) => shownExercise(session, logged)),
  },
});

const of = (c: Context<Env>) => [c.var.data.sessions, signedIn(c).id] as const;

/** The running workout of a member, and the sets and notes of all that she did. */
export const sessions: Feature = {
  types: `
    scalar Json
    input ExerciseSetInput {
      weight: Float!
      reps: Int!
      unit: WeightUnit!
    }
    enum WeightUnit {
      KG
      LBS
    }

    extend type Query {
      WeightTracker: WeightTrackerQueries!
    }
    extend type Mutation {
      WeightTracker: WeightTrackerMutations!
    }
    type WeightTrackerQueries {
      getInProgressWorkout: WorkoutInProgress!
      getExerciseData(exerciseId: ID!, nextToken: String): ExercisePage!
    }
    type WeightTrackerMutations {
      createSession(workoutId: ID!, workoutName: String!, sessionId: String): WorkoutInProgress!
      updateSession(sessionData: String!): WorkoutInProgress!
      quitSession: Boolean!
      setExerciseData(
        sessionId: String!
        exerciseId: ID!
        exerciseName: String!
        sets: [ExerciseSetInput!]
        exerciseIndex: Int
        notes: String
        trackingData: Json
      ): TrackedExercise!
    }

    type WorkoutInProgress {
      weightTrackerSession: WeightTrackerSession
    }
    type WeightTrackerSession {
      sessionId: String!
      sessionData: String
      workoutId: ID!
      workoutName: String!
      exercises: [TrackedExercise!]!
    }
    type TrackedExercise {
      id: ID!
      name: String!
      index: Int
      notes: String
      sessionId: String
      workout: TrackedWorkout!
      sets: [TrackedSet!]!
    }
    type TrackedWorkout {
      id: ID!
      name: String!
    }
    type TrackedSet {
      weight: Float!
      reps: Int!
      unit: WeightUnit!
      personalBest: Boolean
    }
    type ExercisePage {
      exercises: [TrackedExercise!]!
      nextToken: String
    }
  `,
  resolvers: {
    WeightTracker: {
      getInProgressWorkout: (_: never, c) => shown(openSession(...of(c))),

      createSession: (wished: Parameters<typeof startSession>[2], c) =>
        shown(startSession(...of(c), wished)),

      updateSession({ sessionData }: { sessionData: string }, c) {
        const open = openSession(...of(c));
        if (open) open.sessionData = sessionData;
        return shown(open);
      },

      quitSession: (_: never, c) => closeSession(...of(c)),

      setExerciseData(log: Log, c) {
        const { id } = logExercise(...of(c), log);
        return historyOf(...of(c), log.exerciseId).find((logged) => logged.id === id);
      },

      getExerciseData({ exerciseId, nextToken }: { exerciseId: string; nextToken?: string }, c) {
        const start = Number(nextToken) || 0;
        const history = historyOf(...of(c), exerciseId);
        const end = start + PAGE_SIZE;
        return {
          exercises: history.slice(start, end),
          nextToken: end < history.length ? String(end) : null,
        };
      },
    },
  },
};
