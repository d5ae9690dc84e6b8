import type { StandaloneIconProps } from '@/design/icons';
import { Path, Svg } from '@/platform/drawing';

/** Makes a drawing of lines with round ends. Its `fill` is their colour. */
export const lineIcon =
  (ownWidth: number, ownHeight: number, colour: string, strokeWidth: number, path: string) =>
  ({ width = ownWidth, height = ownHeight, fill = colour, testID }: StandaloneIconProps) => (
    <Svg width={width} height={height} viewBox={`0 0 ${ownWidth} ${ownHeight}`} testID={testID}>
      <Path
        d={path}
        fill="none"
        stroke={fill}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
