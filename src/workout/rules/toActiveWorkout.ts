/*
 * Turns a loaded workout into the two shapes that are kept side by side: the whole workout as raw,
 * and its exercise slots as a list of groups. Slots are first reset and given the trainer's media,
 * then grouped, so both shapes hold the same prepared slots. Choosing a stretch routine later
 * takes these shapes as input and returns a new pair. The inputs are copied, not changed.
 */
import { ExerciseConstants } from '@/constants/exerciseConstants';
import { groupInOrder, present } from '@/helpers/lists';
import type { ActiveWorkout, Exercise, Workout, WorkoutExercise } from '../types';
import { hasTrainerMedia, withTrainerMedia } from './trainerMedia';

const { FINISHER, STRETCH_AND_RECOVER } = ExerciseConstants.exerciseGroup;

type Trainer = Workout['trainer'];
type Shown = Pick<ActiveWorkout, 'raw' | 'grouped'>;

/** Readies a loaded workout for the overview and the player: nothing done yet, in its groups. */
export function toActiveWorkout(workout: Workout): Shown {
  // A workout without an exercise list is passed on as it is, with no groups.
  if (!workout.exercises) return { raw: workout, grouped: [] };
  const exercises = workout.exercises.map((slot) => readySlot(slot, workout.trainer));
  // Slots are grouped by the name of their workout group; one without a name is given the key
  // null.
  const groups = groupInOrder(exercises, (slot) => slot.workout_group?.name ?? null);
  return { raw: { ...workout, exercises }, grouped: [...groups.values()] };
}

function readySlot(slot: WorkoutExercise, trainer: Trainer): WorkoutExercise {
  const { exercise, alternative_exercise } = slot;
  // The resets come after the spreads, so a completed flag that was loaded with the exercise
  // cannot survive. The alternative's key is added when there is one.
  return {
    ...slot,
    exercise: {
      ...withTrainerMedia(exercise, trainer),
      completed: false,
      alternative_exercises: alternativesOf(exercise, trainer),
    },
    ...(alternative_exercise && {
      alternative_exercise: { ...alternative_exercise, completed: false },
    }),
  };
}

function alternativesOf({ alternative_exercises }: Exercise, trainer: Trainer) {
  const alternatives = present(alternative_exercises);
  // With a trainer, an alternative stays in the choice when she has media for it, and is then
  // shown with that media. Without a trainer there is nothing to match, so no alternative is
  // dropped for it.
  return trainer
    ? alternatives
        .filter((exercise) => hasTrainerMedia(exercise, trainer))
        .map((exercise) => withTrainerMedia(exercise, trainer))
    : alternatives;
}

const isFinisher = (slot: WorkoutExercise) => slot.exercise_group === FINISHER;

/** The workout with the routine in the place of its finisher. */
export function withStretchRoutine(
  raw: Workout,
  grouped: WorkoutExercise[][],
  routine: Workout,
): Shown {
  const stretches = routine.exercises ?? [];
  // The map makes a new array, so the sort leaves the routine's own list in its order. A slot
  // without an order counts as 0 and comes to the front of positive ones.
  const stretchGroup = stretches
    .map((slot) => ({
      ...slot,
      exercise: withTrainerMedia(slot.exercise, raw.trainer),
      exercise_group: STRETCH_AND_RECOVER,
    }))
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  // The finisher goes from both shapes: raw loses the single slots, grouped loses a whole group as
  // soon as one of its slots is a finisher. The stretches go to the end as one group.
  return {
    raw: {
      ...raw,
      exercises: [...(raw.exercises ?? []), ...stretches].filter((slot) => !isFinisher(slot)),
    },
    grouped: [...grouped.filter((group) => !group.some(isFinisher)), stretchGroup],
  };
}
