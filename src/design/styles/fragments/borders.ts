/*
 * Collects border styles by name, from full frames and single lines to corner radii. Most are made
 * by small helpers that take a colour and sometimes a width, so entries of a kind differ only in
 * those arguments. Some entries set a colour or a width alone, such as `borderWhite` and
 * `noBorder`; they are meant to be combined with another style and draw no line by themselves.
 * Several radii derive from `defaultBorderRadius` and follow it when it changes, while others are
 * fixed numbers.
 */
import { GraysColour, PrimaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import { border, bottomCorners, lineAbove, lineBelow, lineRight, pill, topCorners } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Adds clipping to a plain border, so that content such as a picture does not stick out over
 * rounded corners; the entry `border` has no such clipping. The width is 1 unless given, as in
 * `whiteBorder` with 2. `as const` keeps "hidden" a literal type, without which it would widen to
 * string and fail the `StyleFragment` check.
 */
const frame = (colour: string, width = 1) =>
  ({ ...border(colour, width), overflow: 'hidden' }) as const;

/** Frames, lines and rounded corners. */
export const borders = {
  brandBlueBorder: frame(pallette.brandBlue),
  borderedGray: frame(GraysColour.Gray),
  borderedLighterGray: frame(GraysColour.LighterGray),
  borderedActiveBlue: frame(PrimaryColour.ActiveBlue),
  BorderedNavyFull: frame(pallette.brandNavy),
  BorderedGoldFull: frame(pallette.brandGold),
  whiteBorder: frame(pallette.white, 2),
  whiteBorderThin: frame(pallette.white),

  border: border(pallette.borderDefault),
  dashedBorder: { ...border(pallette.borderDefault), borderStyle: 'dashed' },
  borderBrandGrey: { borderColor: pallette.brandGrey },
  borderBrandGreyLightest: { borderColor: pallette.brandGreyLightest },
  borderLighterGray: { borderColor: GraysColour.LighterGray },
  borderWhite: { borderColor: pallette.white },
  noBorder: { borderWidth: 0 },
  noBorderRight: { borderRightWidth: 0 },

  Bordered: lineBelow(pallette.brandGreyLightest),
  BorderedDark: lineBelow(pallette.textGrey),
  BorderedGreyLight: lineBelow(pallette.brandGreyLight),
  BorderedNavy: lineBelow(pallette.brandNavy),
  borderedBottomGray: lineBelow(GraysColour.Gray),
  borderedBottomLighterGray: lineBelow(GraysColour.LighterGray),
  thickBorderBottomWhite: lineBelow(pallette.white, 2),
  borderBottom: lineBelow(pallette.borderDefault),
  BorderedTop: lineAbove(pallette.brandGreyLightest),
  BorderedTopLighterGrey: lineAbove(GraysColour.LighterGray),
  borderTop: lineAbove(pallette.borderDefault),
  vBorderedLighterGray: {
    ...lineAbove(GraysColour.LighterGray),
    ...lineBelow(GraysColour.LighterGray),
  },
  borderRight: lineRight(pallette.borderDefault),
  separatorRight: lineRight(pallette.borderDefault),
  blueBorderLeft: { borderLeftWidth: 3, borderLeftColor: PrimaryColour.ActiveBlue },

  rounded: { borderRadius: styleVariables.defaultBorderRadius },
  defaultBrdrRadius: { borderRadius: styleVariables.defaultBorderRadius },
  roundedImage: { borderRadius: styleVariables.defaultBorderRadius },
  roundedBorderRadius: pill,
  roundedBottom: {
    ...bottomCorners(3 * styleVariables.defaultBorderRadius),
    overflow: 'hidden',
  },
  roundedBottomLarge: {
    ...bottomCorners(4.5 * styleVariables.defaultBorderRadius),
    overflow: 'hidden',
  },
  lightTopRadius: topCorners(10),
  workoutInProgressCardsBorderRadius: { borderRadius: 12 },
} satisfies StyleFragment;
