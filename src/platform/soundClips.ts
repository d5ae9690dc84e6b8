import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { PlayingSound, SoundOptions } from './PlayingSound';

/** What `require` gives for a sound that ships with the app. */
export type Sound = number;

/** Plays a sound once, whatever else is playing. */
export function playSound(sound: Sound, { mixWithOthers, category }: SoundOptions): PlayingSound {
  const player = createAudioPlayer(sound);
  let isOver = false;
  let tellLength = (_milliseconds: number) => {};
  const length = new Promise<number>((resolve) => {
    tellLength = resolve;
  });
  const end = () => {
    isOver = true;
    tellLength(0);
    player.remove();
  };

  player.addListener('playbackStatusUpdate', ({ isLoaded, duration, didJustFinish, error }) => {
    // An iPhone may not know the length yet when it has loaded the sound.
    if (isLoaded && duration > 0 && !error) tellLength(duration * 1000);
    if (didJustFinish || error) end();
  });
  const play = () => isOver || player.play();
  setAudioModeAsync({
    playsInSilentMode: category === 'Playback',
    interruptionMode: mixWithOthers ? 'mixWithOthers' : 'doNotMix',
    allowsRecording: false,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  }).then(play, play);

  const stop = () => {
    player.pause();
    end();
  };
  return { length, stop };
}
