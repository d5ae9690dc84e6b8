import type { ValueOf } from '../valueOf';

export const GUIDE_WEEK_NOTE_LABEL = {
  DefaultTitle: 'Training notes',
} as const;
export type GUIDE_WEEK_NOTE_LABEL = ValueOf<typeof GUIDE_WEEK_NOTE_LABEL>;

export const WORKOUT_SCREEN_TYPE = {
  Custom: 'custom',
  Rpe: 'rpe',
  HowTo: 'how-to',
} as const;
export type WORKOUT_SCREEN_TYPE = ValueOf<typeof WORKOUT_SCREEN_TYPE>;

export const RPE_TYPE = {
  Cardio: 'cardio',
  Weights: 'weights',
} as const;
export type RPE_TYPE = ValueOf<typeof RPE_TYPE>;

export const EXERCISE_GROUPING = {
  BenchmarkWeight: 'BENCHMARK_WEIGHT',
  BenchmarkReps: 'BENCHMARK_REPS',
  BenchmarkTime: 'BENCHMARK_TIME',
  Finisher: 'FINISHER',
  StretchAndRecover: 'STRETCH_AND_RECOVER',
  Emom: 'EMOM',
  Circuit: 'CIRCUIT',
  Tabata: 'TABATA',
  Ladders: 'LADDERS',
  Rounds: 'ROUNDS',
  RepMax: 'REP_MAX',
  ForTime: 'FOR_TIME',
} as const;
export type EXERCISE_GROUPING = ValueOf<typeof EXERCISE_GROUPING>;

export const EXERCISE_TYPE = {
  UntilFailure: 'UNTIL_FAILURE',
  PreExhaust: 'PRE_EXHAUST',
  Dropset: 'DROPSET',
  ReversePyramidSet: 'REVERSE_PYRAMID_SET',
  PyramidSet: 'PYRAMID_SET',
  Triset: 'TRISET',
  Superset: 'SUPERSET',
} as const;
export type EXERCISE_TYPE = ValueOf<typeof EXERCISE_TYPE>;
