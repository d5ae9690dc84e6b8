import type { TrainerName } from '@/helpers/trainers';
import type { WorkoutCompletionFlow } from './enums';

// Records of the server carry more fields than the app reads, and leave out what does not apply.
// Ids stay the numbers that the server sends: they are compared strictly.

type Named = { name: string };
type Equipment = { key?: string; name: string; image?: string | null };

type TrainerMedia = {
  thumbnail?: string | null;
  video?: string | null;
  video_first_frame?: string | null;
};

export type Exercise = TrainerMedia & {
  id: number;
  name?: string;
  description?: string | null;
  exercise_type?: string | null;
  completed?: boolean;
  /** Done on one side, then on the other. */
  requires_both_sides?: boolean | null;
  hiit_exercise?: boolean | null;
  muscle_group?: Named | null;
  primary_muscles?: Named[] | null;
  secondary_muscles?: Named[] | null;
  equipment_needed?: Equipment[] | null;
  alternative_exercises?: Exercise[] | null;
  /** The pictures and videos that each trainer recorded. */
  exercise_assets?: (TrainerMedia & { trainer: { id: number } })[] | null;
  /** How many earlier slots of the workout have the same exercise. */
  exerciseIndex?: number;
  /** True until the full record of a chosen alternative has come. */
  loadingAlternativeExercises?: boolean;
};

export type ExerciseSet = {
  order?: number;
  reps?: number | null;
  max_reps?: number | null;
  /** In seconds. */
  time?: number | null;
  weight?: number | null;
  weight_unit?: string | null;
  rpe?: number | null;
  sub_sets?: ExerciseSet[] | null;
};

/** A set as the member logs it. It starts as a copy of the planned one. */
export type TrackedSet = Omit<ExerciseSet, 'weight'> & {
  /** As typed, or as planned. */
  weight?: string | number | null;
  /** The weight's unit, as she sees it. A planned set has none yet. */
  metric?: 'kg' | 'lb' | 'lbs';
  /** Part of her stored log, as on notes. Nothing in the app decides by it. */
  savedToDB?: boolean;
  personalBest?: boolean;
};

export type ExerciseNote = {
  id?: number;
  tempId?: string;
  content: string;
  /** In milliseconds, as `updated_at`. */
  created_at?: number;
  updated_at?: number;
  savedToDB?: boolean;
};

/** How the exercises of a group are done. All lengths are in seconds. */
export type WorkoutGroupInfo = {
  id?: number;
  name?: string;
  grouping_type?: string | null;
  optional?: boolean | null;
  is_timed?: boolean | null;
  number_of_rounds?: number | null;
  number_of_rep_max?: number | null;
  circuit_time_limit?: number | null;
  rest_between_sets?: number | null;
  rest_between_rounds?: number | null;
  rest_between_exercises?: number | null;
  use_workout_exercise_times?: boolean | null;
  can_finish_to_complete_group?: boolean | null;
};

/** The place of an exercise in a workout: its slot. */
export type WorkoutExercise = {
  id: number;
  order?: number;
  exercise: Exercise;
  alternative_exercise?: Exercise | null;
  allow_alternative?: boolean | null;
  /** The key of its group, as WARM_UP or CIRCUIT_ONE. */
  exercise_group: string;
  exercise_type?: string | null;
  exercise_type_description?: string | null;
  workout_group?: WorkoutGroupInfo | null;
  /** As planned, or as the member has logged them. */
  sets?: TrackedSet[] | null;
  /** In seconds: how long the exercise and the rest after it take, where they have lengths of their own. */
  active_time?: number | null;
  rest_time?: number | null;
  /** Makes an exercise of a group without a clock one of work and rest in turns. */
  rest_between_exercise?: number | null;
  incline?: number | null;
  rpe_type?: string | null;
};

