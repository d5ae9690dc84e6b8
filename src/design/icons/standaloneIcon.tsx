import type { ColorValue } from 'react-native';
import { Path, Svg } from '@/platform/drawing';

export type StandaloneIconProps = {
  width?: number | string;
  height?: number | string;
  fill?: ColorValue;
  testID?: string;
};

/** Makes a drawing that stands outside the registry, with a size and a colour of its own. */
export const standaloneIcon =
  (ownWidth: number, ownHeight: number, ownFill: string | undefined, path: string) =>
  ({ width = ownWidth, height = ownHeight, fill = ownFill, testID }: StandaloneIconProps) => (
    <Svg width={width} height={height} viewBox={`0 0 ${ownWidth} ${ownHeight}`} testID={testID}>
      <Path d={path} fill={fill} />
    </Svg>
  );
