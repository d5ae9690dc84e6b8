/*
 * Names for text sizes, weights and letter spacings, each a constant and a type under one name, so
 * a single import serves both values and annotations.
 */
import type { ValueOf } from '@/constants/valueOf';

/**
 * A name added here needs its entry in `TYPE_SCALE`, or that table no longer compiles.
 */
export const FONT_SIZE = {
  Xxxs: 'Xxxs',
  Xxs: 'Xxs',
  Xs: 'Xs',
  S: 'S',
  R: 'R',
  M: 'M',
  L: 'L',
  H1: 'H1',
  H2: 'H2',
  H3: 'H3',
  H4: 'H4',
  Mh1: 'Mh1',
  Mh2: 'Mh2',
  Mh3: 'Mh3',
} as const;
export type FONT_SIZE = ValueOf<typeof FONT_SIZE>;

/** A text without a weight is drawn in the regular one. */
export const WEIGHT = { SemiBold: 'SemiBold', Bold: 'Bold' } as const;
export type WEIGHT = ValueOf<typeof WEIGHT>;

export const LETTER_SPACING = { Low: 'Low', Medium: 'Medium', High: 'High' } as const;
export type LETTER_SPACING = ValueOf<typeof LETTER_SPACING>;
