/*
 * Runs each case through generateSecondaryTitles with the same two trainers and compares both
 * titles at once. The cases cover summaries that hold only trainer ids as well as a whole record
 * that brings its trainer along.
 */
import type { CONTENT_ITEMS_SECTION_APPEARANCE } from '@/constants/contentModel';
import type { Trainer } from '@/programs/types';
import type { BackendItem } from '../types';
import { generateSecondaryTitles } from './generateSecondaryTitles';

const trainers = [
  { id: 1, first_name: 'Ana' },
  { id: 2, first_name: 'Bea' },
] as Trainer[];

/**
 * Names one trainer by id; cases spread it and change single fields to reach the other branches.
 */
const workout = {
  id: 9,
  trainer_id: 1,
  workout_length: { min: 20, max: 30 },
  difficulty: 'BEGINNER',
};
/**
 * The ids are in the reverse order of the trainers above, yet the case expects "Ana, Bea": the
 * names follow the list of trainers, not the ids.
 */
const program = {
  id: 7,
  trainer_ids: [2, 1],
  duration_weeks: 8,
  workout_frequency: 'three_times_per_week',
  duration_workouts: 45,
};

/**
 * In order: the name of the case, the appearance, the kind of record, its data and the expected
 * titles.
 */
type Case = [
  string,
  CONTENT_ITEMS_SECTION_APPEARANCE,
  BackendItem['djangoItemType'],
  NonNullable<BackendItem['djangoItemData']>,
  object,
];

// A length of 0 to 0 counts as no length and leaves the trainer alone in the subtitle. A program
// of nobody gets no titles at all, although its weeks are known.
test.each<Case>([
  ['a workout', 'regular-carousel', 'StandardWorkout', workout, { subtitle: 'With Ana' }],
  [
    'a workout of two trainers',
    'featured-carousel',
    'LiveWorkout',
    { ...workout, secondary_trainer_id: 2 },
    { subtitle: 'Ana & Bea | 20-30 mins' },
  ],
  [
    'a workout without a trainer',
    'featured-carousel',
    'StandardWorkout',
    { ...workout, trainer_id: null },
    { subtitle: '20-30 mins' },
  ],
  [
    'a workout of any length',
    'regular-list',
    'StandardWorkout',
    { ...workout, workout_length: { min: 0, max: 0 } },
    { subtitle: 'Ana', extraTitle: 'Beginner' },
  ],
  ['a row', 'boxed-list', 'StandardWorkout', workout, { subtitle: 'Ana | Beginner' }],
  [
    'a program',
    'featured-carousel',
    'Guide',
    program,
    { subtitle: '8 weeks | 3 days | 45 mins', extraTitle: 'With Ana, Bea' },
  ],
  [
    'the whole record of a program',
    'featured-carousel',
    'Guide',
    { id: 7, trainer: { id: 2, first_name: 'Bea' }, program_duration: 8, time_per_workout: 45 },
    { subtitle: '8 weeks | 45 mins', extraTitle: 'With Bea' },
  ],
  ['a program of nobody', 'featured-carousel', 'Guide', { id: 7, duration_weeks: 8 }, {}],
])('%s in a %s', (_what, appearance, djangoItemType, djangoItemData, titles) => {
  const item = {
    type: 'django-content-item',
    djangoItem: { djangoItemType, djangoItemData },
  } as const;
  // toEqual ignores keys whose value is undefined, so a title that is absent and one that is
  // undefined both pass.
  expect(generateSecondaryTitles(item, appearance, trainers)).toEqual(titles);
});
