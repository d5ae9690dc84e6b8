/** In the grid of the figure, which is about 30 high. A figure from the side looks towards rising x; y rises. */
export type Point = readonly [x: number, y: number];

export const add = ([x, y]: Point, [dx, dy]: Point, times = 1): Point => [
  x + dx * times,
  y + dy * times,
];

export const between = (from: Point, to: Point, part: number): Point => [
  from[0] + (to[0] - from[0]) * part,
  from[1] + (to[1] - from[1]) * part,
];

/** A way to go: 0 is up, 90 ahead, 180 down, -90 back. */
export const towards = (degrees: number): Point => [
  Math.sin((degrees * Math.PI) / 180),
  Math.cos((degrees * Math.PI) / 180),
];

export type Limb = { joint: Point; end: Point };

/**
 * Where the knee or elbow is when a limb reaches for a point. Bent 1 or -1 says to which side it gives way.
 * What is out of reach is reached for with a straight limb.
 */
export function reach(from: Point, to: Point, lengths: readonly [number, number], bent: 1 | -1) {
  const [upper, lower] = lengths;
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const asked = Math.hypot(dx, dy) || 0.001;
  const distance = Math.min(Math.max(asked, Math.abs(upper - lower) + 0.01), upper + lower - 0.01);
  const ahead: Point = [dx / asked, dy / asked];

  const along = (upper ** 2 - lower ** 2 + distance ** 2) / (2 * distance);
  const aside = Math.sqrt(Math.max(0, upper ** 2 - along ** 2)) * bent;
  const joint = add(add(from, ahead, along), [-ahead[1], ahead[0]], aside);
  return { joint, end: add(from, ahead, distance) } satisfies Limb;
}
