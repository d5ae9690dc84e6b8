/*
 * Short style names are generated from a prefix and a list of sizes, then spread into one object.
 * The first call of scale picks how a size is measured, the second makes the entries. The cast
 * gives back the exact keys that Object.fromEntries loses, so a misspelt name fails to compile.
 */
import { SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import type { StyleFragment } from '../StyleFragment';

/** Makes `mt5`, `mt10` and so on: a style for each size, which sets one property. */
const scale =
  (measure: (size: number) => number) =>
  <Prefix extends string, Property extends string, Size extends number>(
    prefix: Prefix,
    property: Property,
    ...sizes: Size[]
  ) =>
    Object.fromEntries(
      sizes.map((size) => [`${prefix}${size}`, { [property]: measure(size) }]),
    ) as { [S in Size as `${Prefix}${S}`]: Record<Property, number> };

/**
 * Tenths of an em: mt15 is a marginTop of em(1.5), not 15 points.
 */
const steps = scale((size) => em(size / 10));
/**
 * The number in the name is the value itself: br8 is a borderRadius of 8.
 */
const points = scale((size) => size);

/**
 * Later spreads replace equal keys without a warning, so a size may stand under one prefix in
 * either steps or points, not both: m3 comes from points, m5 from steps. Negative offsets are
 * written by hand, since scale would put the minus sign into the key and make 't-10'.
 */
export const spacing = {
  ...steps('m', 'margin', 0, 5, 10, 15, 20),
  ...steps('mt', 'marginTop', 0, 2, 5, 10, 15, 20, 30, 40),
  ...steps('mb', 'marginBottom', 0, 5, 10, 15, 20, 25, 30),
  ...steps('ml', 'marginLeft', 0, 5, 10, 15, 20, 30),
  ...steps('mr', 'marginRight', 0, 5, 10, 15, 20, 30),
  ...steps('mh', 'marginHorizontal', 0, 2, 5, 10, 15, 20, 30),
  ...steps('mv', 'marginVertical', 0, 5, 10, 15, 20, 25, 30),

  ...steps('p', 'padding', 0, 5, 10, 15, 20),
  ...steps('pt', 'paddingTop', 0, 5, 10, 15, 20),
  ...steps('pb', 'paddingBottom', 0, 5, 10, 15, 20, 30),
  ...steps('pl', 'paddingLeft', 0, 5, 10, 15, 20),
  ...steps('pr', 'paddingRight', 0, 5, 10, 15, 20, 30),
  ...steps('ph', 'paddingHorizontal', 0, 5, 10, 15, 20),
  ...steps('pv', 'paddingVertical', 0, 5, 7, 10, 15, 20),

  // The smallest steps don't shrink on narrow phones.
  ...points('m', 'margin', 3),
  ...points('mb', 'marginBottom', 3),
  ...points('pv', 'paddingVertical', 3, 6),

  pts: { paddingTop: SPACING.S },
  pbs: { paddingBottom: SPACING.S },
  pls: { paddingLeft: SPACING.S },
  prs: { paddingRight: SPACING.S },
  phs: { paddingHorizontal: SPACING.S },

  ...points('t', 'top', 0, 10, 35, 40),
  ...points('b', 'bottom', 0, 5, 10, 20, 35, 80, 100),
  ...points('l', 'left', 0, 10),
  ...points('r', 'right', 0, 5, 10, 15, 20),
  nt10: { top: -10 },
  nt18: { top: -18 },
  nb10: { bottom: -10 },
  nr10: { right: -10 },
  nr50: { right: -50 },
  nmt25: { marginTop: -25 },

  ...points('br', 'borderRadius', 5, 8, 10, 12, 15, 20, 25),
  ...points('btlr', 'borderTopLeftRadius', 5, 10, 12),
  ...points('btrr', 'borderTopRightRadius', 5, 10, 12),
  ...points('bblr', 'borderBottomLeftRadius', 10),
  ...points('bbrr', 'borderBottomRightRadius', 10),

  marginTop: { marginTop: 20 },
  marginTopSmall: { marginTop: 10 },
  marginBottom: { marginBottom: 20 },
} satisfies StyleFragment;
