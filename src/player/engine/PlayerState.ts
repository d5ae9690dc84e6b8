import type { WorkoutCompletionType } from '@/constants/workoutCompletionTypes';
import type { RootState } from '@/store/store';
import type { SavedSet } from '@/workout/api/weightTracker';
import type {
  FlattenedWorkout,
  UserWorkout,
  Workout,
  WorkoutExercise,
  WorkoutGroupInfo,
} from '@/workout/types';

/** A stopwatch in milliseconds: what has run, and since when it runs. */
export type Clock = { ran: number; since: number | null };

/** What holds the deck, with all that is typed on it. `into` is the exercise that comes next. */
export type Stage =
  | { kind: 'countdown'; into: number; first: boolean; count: number }
  /** Of a group; between circuits the rest is counted on it. */
  | { kind: 'preview'; into: number; rest: Clock | null }
  /** Or its rest, while `rest` is set. She may have come back from the countdown of the next group. */
  | { kind: 'exercise'; isGroupLeft?: boolean }
  | { kind: 'confirm'; card: 'time'; seconds: number }
  | { kind: 'confirm'; card: 'reps'; reps: string; weight: string }
  | { kind: 'confirm'; card: 'rounds'; rounds: string; seconds: number }
  | { kind: 'finisherChoice' }
  /** No step, no save, no way back. */
  | { kind: 'ending' };

/** What lies over the deck until the member closes it. */
export type Cover = 'method' | 'rpe' | 'weightTracker' | 'swap' | 'pause';

/** What celebrates the end of a circuit or of a workout. */
export type Overlay = {
  title: string;
  subtitle: string;
  /** The player is left when it has been shown. */
  endsWorkout: boolean;
  /** The last workout of a competition has a celebration of its own. */
  isFinalChallenge: boolean;
};

export type Banners = {
  /** How many rounds are done. */
  rounds: number | null;
  personalBest: { exerciseName: string; set: SavedSet } | null;
};

/** What has to be remembered of groups that are left. By group. */
export type PlayerLogs = {
  /** The round to go on with, from 0. */
  rounds: Record<string, number>;
  /** Groups that were done for time, with the seconds that they took. */
  forTime: Record<string, WorkoutGroupInfo & { totalTimeSpent: number }>;
};

/** What the member has done in all. The weight is in kilograms. */
export type CompletionTotals = {
  reps: number;
  weight: number;
  sets: number;
  completionType: WorkoutCompletionType;
};

export type PlayerState = {
  /** Places in `allExercises`. After the last exercise `next` is its length, before the first `previous` is -1. */
  position: { current: number; next: number; previous: number };
  stage: Stage;
  cover: Cover | null;
  /** Of the set, the HIIT exercise or the benchmark. */
  setClock: Clock;
  /** The clock of a whole group; it counts down from `seconds`, or up without them. */
  group: { kind: 'emom' | 'circuit' | 'forTime'; clock: Clock; seconds: number | null } | null;
  /** The rest after a set of the exercise at `after`. On the panel it goes on while another exercise is shown. */
  rest: {
    after: number;
    clock: Clock;
    seconds: number;
    place: 'card' | 'panel';
    canGoBack: boolean;
  } | null;
  /** It can take the place of the finisher. */
  hasStretchRoutine: boolean;
  overlay: Overlay | null;
  banners: Banners;
  logs: PlayerLogs;
  totals: CompletionTotals;
};

/** What the player reads of the store. */
export const PLAYER_SLICES = [
  'circuitInProgress',
  'exercises',
  'general',
  'offlineData',
  'userGuide',
  'workoutInProgress',
  'workouts',
] as const;
export type StoreView = Pick<RootState, (typeof PLAYER_SLICES)[number]>;

/** The workout or its saved copy. */
export type PlayedWorkout = Pick<
  Workout,
  | 'id'
  | 'name'
  | 'trainer'
  | 'completionFlow'
  | 'is_benchmark'
  | 'is_guide_workout'
  | 'rest_between_sets'
  | 'workout_colour'
  | 'workout_length'
>;

/** What the overview tells the player. */
export type HostProps = FlattenedWorkout & {
  workout: PlayedWorkout;
  /** The exercise to show. It is opened again with each new `reinitialiseInProgress`. */
  workoutExercise: WorkoutExercise;
  reinitialiseInProgress?: number;
  /** Start with the countdown, or with the preview of the group. */
  showCountDown?: boolean;
  displayWipPreview?: boolean;
  /** A rest goes on beside the exercise that the member opens. */
  showMinimizedRest?: boolean;
  minimise?: boolean;
  showQuitWorkoutCard?: boolean;

  userWorkout?: UserWorkout | null;
  /** The workout runs from its saved copy. */
  offline?: boolean;
  /** It belongs to the member's program. */
  isGuide?: boolean;
  workoutCompleted?: boolean;
  workoutColor?: string | null;
  workoutGroupName?: string;
  challenge?: { name?: string } | null;
  hotThisWeek?: boolean;
  /** Earlier results of its benchmarks are loaded. */
  isPostGuideBenchmark?: boolean;
  compareBenchmarkForWorkout?: number | null;
  /** The trainer's word before the names of her clips. */
  audioSlug?: string;
  /** ISO 8601. */
  startDate?: string;
  sessionId?: string | null;
};

/** What every rule reads: one frozen moment. */
export type PlayerView = { state: PlayerState; store: StoreView; host: HostProps };
