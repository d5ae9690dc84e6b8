import { ExerciseConstants } from '@/constants/exerciseConstants';
import { PlayerText } from '@/constants/texts';
import { Format } from '@/helpers/durations';
import { letterIsVowel } from '@/helpers/texts';
import { ExerciseGroupingTypes } from '@/workout/enums';
import {
  getExerciseGroupDisplayName,
  isCircuitRounds,
  isRoundButNotFirstRound,
} from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import {
  getDescriptionForGroupingType,
  getExerciseMetadataForPreviewGroup,
} from '@/workout/rules/groupPreview';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { restLeftOnPreview } from './crossings';
import type { CardOf } from './DeckModel';
import { isClosedBefore } from './decideBackward';
import { exerciseAt, groupExercises, groupOf, nextExercise } from './places';

const { BENCHMARK_REPS, BENCHMARK_TIME } = ExerciseGroupingTypes;
const keys = ExerciseConstants.exerciseGroup;

// The cards that lie between two groups.

const COUNT_FROM = 5;

/** Once the workout runs these are counted in without a button. */
const withoutButtons: string[] = [
  keys.WORKOUT,
  keys.FINISHER,
  keys.STRETCH_AND_RECOVER,
  keys.ROUND_1,
  keys.ROUND_2,
  keys.ROUND_3,
  keys.ROUND_4,
  keys.CIRCUIT_ONE,
  keys.CIRCUIT_TWO,
  keys.CIRCUIT_THREE,
  keys.CIRCUIT_FOUR,
];

export function countdownCard(
  view: PlayerView,
  into: number,
  { isFirst = false, count = COUNT_FROM, isHidden = false } = {},
): CardOf<'countdown'> {
  const slot = exerciseAt(view, into) ?? view.host.workoutExercise;
  const hasStarted = view.store.workoutInProgress.workoutStarted;
  const canTap = isFirst || count < COUNT_FROM;
  const isClosed = !isFirst && (isCircuitRounds(slot) || isClosedBefore(view, into));
  const hasButtons =
    canTap && !isClosed && !(hasStarted && withoutButtons.includes(slot.exercise_group));
  const name = slot.workout_group?.name ?? '';
  return {
    kind: 'countdown',
    isFirst,
    count,
    title: getExerciseGroupDisplayName(name),
    instructions: instructionsOf(slot),
    firstName: view.store.offlineData.profileData.first_name ?? '',
    canTap,
    canGoBack: hasButtons,
    skipLabel: hasButtons ? skipLabelOf(slot) : null,
    isHidden,
  };
}

function skipLabelOf({ exercise_group: key }: WorkoutExercise) {
  if (key === keys.WARM_UP) return PlayerText.SKIP_WARM_UP;
  return isRoundButNotFirstRound(key) ? PlayerText.SKIP_REST : null;
}

/** A strength test is explained before it begins. */
function instructionsOf(slot: WorkoutExercise) {
  const name = slot.exercise.name ?? '';
  const exercise = `${letterIsVowel(name.charAt(0)) ? 'an' : 'a'} ${name}`;
  switch (getGroupingTypeForWorkoutExercise(slot)) {
    case BENCHMARK_TIME:
      return PlayerText.timeTest(exercise);
    case BENCHMARK_REPS: {
      const time = Format.timeMinutesAndSecondsWords(slot.sets?.[0]?.time ?? 0, true);
      return PlayerText.repsTest(exercise, time.toLowerCase());
    }
    default:
      return null;
  }
}

export function previewCard(view: PlayerView, into: number, now: number): CardOf<'preview'> | null {
  const { host, store } = view;
  const slot = exerciseAt(view, into);
  const group = slot && groupOf(view, slot);
  if (!slot || !group) return null;
  const name = slot.workout_group?.name ?? '';
  const isOptional = !!slot.workout_group?.optional;
  const startLabel = restLeftOnPreview(view, now) > 0 ? PlayerText.SKIP_REST : PlayerText.START;
  return {
    kind: 'preview',
    testID: `${slot.workout_group?.grouping_type}_GROUP_PREVIEW`,
    group,
    workout: host.workout,
    isGuide: !!host.isGuide,
    isOffline: !!host.offline,
    title: name,
    metadata: getExerciseMetadataForPreviewGroup(slot, groupExercises(view, slot)),
    description: getDescriptionForGroupingType(
      slot.workout_group ?? {},
      store.offlineData.workoutGroupDescriptions,
    ),
    isOptional,
    startLabel: isOptional ? PlayerText.startGroup(name) : startLabel,
    canGoBack: !store.workoutInProgress.workoutStarted,
    skipLabel: isOptional ? PlayerText.skipGroup(name) : null,
  };
}

export const finisherCard = (view: PlayerView, canComplete: boolean): CardOf<'finisherChoice'> => ({
  kind: 'finisherChoice',
  finisher: nextExercise(view)?.exercise_group === keys.FINISHER,
  stretchRoutine: !view.host.offline,
  trainer: view.host.workout.trainer,
  canComplete,
});
