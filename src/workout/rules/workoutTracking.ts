/*
 * Gathers the properties of workouts and exercises that are sent to analytics. The kind of workout
 * decides where equipment and length are read from, and the result is merged with the fields that
 * are read alike for any kind. The functions just build objects; sending them is left to the
 * caller.
 */
import { ImmutableText } from '@/constants/texts';
import { TYPE_OF_WORKOUT } from '../enums';
import type { LiveWorkout, WorkoutExercise } from '../types';
import { getMinMaxTimeForWorkout } from './listTexts';

const namesOf = (items?: readonly { name: string }[] | null) =>
  items?.map(({ name }) => name).join(', ') ?? '';

/**
 * Slots that need nothing give an empty text and are filtered out before the join. Names are not
 * made unique: Bench and Bar, then nothing, then Bar again give "Bench, Bar, Bar".
 */
export const getEquipmentRequiredForWorkoutExercises = (slots: readonly WorkoutExercise[] = []) =>
  slots
    .map((slot) => namesOf(slot.exercise.equipment_needed))
    .filter(Boolean)
    .join(', ');

function equipmentAndLength(workout: LiveWorkout) {
  switch (workout.type_of_workout) {
    // A standard workout is described by what its exercises need; the two kinds below have a list
    // on the workout itself.
    case TYPE_OF_WORKOUT.StandardWorkout:
      return {
        workout_equipment: getEquipmentRequiredForWorkoutExercises(workout.exercises),
        workout_length: getMinMaxTimeForWorkout(workout.workout_length),
      };
    case TYPE_OF_WORKOUT.VideoWorkout:
      return {
        workout_equipment: namesOf(workout.equipment_needed),
        workout_length: getMinMaxTimeForWorkout(workout.workout_length),
      };
    case TYPE_OF_WORKOUT.LiveWorkout:
      // The length is a single number here, not a range: 45 gives "45 mins".
      return {
        workout_equipment: namesOf(workout.equipment_needed),
        workout_length: `${workout.workout_duration_minutes} ${ImmutableText.MINS}`,
      };
    default:
      // Both keys are still there for other kinds, with undefined as their value.
      return { workout_equipment: undefined, workout_length: undefined };
  }
}

/** What analytics learns of a workout. */
export const getWorkoutPropsForTracking = (
  workout: LiveWorkout,
  favouriteIds?: readonly number[] | null,
) => ({
  workout_name: workout.name,
  workout_category: workout.workout_colour,
  workout_difficulty: workout.difficulty,
  is_home_workout: workout.is_home_workout,
  is_workout_favourited: favouriteIds?.includes(workout.id) ?? false,
  ...equipmentAndLength(workout),
});

/**
 * The type that is reported is the name of the slot's group, not a property of the exercise.
 * Without a slot the result is an empty object.
 */
export const getWorkoutExerciseTrackingAttributes = (slot?: WorkoutExercise | null) =>
  slot
    ? {
        exercise_name: slot.exercise.name,
        exercise_muscle_group: slot.exercise.muscle_group?.name,
        exercise_type: slot.workout_group?.name,
      }
    : {};