export type Workout = {
  id: number;
  name?: string;
  label?: string | null;
  description?: string | null;
  image?: string | null;
  type_of_workout?: string;
  /** The kind of workout that gives it its colour: one of `WorkoutTypes`. */
  workout_colour?: string | null;
  difficulty?: string | null;
  /** In minutes. */
  workout_length?: { min?: number | null; max?: number | null } | null;
  trainer?: (TrainerName & { id: number }) | null;
  /** What content pages tell of her. */
  trainer_id?: number | null;
  category?: (Named & { id?: number; description?: string | null }) | null;
  exercises?: WorkoutExercise[];
  /** The workouts of a group, or of a challenge of several days. */
  children?: Workout[];
  equipment_needed?: Equipment[] | null;

  completed?: boolean;
  completionFlow?: WorkoutCompletionFlow;
  favourite?: boolean;
  featured?: boolean;
  locked?: boolean;

  is_new?: boolean;
  is_optional?: boolean;
  is_benchmark?: boolean;
  is_home_workout?: boolean;
  is_pre_natal?: boolean;
  is_post_natal?: boolean;
  is_live_workout?: boolean;
  is_video_workout?: boolean;
  is_guide_workout?: boolean;
  is_guide_challenge_workout?: boolean;
  is_competition_challenge_workout?: boolean;
  is_final_competition_challenge_workout?: boolean;

  challenge?: { name?: string } | null;
  /** The program week that the workout belongs to. */
  parent?: { id: number; name: string; order: number } | null;
  day_number?: number | null;
  guide_challenge_workout_group?: Named | null;
  competition_challenge_workout_group?: Named | null;
  competition_challenge_started?: boolean;

  timed_workout?: boolean;
  /** In seconds, as the other lengths of the player. */
  rest_between_sets?: number | null;
  rest_between_exercises?: number | null;
  rest_between_rounds?: number | null;
  circuit_time_limit?: number | null;

  video_url?: string | null;
  video_without_music_url?: string | null;
  workouts_breakdown?: string[] | null;
};

/** A class on video: one of the library or of a guide challenge. */
export type LiveWorkout = Workout & {
  workout_duration_minutes?: number | null;
  featured_first_line?: boolean;
  featured_second_line?: boolean;
};

/** A workout in the member's planner. */
export type UserWorkout = {
  id: number;
  workout: Workout;
  /** The planned day, YYYY-MM-DD. */
  date?: string;
  /** The place among the workouts of its day, from 0. */
  order?: number;
  completed?: boolean;
  completed_at?: string | null;
  completion_type?: string | null;
  /** Taken out of the planner, but kept. */
  hide_workout?: boolean;
  is_guide_workout?: boolean;
  is_guide_challenge_workout?: boolean;
  is_competition_challenge_workout?: boolean;
  is_live_workout?: boolean;
  is_video_workout?: boolean;
  /** The program week, by its number and by its name. */
  week_number?: number | null;
  parent_workout_name?: string;
  skipped_warmup?: boolean | null;
  skipped_finisher?: boolean | null;
  stretch_routine?: number | null;
  benchmark_comparison_id?: number | null;
};

/** The workout on show: as the server sent it, and its exercises in their groups. */
export type ActiveWorkout = {
  raw: Workout | null;
  grouped: WorkoutExercise[][];
  stretchOrFinisherChosen?: boolean;
};

/** A group as the player walks through it. */
export type ExerciseGroup = {
  /** One list of entries: an exercise, or those that are done back to back. */
  repetitions: [(WorkoutExercise | WorkoutExercise[])[]];
  group: string | undefined;
  exercises: WorkoutExercise[];
  groupingType: string | null | undefined;
  exerciseGroup: string;
};

/** The supersets and trisets of a workout, and the place in them by the id of the slot. */
export type BackToBackLookup = {
  groups: WorkoutExercise[][];
  exerciseIdToGroup: Record<number, number>;
  exerciseIdToPosition: Record<number, number>;
};

/** A workout in the order in which it is played. */
export type FlattenedWorkout = {
  allExercises: WorkoutExercise[];
  exerciseGroups: ExerciseGroup[];
  backToBackLookup: BackToBackLookup;
};

/** What a benchmark is measured by: a time in seconds, or reps with a weight. */
export type BenchmarkScore = Pick<ExerciseSet, 'time' | 'reps' | 'weight' | 'weight_unit'>;

/** A benchmark that was entered in the player. */
export type BenchmarkResult = BenchmarkScore & {
  workoutExercise: WorkoutExercise;
  /** The exercise that was done: the planned one or the member's alternative. */
  exercise: Exercise;
};

export type BenchmarkHistoryEntry = { created_at: string; sets: BenchmarkScore[] };
