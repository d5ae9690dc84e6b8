import type { ExerciseLogRecord } from '@/store/offlineData/exerciseLog';
import type { SavedExercise } from '@/workout/api/weightTracker';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { Exercise, FlattenedWorkout, WorkoutExercise } from '@/workout/types';
import type { StoreView } from './PlayerState';
import type { PlayerActions } from './playerActions';

export type Cancel = () => void;

/** Where the deck can settle: one card up, where it is, one card down. */
export type SnapPoint = 0 | 1 | 2;

type Props = Record<string, unknown>;

/** Where the player reports what the member does. */
export type PlayerTracking = {
  /** Product analytics, through the host, which adds the facts of the workout. */
  product(event: string, props?: Props): void;
  /** Customer data, through the host as well. */
  customer(event: string, props?: Props): void;
  /** In-app messaging. */
  message(event: string, props?: Props): void;
  messageAttribute(name: string, change: { set: number } | { add: number }): void;
  /** A property of the member in product analytics. */
  increment(property: string, amount: number): void;
  error(name: string, data?: unknown): void;
};

/** What only the player knows of a finished workout; the port adds what the host knows. */
export type FinishedWorkout = Omit<
  CompletedWorkout,
  'workout' | 'userWorkout' | 'offline' | 'exerciseGroups' | 'startDate' | 'isPostGuideBenchmark'
>;

/** What the player asks of the screen around it. */
export type HostCallbacks = {
  getAllExercises(): FlattenedWorkout;
  getAllExercisesIds(): number[];
  getMusclesUsedMxpData(): Props;
  playExerciseAudio(exercise: WorkoutExercise): void;
  setSessionId(id: string): void;
  /** A rest after a set has started or ended. */
  onRestPeriodChanged(isRest: boolean): void;
  onMinimise(): void;
  onRestore(): void;
  /** Closes the player; the workout goes on. */
  hide(): void;
  /** Asks whether she wants to end the workout. */
  quit(): void;
  hideQuitWorkoutCard(): void;
  /** Offers others for an exercise that was not begun. `item` holds all that are done back to back with it. */
  swapExercise(
    slot: WorkoutExercise,
    exercise: Exercise,
    item: WorkoutExercise | WorkoutExercise[],
    origin: string,
  ): void;
  leaveWorkout(): void;
  completeWorkoutOnQuit(isOffline: boolean): void;

  openWorkoutComplete(finished: FinishedWorkout): void;
  openDashboard(): void;
  /** Leaves the overview together with the player. */
  close(): void;
};

/** All that the player needs of the world. Tests put their own in its place. */
export type PlayerPorts = {
  time: {
    now(): number;
    after(ms: number, run: () => void): Cancel;
    every(ms: number, run: () => void): Cancel;
  };
  store: {
    /** Always current. */
    read(): StoreView;
    subscribe(onChange: () => void): Cancel;
    actions: PlayerActions;
  };
  /** Buttons, clocks and the end of a swipe move the deck alike. */
  deck: { snapTo(point: SnapPoint, settled: () => void): void };
  sound: {
    /** One clip after another; takes the place of what the trainer says. */
    queue(clips: string[]): void;
    /** At once. Gives the length in milliseconds, 0 if it can't be heard. */
    play(clip: string): Promise<number>;
    stop(): void;
  };
  session: {
    /** Gives the session's id; null when the server did not get it. */
    save(snapshot: WorkoutInProgressSnapshot): Promise<string | null>;
  };
  log: {
    /**
     * Keeps the record on the device at once, and sends it after the snapshot that waits. Gives what the server has
     * made of it, if it has it. Also while the player is minimised.
     */
    saveExercise(record: ExerciseLogRecord): Promise<SavedExercise | undefined>;
  };
  track: PlayerTracking;
  feel: { impactLight(): void };
  host: HostCallbacks;
};
