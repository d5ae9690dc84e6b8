/*
 * Holds the small vector drawings of the dashboard tutorial. The glass scales through its viewBox:
 * at 25 by 25 it keeps its proportions and comes out about 19 wide.
 */
import type { StandaloneIconProps } from '@/design/icons';
import { standaloneIcon } from '@/design/icons';
import { Path, Svg } from '@/platform/drawing';

/** A glass with some water in it. */
export const WaterGlassIcon = ({
  width = 97,
  height = 128,
  fill = '#42ADD5',
}: StandaloneIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 97 128">
    <Path d="M14 82H83L79 113A8 8 0 0 1 71 120H26A8 8 0 0 1 18 113Z" fill={fill} opacity={0.35} />
    <Path
      d="M9 5H88A4 4 0 0 1 92 10L80 114A10 10 0 0 1 70 123H27A10 10 0 0 1 17 114L5 10A4 4 0 0 1 9 5Z"
      fill="none"
      stroke={fill}
      strokeWidth={8}
    />
  </Svg>
);

/**
 * The inner star runs the opposite way round to the outer one, so the nonzero fill rule leaves the
 * middle empty. Drawn in the same direction, it would be solid.
 */
export const StarOutlineIcon = standaloneIcon(
  22,
  21,
  '#060606',
  'M11 0l3.2 7 7.8.8-5.8 5.1 1.7 7.6L11 16.6 4.1 20.5l1.7-7.6L0 7.8 7.8 7ZM11 3.6 8.9 8.4 3.6 8.9 7.6 12.4 6.4 17.5 11 14.9 15.6 17.5 14.4 12.4 18.4 8.9 13.1 8.4Z',
);
export const StarSolidIcon = standaloneIcon(
  20,
  19,
  '#686868',
  'M10 0l2.9 6.4 7.1.7-5.3 4.7 1.5 6.9L10 15.1 3.8 18.7l1.5-6.9L0 7.1l7.1-.7Z',
);
/**
 * Passes no default colour, unlike the stars.
 */
export const FlameIcon = standaloneIcon(
  20,
  23,
  undefined,
  'M11 0c1 4 7 7 7 13.5A8.5 9 0 0 1 10 23 8.5 9 0 0 1 2 13.5C2 10 4 8 5.5 6c.5 2 1.5 3 2.5 3C9 6 8.5 3 11 0Z',
);
