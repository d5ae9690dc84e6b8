type Voice = {
  /** Below 1 the voice sounds darker, and speaks slower. */
  timbre: number;
  /** The height of its melody, in Hz. */
  melody: number;
  /** Above 1 it takes more time for each word. */
  stretch: number;
};

/** By the word before each trainer's cues; "audio" is the lead trainer's. */
export const voices = {
  audio: { timbre: 1, melody: 185, stretch: 1 },
  devuru: { timbre: 0.94, melody: 200, stretch: 0.96 },
  coria: { timbre: 0.98, melody: 165, stretch: 1.1 },
  pell: { timbre: 1.03, melody: 190, stretch: 1.02 },
  nevra: { timbre: 0.9, melody: 185, stretch: 0.92 },
} satisfies Record<string, Voice>;
