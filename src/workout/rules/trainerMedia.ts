/*
 * Finds a trainer's own recording among the assets of an exercise and lays it over the exercise's
 * standard media.
 */
import { present } from '@/helpers/lists';
import type { Exercise, Workout } from '../types';

type Trainer = Workout['trainer'];

export const hasTrainerMedia = (exercise: Exercise, trainer: NonNullable<Trainer>) =>
  !!findMedia(exercise, trainer);

/** The exercise as the workout's trainer shows it, where she has recorded it. */
export function withTrainerMedia(exercise: Exercise, trainer: Trainer): Exercise {
  const media = findMedia(exercise, trainer);
  // Without a trainer or a recording by her, the caller gets the same object back, not a copy.
  if (!media) return exercise;
  const { thumbnail, video, video_first_frame } = media;
  // The three fields are replaced together, so picture and video come from one recording.
  return { ...exercise, thumbnail, video, video_first_frame };
}

const findMedia = ({ exercise_assets }: Exercise, trainer: Trainer) =>
  trainer && present(exercise_assets).find((media) => media.trainer?.id === trainer.id);
