/*
 * Triangles are drawn with borders alone, by colouring one side of an empty view and leaving its
 * neighbours transparent; the circles clip what they hold.
 */
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import { border, circle } from '../parts';
import type { StyleFragment } from '../StyleFragment';

/** A view without a size whose borders meet in a diagonal: a right-angled triangle in the top left corner. */
const corner = (side: number) =>
  ({
    width: 0,
    height: 0,
    borderStyle: 'solid',
    borderTopWidth: side,
    borderTopColor: SecondaryColour.Turquoise,
    borderRightWidth: side,
    borderRightColor: 'transparent',
  }) as const;

/**
 * The turn of -90 degrees carries the right angle of triangleCorner from the top left to the
 * bottom left. triangleLeft starts as a triangle 20 wide and 12.5 high that points up, and the
 * same turn points it left.
 */
export const shapes = {
  triangleCorner: corner(70),
  triangleCornerSmall: corner(50),
  triangleCornerSmallest: corner(40),
  triangleBottomLeft: { ...corner(70), transform: [{ rotate: '-90deg' }] },
  triangleLeft: {
    right: -5,
    width: 0,
    height: 0,
    borderStyle: 'solid',
    borderLeftWidth: 10,
    borderLeftColor: 'transparent',
    borderRightWidth: 10,
    borderRightColor: 'transparent',
    borderBottomWidth: 12.5,
    borderBottomColor: PrimaryColour.Midnight,
    transform: [{ rotate: '-90deg' }],
  },
  circleMedium: { ...circle(66), overflow: 'hidden' },
  circleSmall: { ...circle(56), overflow: 'hidden' },
  circleTickBoxInactive: { ...border(GraysColour.Gray), opacity: 0.5 },
} satisfies StyleFragment;
