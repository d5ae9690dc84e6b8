import type { TrainerName } from '@/helpers/trainers';
import type { SavedSet } from '@/workout/api/weightTracker';
import type { Exercise, ExerciseGroup, UserWorkout, WorkoutExercise } from '@/workout/types';
import type { Clock, Overlay, PlayedWorkout } from '../engine/PlayerState';

/**
 * A time that goes on. Digits and rings work it out at each tick (`shownSeconds`), so that no card is drawn for it.
 * In seconds.
 */
export type Timing = {
  clock: Clock;
  /** Where the clock stands when nothing is left; null: it counts up. */
  until: number | null;
  /** The whole length, by which a ring empties. */
  total: number;
};

/** How far she is: in the sets of an exercise, or in the rounds of a group. From 0. */
export type Progress =
  { kind: 'sets'; count: number; active: number } | { kind: 'round'; round: number };

/** The row under the exercise. */
export type ControlsModel = {
  /** The arrow, "Finish" with its question, or an empty place. */
  back: 'previous' | 'finish' | null;
  canGoBack: boolean;
  groupName: string;
  /** Shows pause in place of play. */
  isPlaying: boolean;
  /** In place of the icon. */
  playLabel: 'Start' | 'Rest' | null;
  /** The arrow, or "Next" in place of it. */
  forward: 'arrow' | 'next';
};

/** Addresses, or files of this device. */
export type ExerciseMedia = { video?: string; firstFrame?: string; thumbnail?: string };

export type ExerciseCardModel = {
  kind: 'exercise';
  workoutExercise: WorkoutExercise;
  /** The one that she does: the planned one or her alternative. */
  exercise: Exercise;
  media: ExerciseMedia;
  /** The other side is shown. */
  isMirrored: boolean;
  /** In capitals, as "3 SETS | 12 REPS". */
  summary: string;
  /** In the strip, as "SET TWO | 12 REPS". */
  upNextSummary: string;
  progress: Progress | null;
  canMinimise: boolean;
  toBeat: string | null;
  incline: number | null;
  rpe: number | null;
  canSwap: boolean;
  canLog: boolean;
  /** The workout runs from its saved copy. */
  isOffline: boolean;
  controls: ControlsModel | null;
  /** "Start Exercise" in place of the controls, while a rest goes on in the panel. */
  startsFromRest: boolean;
  /** Of the video, and of the round indicator. */
  testID: string;
  roundTestID: string;
};

/** What explains the exercise, in place of its card. */
export type MethodCardModel = {
  kind: 'method';
  workoutExercise: WorkoutExercise;
  exercise: Exercise;
  media: ExerciseMedia;
  isMirrored: boolean;
};
export type RpeCardModel = { kind: 'rpe'; rpeType: string | null };

export type RestCardModel = {
  kind: 'rest';
  /** "restCard45" */
  testID: string;
  name: string;
  summary: string;
  progress: Progress | null;
  timing: Timing;
  /** A phase of a HIIT exercise ("12s"), a rest ("00:12"), or one of a Tabata ("12"). */
  digits: 'phase' | 'clock' | 'bare';
  canMinimise: boolean;
  canLog: boolean;
  isOffline: boolean;
  /** "Pause" alone, or the way back and the button that goes on. */
  footer: { kind: 'pause' } | { kind: 'steps'; canGoBack: boolean; label: string };
};

export type CountdownCardModel = {
  kind: 'countdown';
  /** Before the workout it covers the whole player. */
  isFirst: boolean;
  count: number;
  title: string;
  /** The test in words; without it she is wished good luck by her name. */
  instructions: string | null;
  firstName: string;
  /** A press on the number ends the countdown. */
  canTap: boolean;
  canGoBack: boolean;
  skipLabel: 'Skip Warm Up' | 'Skip Rest' | null;
  /** The strip waits out of view until the deck is dragged. */
  isHidden: boolean;
};

export type PreviewCardModel = {
  kind: 'preview';
  /** "CIRCUIT_GROUP_PREVIEW" */
  testID: string;
  group: ExerciseGroup;
  workout: PlayedWorkout;
  isGuide: boolean;
  isOffline: boolean;
  title: string;
  /** As "3 Exercises | 7 Minutes". */
  metadata: string;
  description: string;
  /** It may be skipped, and starts from a button above the list. */
  isOptional: boolean;
  startLabel: string;
  canGoBack: boolean;
  /** "Skip Finisher", under the card. */
  skipLabel: string | null;
};

