import type { ValueOf } from '../valueOf';

export const GUIDE_NOTES_DOCUMENT_TYPE = {
  GuideNoteAssignment: 'guide-note-assignment',
  GuideNote: 'guide-note',
  Guide: 'guide-assignment',
} as const;
export type GUIDE_NOTES_DOCUMENT_TYPE = ValueOf<typeof GUIDE_NOTES_DOCUMENT_TYPE>;

export const GUIDE_FREQUENCY = {
  ThreeTimesPerWeek: 'three_times_per_week',
  FourTimesPerWeek: 'four_times_per_week',
  FiveTimesPerWeek: 'five_times_per_week',
  SixTimesPerWeek: 'six_times_per_week',
} as const;
export type GUIDE_FREQUENCY = ValueOf<typeof GUIDE_FREQUENCY>;

export const GUIDE_DIFFICULTY = {
  Beginner: 'BEGINNER',
  Intermediate: 'INTERMEDIATE',
  Advanced: 'ADVANCED',
  Expert: 'EXPERT',
  BeginnerIntermediate: 'BEGINNER_INTERMEDIATE',
  IntermediateAdvanced: 'INTERMEDIATE_ADVANCED',
  AdvancedExpert: 'ADVANCED_EXPERT',
  AllLevels: 'ALL_LEVELS',
  OpenLevel: 'OPEN_LEVEL',
} as const;
export type GUIDE_DIFFICULTY = ValueOf<typeof GUIDE_DIFFICULTY>;

export const WORKOUT_SCREEN_DOCUMENT_TYPE = {
  WorkoutScreen: 'workout-screen',
  WorkoutScreenAssignment: 'workout-screen-assignment',
  RpeDescription: 'rpe-description',
} as const;
export type WORKOUT_SCREEN_DOCUMENT_TYPE = ValueOf<typeof WORKOUT_SCREEN_DOCUMENT_TYPE>;
