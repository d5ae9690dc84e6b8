import type { ComponentProps } from 'react';
import { PrimaryColour } from '@/design/theme';
import { Path, Svg } from '@/platform/drawing';
import { DRAWINGS, WIDTHS } from './drawings';
import { getIconDimensionForShapeSize, type ICON_SHAPE, type ICON_SIZE } from './iconSize';
import type { ICON_TYPE } from './iconType';

export type SvgIconsProps = Omit<ComponentProps<typeof Svg>, 'viewBox' | 'children'> & {
  type: ICON_TYPE;
  shape?: ICON_SHAPE;
  size?: ICON_SIZE;
};

export function SvgIcons({
  type,
  shape,
  size,
  fill = PrimaryColour.Midnight,
  ...props
}: SvgIconsProps) {
  // The back end names some icons, and may know one that this version of the app lacks.
  if (!Object.hasOwn(DRAWINGS, type)) return null;

  return (
    <Svg
      {...getIconDimensionForShapeSize(shape, size)}
      {...props}
      viewBox={`0 0 ${WIDTHS[type] ?? 256} 256`}
    >
      <Path d={DRAWINGS[type]} fill={fill} />
    </Svg>
  );
}
