import { Path, Svg } from '@/platform/drawing';

type LevelIndicatorIconProps = {
  width?: string | number;
  height?: string | number;
  fill?: string;
  /** How many of the three bars are full. */
  level: 1 | 2 | 3;
};

/** Three bars that rise to the right. */
export const LevelIndicatorIcon = ({
  width = '25px',
  height = '14px',
  fill = '#FFFFFF',
  level,
}: LevelIndicatorIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 25 14">
    {BARS.map((bar, place) => (
      <Path key={bar} d={bar} fill={fill} opacity={place < level ? 1 : 0.5} />
    ))}
  </Svg>
);

const BARS = [
  'M1 10.4 6 9.1Q7 8.9 7 9.8V13Q7 14 6 14H1Q0 14 0 13V11.6Q0 10.7 1 10.4Z',
  'M10 6.3 15 5Q16 4.8 16 5.7V13Q16 14 15 14H10Q9 14 9 13V7.5Q9 6.6 10 6.3Z',
  'M19 1.6 24 .2Q25 0 25 .9V13Q25 14 24 14H19Q18 14 18 13V2.8Q18 1.9 19 1.6Z',
];
