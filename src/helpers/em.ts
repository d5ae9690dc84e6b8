import { startWindow } from '@/platform/window';

const scaleOf = (width: number) => {
  if (width < 320) return 0.75;
  return width < 375 ? 0.875 : 1;
};

const base = 14 * scaleOf(startWindow.width);

/** A font size or a distance that shrinks with narrow phones, in points. */
export const em = (size: number) => size * base;
