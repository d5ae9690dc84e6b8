import type { trainers } from '../trainers';
import { type MoveName, stretches } from './moves';

type TrainerKey = keyof typeof trainers;

/** Coria leads the stretches of all trainers. */
const leader = (trainer: TrainerKey, move: MoveName): TrainerKey =>
  move in stretches ? 'coria' : trainer;

/** The videos that tools/assets/moves.ts makes. */
export const filmed = (trainers: TrainerKey[], names: MoveName[]) =>
  trainers.flatMap((trainer) =>
    names.filter((name) => leader(trainer, name) === trainer).map((name) => ({ trainer, name })),
  );

/** A trainer's picture and looping video of a move. The picture is how the video begins. */
export function moveMedia(trainer: TrainerKey, move: MoveName) {
  const path = `/media/moves/${leader(trainer, move)}/${move}`;
  return { thumbnail: `${path}.png`, video: `${path}.mp4`, video_first_frame: `${path}.png` };
}

/** Half a minute of a class, for all that plays a whole one. */
export const CLASS_VIDEO = '/media/moves/class.mp4';
export const CLASS_WITH_MUSIC = '/media/moves/class-with-music.mp4';
