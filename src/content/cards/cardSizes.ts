/*
 * Gives heights and widths for cards by shape and size, and for the icons on them. Card measures
 * come from one table, icon measures from comparisons. A size that is left out counts as `R`, and
 * a shape that is left out as a rectangle.
 */
import { CardShapes, CardSizes } from '@/constants/enums';

type Dimension = { height: number; width: number };

// In points: the side of a square card, and a rectangle's height and width.
const SIDES: Record<CardSizes, [square: number, height: number, width: number]> = {
  [CardSizes.XXS]: [190, 130, 188],
  [CardSizes.XS]: [190, 130, 188],
  [CardSizes.S]: [190, 130, 188],
  [CardSizes.R]: [190, 130, 188],
  [CardSizes.M]: [220, 160, 218],
  [CardSizes.L]: [250, 190, 248],
  [CardSizes.XL]: [280, 220, 278],
};

export function getSquareCardDimension(size: CardSizes = CardSizes.R): Dimension {
  const [side] = SIDES[size];
  return { height: side, width: side };
}

export function getRectangleCardDimension(size: CardSizes = CardSizes.R): Dimension {
  const [, height, width] = SIDES[size];
  return { height, width };
}

/**
 * An undefined `size` is passed on, and the default of the called function applies: no arguments
 * at all give 130 high and 188 wide.
 */
export const getDimensionForCardShapeAndSize = (
  shape: CardShapes = CardShapes.RECT,
  size?: CardSizes,
) => (shape === CardShapes.SQ ? getSquareCardDimension(size) : getRectangleCardDimension(size));

/**
 * `XXS` and `XS` have icons of their own; every other size gets 24 by 20.
 */
export function getRectDimensionForIconSize(size: CardSizes = CardSizes.R): Dimension {
  if (size === CardSizes.XXS) return { height: 12, width: 8 };
  return size === CardSizes.XS ? { height: 14, width: 10 } : { height: 24, width: 20 };
}

/** The icon on a card is as large on both shapes. */
export const getIconSizeForCardShapeAndSize = (_shape?: CardShapes, size?: CardSizes) =>
  getRectDimensionForIconSize(size);

export const getContentCardDimensionForCommonCarousel = (): Dimension => ({
  height: 104,
  width: 152,
});
