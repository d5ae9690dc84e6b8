import type { GuideDifficulty, WorkoutTypes } from '../../src/constants/enums';
import type { LiveWorkout, Workout, WorkoutExercise } from '../../src/workout/types';
import { type EquipmentName, equipment } from '../exercises/equipment';
import type { Figure, training } from '../media/figures';
import { CLASS_VIDEO, CLASS_WITH_MUSIC } from '../media/moves/moveMedia';
import { trainerCover } from '../media/trainers';
import type { TrainerKey } from '../trainers/trainerIds';
import { trainer } from '../trainers/trainers';
import { classCategories } from './classCategories';
import type { Group } from './groups';

type Wish = {
  id: number;
  name: string;
  trainer: TrainerKey;
  /** What the trainer does on the cover, and what lies beside her. */
  picture: keyof typeof training;
  beside?: Figure[];
  about: string;
  type?: keyof typeof WorkoutTypes | null;
  level?: GuideDifficulty;
  minutes: [min: number, max: number];
  isNew?: boolean;
};

/** The type of a workout, as the record carries it. */
type Kind = 'standard' | 'guide_challenge' | 'live_workout' | 'video_workout';

const described = (
  { id, name, about, type = null, level, isNew = false, ...wish }: Wish,
  kind: Kind,
) => ({
  id,
  name,
  description: about,
  image: trainerCover(wish.trainer, wish.picture, { shape: 'tall', beside: wish.beside }),
  trainer: trainer(wish.trainer),
  type_of_workout: kind,
  workout_colour: type,
  difficulty: level ?? 'ALL_LEVELS',
  // Of one length, not from 30 to 30.
  workout_length: {
    min: wish.minutes[0] < wish.minutes[1] ? wish.minutes[0] : null,
    max: wish.minutes[1],
  },
  is_new: isNew,
  is_live_workout: kind === 'live_workout',
  is_video_workout: kind === 'video_workout',
  is_guide_workout: false,
  children: [] as Workout[],
});

/** The groups of a workout as its slots, each with an id of its own. */
const inPlaces = (workoutId: number, groups: Group[]): WorkoutExercise[] =>
  groups
    .flatMap(({ info, slots }, place) =>
      slots.map((slot) => ({
        ...slot,
        exercise_group: info.name.toUpperCase().replaceAll(' ', '_'),
        workout_group: { id: workoutId * 10 + place, ...info },
      })),
    )
    .map((slot, place) => ({ id: workoutId * 100 + place, order: place + 1, ...slot }));

/** A workout that is done exercise by exercise in the player. */
export function workout({ groups, ...wish }: Wish & { groups: Group[] }): Workout {
  const exercises = inPlaces(wish.id, groups);
  const needed = new Map(
    exercises.flatMap(({ exercise }) =>
      (exercise.equipment_needed ?? []).map((item) => [item.key, item] as const),
    ),
  );
  const isTimed = exercises.every(({ workout_group }) => workout_group?.is_timed);
  return {
    ...described(wish, 'standard'),
    exercises,
    equipment_needed: [...needed.values()],
    is_home_workout: [...needed.keys()].every((key) => key === 'mat'),
    is_benchmark: groups.some(({ info }) => info.grouping_type?.startsWith('BENCHMARK')),
    timed_workout: isTimed,
    rest_between_sets: 45,
    rest_between_exercises: 60,
    rest_between_rounds: 60,
  };
}

type Class = Wish & {
  needs?: EquipmentName[];
  category: string;
  parts?: string[];
  /** There is no version for those who bring music of their own. */
  onlyWithMusic?: boolean;
};

/** A class to follow on video, alone. */
export const videoWorkout = ({
  needs = [],
  category,
  parts = [],
  onlyWithMusic = false,
  ...wish
}: Class): Workout => ({
  ...described(wish, 'video_workout'),
  description: `<p>${wish.about}</p>`,
  category: classCategories.find(({ name }) => name === category) ?? { name: category },
  equipment_needed: equipment(needs),
  workouts_breakdown: parts,
  is_home_workout: true,
  video_url: CLASS_WITH_MUSIC,
  video_without_music_url: onlyWithMusic ? null : CLASS_VIDEO,
});

/** A class of the on-demand library. */
export const liveWorkout = ({
  line,
  ...wish
}: Class & { line?: 'first' | 'second' }): LiveWorkout => ({
  ...videoWorkout(wish),
  type_of_workout: 'live_workout',
  is_live_workout: true,
  is_video_workout: false,
  description: wish.about,
  workout_duration_minutes: wish.minutes[1],
  featured_first_line: line === 'first',
  featured_second_line: line === 'second',
});

/** A workout for each of several days. */
export const challenge = ({ days, ...wish }: Wish & { days: Workout[] }): Workout => ({
  ...described(wish, 'standard'),
  exercises: [],
  children: days,
});

/** A workout as lists show it, without its exercises. */
export const listed = ({ exercises: _exercises, children, ...shown }: Workout): Workout => ({
  ...shown,
  children: children?.map(listed),
});
