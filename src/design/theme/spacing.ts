/**
 * Names the steps of spacing and gives each its length; `satisfies` turns a name without a length
 * into a type error.
 */
export const SPACING_NAME = {
  None: 'None',
  Xxxxs: 'Xxxxs',
  Xxxs: 'Xxxs',
  Xxs: 'Xxs',
  Xs: 'Xs',
  S: 'S',
  M: 'M',
  L: 'L',
  Xl: 'Xl',
  Xxl: 'Xxl',
} as const;
export type SPACING_NAME = keyof typeof SPACING_NAME;

/** Lengths in density-independent points. */
export const SPACING = {
  None: 0,
  Xxxxs: 4,
  Xxxs: 8,
  Xxs: 12,
  Xs: 16,
  S: 20,
  M: 24,
  L: 36,
  Xl: 48,
  Xxl: 64,
} as const satisfies Record<SPACING_NAME, number>;
