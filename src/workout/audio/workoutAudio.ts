import { ClipPlayer } from './ClipPlayer';
import { CueQueue } from './CueQueue';

/** A browser fetches the long list of clips with the first of them. */
const loadClips = () => import('@/assets/sounds/clips').then(({ clips }) => clips);

/** For a clip that doesn't wait in the queue, such as the name of a round. */
export const clipPlayer = new ClipPlayer(loadClips);

export const cueQueue = new CueQueue(
  clipPlayer,
  (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
);

/** Silences the trainer and the beeps at once. */
export const stopCurrentWorkoutAudio = () => cueQueue.stop();
