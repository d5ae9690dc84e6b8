/*
 * Joins the exercise groups into one library and adds to each exercise up to four others with the
 * same main muscle. Lookups by key or by id both go through the finished `exercises`.
 */
import type { Exercise } from '../../src/workout/types';
import { cardio } from './cardio';
import { core } from './core';
import { legs } from './legs';
import { stretches } from './stretches';
import { upperBody } from './upperBody';

const library = { ...legs, ...upperBody, ...core, ...cardio, ...stretches };
export type ExerciseKey = keyof typeof library;

/**
 * Alternatives are taken from this plain list, so they carry none of their own and the JSON cannot
 * nest without end.
 */
const all = Object.values(library);
const ALTERNATIVES = 4;

/** What trains the same muscle can take an exercise's place. */
const withAlternatives = (exercise: (typeof all)[number]) => ({
  ...exercise,
  alternative_exercises: all
    .filter(({ id, muscle_group }) => {
      return id !== exercise.id && muscle_group.name === exercise.muscle_group.name;
    })
    .slice(0, ALTERNATIVES),
});

export const exercises = Object.fromEntries(
  Object.entries(library).map(([key, exercise]) => [key, withAlternatives(exercise)]),
) as Record<ExerciseKey, ReturnType<typeof withAlternatives>>;

export const findExercise = (id: number): Exercise | undefined =>
  Object.values(exercises).find((exercise) => exercise.id === id);
