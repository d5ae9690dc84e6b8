import type { ValueOf } from '@/constants/valueOf';

export const ICON_SHAPE = { Sq: 'square', Rect: 'rectangle' } as const;
export type ICON_SHAPE = ValueOf<typeof ICON_SHAPE>;

export const ICON_SIZE = { Xs: 'XS', S: 'S', R: 'R', M: 'M', L: 'L', Xl: 'XL' } as const;
export type ICON_SIZE = ValueOf<typeof ICON_SIZE>;

const SQUARES: Partial<Record<ICON_SIZE, number>> = { XS: 12, S: 18, M: 32, L: 48 };

export function getIconDimensionForShapeSize(
  shape: ICON_SHAPE = ICON_SHAPE.Sq,
  size: ICON_SIZE = ICON_SIZE.R,
) {
  if (shape !== ICON_SHAPE.Sq) {
    return size === ICON_SIZE.M ? { width: 152, height: 32 } : { width: 114, height: 24 };
  }
  const side = SQUARES[size] ?? 24;
  return { width: side, height: side };
}
