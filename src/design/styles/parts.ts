/*
 * Plain style objects, and functions that return them, which can be spread into larger styles;
 * where two pieces set the same property, the one spread last wins.
 */
import { PixelRatio } from 'react-native';

/** One physical pixel. */
export const hairline = 1 / PixelRatio.get();

export const regular = { fontFamily: 'RoreruzuvoZov-Regular' };
export const semiBold = { fontFamily: 'RoreruzuvoZov-SemiBold' };
export const bold = { fontFamily: 'RoreruzuvoZov-Bold' };

export const square = (side: number) => ({ width: side, height: side });
/**
 * Half the side as the radius rounds the square fully: `circle(40)` is 40 by 40 with a radius of
 * 20.
 */
export const circle = (side: number) => ({ ...square(side), borderRadius: side / 2 });
/**
 * A radius of more than half the height is cut down when it is drawn, so the ends are round
 * whatever the exact height.
 */
export const pill = { borderRadius: 360 };
export const topCorners = (radius: number) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
});
export const bottomCorners = (radius: number) => ({
  borderBottomLeftRadius: radius,
  borderBottomRightRadius: radius,
});

/**
 * `as const` keeps the words as literal types. Widened to `string`, they would not fit the style
 * types.
 */
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
export const centredRow = { flexDirection: 'row', alignItems: 'center' } as const;
export const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * Without a `top`, the height comes from the content or from a style beside this one.
 */
export const atBottom = { position: 'absolute', right: 0, bottom: 0, left: 0 } as const;

export const border = (borderColor: string, borderWidth = 1) => ({ borderWidth, borderColor });
export const lineBelow = (borderBottomColor: string, borderBottomWidth = 1) => ({
  borderBottomWidth,
  borderBottomColor,
});
export const lineAbove = (borderTopColor: string) => ({ borderTopWidth: 1, borderTopColor });
export const lineRight = (borderRightColor: string) => ({ borderRightWidth: 1, borderRightColor });

/** Drawn by iOS and browsers; Android draws an `elevation` instead. */
export const shadow = (
  shadowColor: string,
  offsetDown: number,
  shadowOpacity: number,
  shadowRadius = 6,
) => ({
  shadowColor,
  shadowOffset: { width: 0, height: offsetDown },
  shadowOpacity,
  shadowRadius,
});
export const darkGrey = 'rgb(80,80,80)';
