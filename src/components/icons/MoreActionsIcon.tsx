/*
 * Draws three dots in a row on a disc, whose radius of 13 fills the box of 26 to its edges.
 */
import { Circle, Svg } from '@/platform/drawing';

type MoreActionsIconProps = { fill: string; circleFill: string };

export const MoreActionsIcon = ({ fill, circleFill }: MoreActionsIconProps) => (
  <Svg width={26} height={26} viewBox="0 0 26 26">
    <Circle cx={13} cy={13} r={13} fill={circleFill} />
    {[7, 13, 19].map((x) => (
      <Circle key={x} cx={x} cy={13} r={1.8} fill={fill} />
    ))}
  </Svg>
);
