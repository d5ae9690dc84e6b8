import type { PictureArea, Size } from '@/platform/photos';

/** Where a picture lies: its middle, counted from that of the window, and how much larger it is than laid out. */
export type PicturePlace = { x: number; y: number; scale: number };

export type PanZoomRule = {
  /** What is seen of the picture. */
  window: Size;
  /** The picture as it is laid out, in points. */
  picture: Size;
  minScale: number;
  maxScale: number;
  /** The picture never leaves a part of the window empty. */
  isCovering?: boolean;
};

export const IN_THE_MIDDLE: PicturePlace = { x: 0, y: 0, scale: 1 };

const clamp = (value: number, min: number, max: number) => {
  'worklet';
  return Math.min(max, Math.max(min, value));
};

// Above those that call it: a worklet keeps what it finds when it is made.
function kept(place: PicturePlace, { window, picture, isCovering }: PanZoomRule): PicturePlace {
  'worklet';
  if (!isCovering) return place;
  const spareX = Math.max(0, picture.width * place.scale - window.width) / 2;
  const spareY = Math.max(0, picture.height * place.scale - window.height) / 2;
  return { ...place, x: clamp(place.x, -spareX, spareX), y: clamp(place.y, -spareY, spareY) };
}

export function moved(place: PicturePlace, x: number, y: number, rule: PanZoomRule): PicturePlace {
  'worklet';
  return kept({ ...place, x: place.x + x, y: place.y + y }, rule);
}

/** What lies under the fingers, at `focus` from the middle of the window, stays there. */
export function zoomed(
  place: PicturePlace,
  factor: number,
  focus: { x: number; y: number },
  rule: PanZoomRule,
): PicturePlace {
  'worklet';
  const scale = clamp(place.scale * factor, rule.minScale, rule.maxScale);
  const growth = scale / place.scale;
  const x = focus.x - (focus.x - place.x) * growth;
  const y = focus.y - (focus.y - place.y) * growth;
  return kept({ x, y, scale }, rule);
}

/** The smallest size at which a picture fills the window. */
export function coveringSize(picture: Size, window: Size): Size {
  const scale = Math.max(window.width / picture.width, window.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** The part of a picture that is seen through the window, in the picture's own pixels. */
export function areaInWindow(
  { x, y, scale }: PicturePlace,
  { window, picture }: PanZoomRule,
  pixels: Size,
): PictureArea {
  const pixel = (picture.width * scale) / pixels.width;
  const width = Math.min(pixels.width, Math.round(window.width / pixel));
  const height = Math.min(pixels.height, Math.round(window.height / pixel));
  const left = (picture.width * scale - window.width) / 2 - x;
  const top = (picture.height * scale - window.height) / 2 - y;
  return {
    width,
    height,
    originX: clamp(Math.round(left / pixel), 0, pixels.width - width),
    originY: clamp(Math.round(top / pixel), 0, pixels.height - height),
  };
}
