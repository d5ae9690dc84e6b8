import { getAudioExerciseName } from '@/workout/audio/getAudioExerciseName';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getAudioNameForTime } from '@/workout/rules/audioCueNames';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { BackToBackLookup, Exercise, WorkoutExercise } from '@/workout/types';

const { LADDERS, TABATA } = ExerciseGroupingTypes;

type Announced = {
  slot: WorkoutExercise;
  /** What she does in it. */
  exercise: Exercise;
  /** The trainer's word before the names of her clips. */
  slug: string;
  backToBackLookup: BackToBackLookup;
};

/** "Jump squat, three sets, twelve reps, each side, superset": the clips with which the trainer names an exercise. */
export function exerciseCues({ slot, exercise, slug, backToBackLookup }: Announced) {
  const grouping = getGroupingTypeForWorkoutExercise(slot);
  const { sets, exercise_type: type } = slot;
  const [first] = sets ?? [];
  const isPartner =
    grouping === LADDERS &&
    type === 'SUPERSET' &&
    backToBackLookup.exerciseIdToPosition[slot.id] !== 0;
  const amount = first?.time ? getAudioNameForTime(first.time) : first?.reps && `${first.reps}reps`;

  return [
    getAudioExerciseName(exercise.name ?? ''),
    grouping !== TABATA && `${sets?.length ?? 0}sets`,
    !isPartner && amount,
    exercise.requires_both_sides && !grouping.includes('BENCHMARK') && 'eachside',
    grouping !== LADDERS && type?.toLowerCase().replace(/[\s_]/g, ''),
  ].flatMap((clip) => (clip ? `${slug}${clip}` : []));
}
