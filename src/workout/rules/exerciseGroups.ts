import { EXERCISE_GROUPING } from '@/constants/contentModel';
import { ExerciseConstants } from '@/constants/exerciseConstants';
import { wordsToNumber } from '@/helpers/numberWords';
import { beUnitTypeFormat } from '@/helpers/units';

const { exerciseGroup, exerciseGroupDisplayNames } = ExerciseConstants;

/** Newer workouts name their circuits; the app goes by the older keys. */
export const mapV3WorkoutGroupNameToV2 = {
  'Circuit 1': exerciseGroup.CIRCUIT_ONE,
  'Circuit 2': exerciseGroup.CIRCUIT_TWO,
  'Circuit 3': exerciseGroup.CIRCUIT_THREE,
  'Circuit 4': exerciseGroup.CIRCUIT_FOUR,
} as const;

const displayNames = new Map<string, string>(Object.entries(exerciseGroupDisplayNames));

export const getExerciseGroupDisplayName = (group: string) => displayNames.get(group) ?? group;

export const isRoundButNotFirstRound = (group: string) =>
  group.includes('ROUND_') && group !== exerciseGroup.ROUND_1;

export const noRestBetweenExerciseForGroup = (group: string) =>
  group === exerciseGroup.STRETCH_AND_RECOVER;

const groupsWithoutGestures: string[] = [
  exerciseGroup.WARM_UP,
  exerciseGroup.CIRCUIT_ONE,
  exerciseGroup.CIRCUIT_TWO,
  exerciseGroup.CIRCUIT_THREE,
  exerciseGroup.CIRCUIT_FOUR,
];
export const shouldDisableGestures = (group: string) => groupsWithoutGestures.includes(group);

/** The place of a numbered circuit among the circuits, from 0; -1 for other groups. */
export const getCircuitIndex = (group: string) =>
  group.includes('CIRCUIT_') ? (wordsToNumber(group.slice('CIRCUIT_'.length)) ?? 0) - 1 : -1;

type InGroup = {
  workout_group?: { grouping_type?: string | null; optional?: boolean | null } | null;
};

export const isCircuitRounds = (exercise?: InGroup | null) =>
  beUnitTypeFormat(exercise?.workout_group?.grouping_type) === EXERCISE_GROUPING.Circuit;

export const isRoundGroupExercise = (exercise?: InGroup | null) =>
  exercise?.workout_group?.grouping_type === EXERCISE_GROUPING.Rounds;

const previewedGroupings: unknown[] = [
  EXERCISE_GROUPING.Emom,
  EXERCISE_GROUPING.Tabata,
  EXERCISE_GROUPING.Circuit,
  EXERCISE_GROUPING.Ladders,
  EXERCISE_GROUPING.ForTime,
];
/** Whether the player introduces the group before its first exercise. */
export const shouldDisplayGroupPreview = (exercise?: InGroup | null) =>
  !!exercise?.workout_group?.optional ||
  previewedGroupings.includes(exercise?.workout_group?.grouping_type);

/** Whole workouts are no circuits any more, only groups of them are. */
export const isCircuitWorkout = (_workout?: unknown) => false;
