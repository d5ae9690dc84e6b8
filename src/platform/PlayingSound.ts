export type SoundOptions = {
  mixWithOthers: boolean;
  /** An ambient sound is silent when the phone is. */
  category: 'Ambient' | 'Playback';
};

export type PlayingSound = {
  /** Known as soon as it sounds, in milliseconds; 0 when it can't be heard. */
  length: Promise<number>;
  stop: () => void;
};
