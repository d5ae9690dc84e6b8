import type { PlayingSound, SoundOptions } from './PlayingSound';

/** The address that `require` gives for a sound that ships with the app. */
export type Sound = string;

/** Plays a sound once. A browser always mixes, and refuses sounds until the page was touched. */
export function playSound(sound: Sound, _options: SoundOptions): PlayingSound {
  const audio = new Audio(sound);
  const length = audio.play().then(
    () => audio.duration * 1000,
    () => 0,
  );
  return { length, stop: () => audio.pause() };
}
