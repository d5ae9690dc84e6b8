import type { ValueOf } from '../valueOf';

export const WORKOUT_FLOW_DOCUMENT_TYPE = {
  EquipmentItem: 'workouts-flow-fitness-equipment-item',
  Exercise: 'workouts-flow-exercise',
  ExerciseGroup: 'workouts-flow-exercise-group',
  ExerciseMuscle: 'workouts-flow-exercise-muscle',
  ExerciseSet: 'workouts-flow-exercise-set',
  ExerciseTrainerVideo: 'workouts-flow-exercise-trainer-video',
  Program: 'workouts-flow-program',
  ProgramVariation: 'workouts-flow-program-variation',
  ProgramWeek: 'workouts-flow-program-week',
  ProgramWeekWorkout: 'workouts-flow-program-week-workout',
  RoutineFinisher: 'workouts-flow-routine-finisher',
  RoutineStretch: 'workouts-flow-routine-stretch',
  RoutineWarmup: 'workouts-flow-routine-warmup',
  Trainer: 'workouts-flow-trainer',
  Workout: 'workouts-flow-workout',
  CircuitExerciseConfig: 'workout-flows-exercise-configs-circuit',
  CircuitSetConfig: 'workout-flows-set-configs-circuit',
  EmomExerciseConfig: 'workout-flows-exercise-configs-emom',
  EmomSetConfig: 'workout-flows-set-configs-emom',
  RoundsExerciseConfig: 'workout-flows-exercise-configs-rounds',
  RoundsSetConfig: 'workout-flows-set-configs-rounds',
  StandardExerciseConfig: 'workout-flows-exercise-configs-standard',
  StandardSetConfig: 'workout-flows-set-configs-standard',
  ForTimeExerciseConfig: 'workout-flows-exercise-configs-for-time',
  ForTimeSetConfig: 'workout-flows-set-configs-for-time',
} as const;
export type WORKOUT_FLOW_DOCUMENT_TYPE = ValueOf<typeof WORKOUT_FLOW_DOCUMENT_TYPE>;

export const WorkoutGroupConfigType = {
  CircuitGroupConfig: 'workout-flows-group-configs-circuit',
  EmomGroupConfig: 'workout-flows-group-configs-emom',
  RoundsGroupConfig: 'workout-flows-group-configs-rounds',
  StandardGroupConfig: 'workout-flows-group-configs-standard',
  ForTimeGroupConfig: 'workout-flows-group-configs-for-time',
} as const;
export type WorkoutGroupConfigType = ValueOf<typeof WorkoutGroupConfigType>;

export const ROUNDS_SET_CONFIG_TYPE = {
  Timed: 'timed',
  Reps: 'reps',
  Mixed: 'mixed',
} as const;
export type ROUNDS_SET_CONFIG_TYPE = ValueOf<typeof ROUNDS_SET_CONFIG_TYPE>;
