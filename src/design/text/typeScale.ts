import type { FONT_SIZE, LETTER_SPACING, WEIGHT } from './textNames';

/** Points for each size: the letters, and the line that they stand on. */
export const TYPE_SCALE = {
  Xxxs: { fontSize: 8, lineHeight: 11 },
  Xxs: { fontSize: 10, lineHeight: 14 },
  Xs: { fontSize: 12, lineHeight: 16 },
  S: { fontSize: 14, lineHeight: 20 },
  R: { fontSize: 15, lineHeight: 22 },
  M: { fontSize: 16, lineHeight: 22 },
  L: { fontSize: 18, lineHeight: 24 },
  H4: { fontSize: 18, lineHeight: 22 },
  H3: { fontSize: 22, lineHeight: 26 },
  H2: { fontSize: 26, lineHeight: 30, letterSpacing: -0.3 },
  H1: { fontSize: 32, lineHeight: 36, letterSpacing: -0.5 },
  Mh3: { fontSize: 30, lineHeight: 33 },
  Mh2: { fontSize: 38, lineHeight: 41 },
  Mh1: { fontSize: 46, lineHeight: 50 },
} as const satisfies Record<FONT_SIZE, object>;

export const SPACING_BETWEEN_LETTERS = {
  Low: 0.5,
  Medium: 1,
  High: 2,
} as const satisfies Record<LETTER_SPACING, number>;

/** Phones know a face by one family name, without a fallback behind it. */
export const FACE = {
  Regular: 'RoreruzuvoZov-Regular',
  SemiBold: 'RoreruzuvoZov-SemiBold',
  Bold: 'RoreruzuvoZov-Bold',
  Display: 'Zaravovadi VF Medium',
  Accent: 'Better Times',
} as const satisfies Record<WEIGHT | 'Regular' | 'Display' | 'Accent', string>;
