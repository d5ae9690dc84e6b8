import { clips } from '@/assets/sounds/clips';
import { catalogue } from '../../../backend/workouts/catalogue';
import {
  getAudioNameForGroup,
  getAudioNameForTime,
  getAudioSlugForWorkout,
} from '../rules/audioCueNames';
import type { WorkoutExercise } from '../types';
import { getAudioExerciseName } from './getAudioExerciseName';

/** Whatever the player may say about an exercise of a workout. */
const cuesOf = ({ exercise, sets, exercise_type, workout_group: group }: WorkoutExercise) => [
  ...[exercise, ...(exercise.alternative_exercises ?? [])].map(({ name }) => {
    return getAudioExerciseName(name ?? '');
  }),
  `${sets?.length}sets`,
  ...(sets ?? []).flatMap(({ time, reps }, place) => [
    `set${place + 1}`,
    time ? getAudioNameForTime(time) : reps && `${reps}reps`,
  ]),
  ...(exercise_type ? [exercise_type.toLowerCase().replaceAll('_', '')] : []),
  getAudioNameForGroup(group?.name),
  `round${group?.number_of_rounds || 1}`,
  ...[group?.rest_between_sets, group?.rest_between_exercises, group?.rest_between_rounds].map(
    (rest) => getAudioNameForTime(rest ?? 0),
  ),
  'rest',
  'startworkout',
  'switchsides',
  'eachside',
];

test('each trainer has recorded what her workouts need', () => {
  const missing = catalogue.flatMap((workout) => {
    const slug = getAudioSlugForWorkout(workout);
    return (workout.exercises ?? [])
      .flatMap(cuesOf)
      .map((cue) => cue && `${slug}${cue}`)
      .filter((name) => name && !clips[name]);
  });
  expect([...new Set(missing)]).toEqual([]);
});