export type BenchmarkTimeCardModel = {
  kind: 'benchmarkTime';
  name: string;
  /** As she has set it. */
  seconds: number;
  /** The strip shows the time that runs. */
  timing: Timing;
};

export type BenchmarkRepsCardModel = {
  kind: 'benchmarkReps';
  name: string;
  /** A field, a field that the plan has filled in, or the heading "5 Reps". */
  repsAs: 'field' | 'fixed' | 'heading';
  reps: string;
  weight: string;
  unit: 'kg' | 'lbs';
  /** What she could lift once; null where that is not estimated. */
  estimate: number | null;
  canConfirm: boolean;
};

export type RoundsCardModel = {
  kind: 'rounds';
  /** Of the group. */
  name: string;
  summary: string;
  /** The rounds of a circuit are typed; the time of a group that is done for time is chosen. */
  asks: 'rounds' | 'time';
  rounds: string;
  seconds: number;
  canConfirm: boolean;
};

export type FinisherCardModel = {
  kind: 'finisherChoice';
  finisher: boolean;
  stretchRoutine: boolean;
  trainer?: TrainerName | null;
  /** "Complete Workout" under the card. */
  canComplete: boolean;
};

export type WeightTrackerCardModel = {
  kind: 'weightTracker';
  workoutId: number;
  workoutExercise: WorkoutExercise;
  exercise: Exercise;
  /** Before the workout has started there is only the history. */
  isHistoryOnly: boolean;
  isOffline: boolean;
};
export type SwapCardModel = {
  kind: 'swap';
  workout: PlayedWorkout;
  isGuide: boolean;
  workoutExercise: WorkoutExercise;
  exercise: Exercise;
  hasStarted: boolean;
};

export type PauseCardModel = {
  kind: 'pause';
  groupName: string;
  canSkip: boolean;
  canRestart: boolean;
  canOpenOverview: boolean;
  /** The switches that make sense here. */
  showsUpNextSetting: boolean;
  showsRestSetting: boolean;
};
export type QuitCardModel = {
  kind: 'quit';
  workout: PlayedWorkout;
  userWorkout: UserWorkout | null;
  isOffline: boolean;
};

/** A card with all that it shows. Which place it has in the deck decides how it is drawn. */
export type Card =
  | ExerciseCardModel
  | MethodCardModel
  | RpeCardModel
  | RestCardModel
  | CountdownCardModel
  | PreviewCardModel
  | BenchmarkTimeCardModel
  | BenchmarkRepsCardModel
  | RoundsCardModel
  | FinisherCardModel
  | WeightTrackerCardModel
  | SwapCardModel
  | PauseCardModel
  | QuitCardModel;
export type CardOf<Kind extends Card['kind']> = Extract<Card, { kind: Kind }>;

/** The time at the right of the header. From `completeAt` on it looks complete. */
export type HeaderTime = { timing: Timing; completeAt: number | null };

export type HeaderModel =
  /** "Take A Rest" */
  | { kind: 'rest'; time: HeaderTime | null }
  /** "Back" closes the quit card. */
  | { kind: 'quit' }
  /** "PAUSED" */
  | { kind: 'paused'; time: HeaderTime | null }
  | { kind: 'group'; title: string; subtitle: string; time: HeaderTime | null };

/** What is left of the player at the foot of the overview, or under an exercise that was opened during a rest. */
export type PanelModel =
  | { kind: 'rest'; timing: Timing }
  | {
      kind: 'exercise';
      name: string;
      summary: string;
      video?: string;
      time: HeaderTime | null;
      /** The round button; null: there is none. */
      button: 'pause' | 'play' | 'Start' | 'Rest' | null;
    };

export type BannerModel =
  /** "2 Rounds Completed!" */
  { kind: 'rounds'; text: string } | { kind: 'personalBest'; exerciseName: string; set: SavedSet };

export type DeckModel = {
  /** Null while it is faded out. */
  header: HeaderModel | null;
  /** Above, in the middle and below. In the middle lies nothing while a cover does. */
  previous: Card | null;
  current: Card | null;
  upNext: Card | null;
  cover: Card | null;
  /** The strip below is in view; else it waits under the edge. */
  showsUpNext: boolean;
  /** Where the card in the middle can be dragged. */
  drag: { back: boolean; forward: boolean };
  panel: PanelModel | null;
  banner: BannerModel | null;
  overlay: Overlay | null;
  /** The button "Back" under a cover, or before the workout has started. */
  backButton: boolean;
};
