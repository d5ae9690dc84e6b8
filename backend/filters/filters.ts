/*
 * Defines the filter groups of the workout list and applies a member's choice to the catalogue.
 * Each option is a label with a test for a workout. `appFilters` sends out only the labels, and
 * `filtered` gets them back and looks up the tests by them, so a label is also the key: renaming
 * one changes what a selection must say.
 */
import type { Workout } from '../../src/workout/types';
import { trainers } from '../trainers/trainers';
import { catalogue } from '../workouts/catalogue';

/** What the options of a group let through. */
type Options = Record<string, (workout: Workout) => boolean>;
type Filter = { key: string; name: string; type: 'checkbox' | 'radio'; options: Options };

/**
 * A workout without a length counts as 0 minutes and so falls under "Up to 7 mins".
 */
const longest = ({ workout_length }: Workout) => workout_length?.max ?? 0;
/**
 * Both ends belong to the range: 15 minutes is in "8 to 15 mins", 16 in the next.
 */
const lasting = (from: number, to: number) => (workout: Workout) =>
  longest(workout) >= from && longest(workout) <= to;

const ofType =
  (...types: string[]) =>
  ({ workout_colour }: Workout) =>
    types.includes(workout_colour ?? '');

/**
 * Workouts for all levels pass whichever level is chosen.
 */
const forLevel =
  (level: string) =>
  ({ difficulty }: Workout) =>
    difficulty === level || difficulty === 'ALL_LEVELS';

/**
 * A workout that lists no equipment fails here, but passes "Nothing at all".
 */
const needing =
  (item: string) =>
  ({ equipment_needed }: Workout) =>
    equipment_needed?.some(({ key }) => key === item) ?? false;

const filters: Filter[] = [
  {
    key: 'duration',
    name: 'How long do you have?',
    type: 'radio',
    options: {
      'Up to 7 mins': lasting(0, 7),
      '8 to 15 mins': lasting(8, 15),
      '16 to 30 mins': lasting(16, 30),
      'Over 30 mins': lasting(31, 999),
    },
  },
  {
    key: 'workout_type',
    name: 'What do you feel like?',
    type: 'checkbox',
    options: {
      Cardio: ofType('CARDIO', 'RUNNING'),
      'Full body': ofType('FULL_BODY'),
      'Target areas': ofType('TARGET_AREAS_WORKOUT'),
      'Yoga & barre': ofType('YOGA', 'BARRE'),
      'Stretch & recover': ofType('STRETCH_AND_RECOVER'),
      Challenges: ofType('CHALLENGE'),
      Classes: ofType('ON_DEMAND'),
    },
  },
  {
    key: 'difficulty',
    name: 'Level',
    type: 'checkbox',
    options: {
      Beginner: forLevel('BEGINNER'),
      Intermediate: forLevel('INTERMEDIATE'),
      Advanced: forLevel('ADVANCED'),
    },
  },
  {
    key: 'equipment',
    name: 'What is at hand?',
    type: 'checkbox',
    options: {
      'Nothing at all': ({ equipment_needed = [] }) => !equipment_needed?.length,
      Mat: needing('mat'),
      Dumbbells: needing('dumbbells'),
      Kettlebell: needing('kettlebell'),
      Barbell: needing('barbell'),
    },
  },
  {
    key: 'trainer',
    name: 'Trainer',
    type: 'checkbox',
    options: Object.fromEntries(
      trainers
        .filter(({ draft }) => !draft)
        .map(({ id, first_name }): [string, Options[string]] => [
          first_name,
          ({ trainer }) => trainer?.id === id,
        ]),
    ),
  },
];

export const appFilters = () =>
  filters.map(({ options, ...filter }) => ({ ...filter, options: Object.keys(options) }));

/** The workouts that one chosen option of each group lets through. A group without a choice asks for nothing. */
export function filtered(selection: Record<string, string[]>) {
  // Turns the selection into one list of tests per group. Unknown labels yield no test, and a
  // group left with none is dropped; kept as an empty list, it would let no workout through.
  const asked = filters.flatMap(({ key, options }) => {
    const chosen = (selection[key] ?? []).flatMap((option) => options[option] ?? []);
    return chosen.length ? [chosen] : [];
  });
  // Options within a group widen the result, groups narrow it. With "8 to 15 mins", "Mat" and
  // "Dumbbells" chosen, a 12-minute workout with a mat passes and a 20-minute one does not. With
  // nothing asked, the whole catalogue comes back.
  return catalogue.filter((workout) =>
    asked.every((chosen) => chosen.some((letsThrough) => letsThrough(workout))),
  );
}
