import { add, type Point } from './bones';

/** The light and the dark side of something round. */
export type Shade = readonly [light: string, dark: string];

/** Pixels for a unit of the figure's grid. */
export const SCALE = 11;
const GROUND = 418;
const MIDDLE = 240;

/** Figures look to the left, as the drawings of their heads do. */
export const onPicture = ([x, y]: Point): Point => [MIDDLE - x * SCALE, GROUND - y * SCALE];

const round = (value: number) => Math.round(value * 10) / 10;
const place = (point: Point) => point.map(round).join(' ');

/** A gradient between two places, named after all that it is, so that two of a name are the same. */
function gradient([x1, y1]: Point, [x2, y2]: Point, [light, dark]: Shade, lightEnds: number) {
  const places = [x1, y1, x2, y2].map(round);
  const id = ['shade', ...places, light.slice(1)].join('_');
  const [startX, startY, endX, endY] = places;
  const definition = `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${startX}" y1="${startY}" x2="${endX}" y2="${endY}"><stop offset="${lightEnds}" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
  return { definition, fill: `url(#${id})` };
}

type End = readonly [point: Point, radius: number];

/** What lies around two circles, as a thigh does; with a flat end it is a sleeve or a leg of shorts. */
export function limb([from, wide]: End, [to, narrow]: End, shade: Shade, flat = false) {
  const [start, end] = [onPicture(from), onPicture(to)];
  const [startRadius, endRadius] = [wide * SCALE, narrow * SCALE];
  const distance = Math.hypot(end[0] - start[0], end[1] - start[1]) || 0.001;
  const ahead = Math.atan2(end[1] - start[1], end[0] - start[0]);
  const spread = Math.acos(Math.max(-1, Math.min(1, (startRadius - endRadius) / distance)));
  const on = ([x, y]: Point, radius: number, angle: number): Point => [
    x + radius * Math.cos(angle),
    y + radius * Math.sin(angle),
  ];
  const [big, small] = startRadius >= endRadius ? [1, 0] : [0, 1];
  const cap = flat ? 'L' : `A${round(endRadius)} ${round(endRadius)} 0 ${small} 1`;

  // Light falls from above and ahead, whichever way the limb points.
  const side: Point = [-Math.sin(ahead), Math.cos(ahead)];
  const away = side[0] * 0.6 + side[1] < 0 ? -1 : 1;
  const radius = Math.max(startRadius, endRadius) * away;
  const { definition, fill } = gradient(
    add(start, side, -radius),
    add(start, side, radius),
    shade,
    0.25,
  );
  return `${definition}<path fill="${fill}" d="M${place(on(start, startRadius, ahead + spread))}
    A${round(startRadius)} ${round(startRadius)} 0 ${big} 1 ${place(on(start, startRadius, ahead - spread))}
    L${place(on(end, endRadius, ahead - spread))} ${cap} ${place(on(end, endRadius, ahead + spread))}Z"/>`;
}

export const disc = (at: Point, radius: number, colour: string) => {
  const [x, y] = onPicture(at);
  return `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius * SCALE)}" fill="${colour}"/>`;
};

/** A box that lies on the floor or stands on it. */
export const box = (from: Point, to: Point, corner: number, colour: string) => {
  const [right, bottom] = onPicture(from);
  const [left, top] = onPicture(to);
  return `<rect x="${round(left)}" y="${round(top)}" width="${round(right - left)}" height="${round(bottom - top)}" rx="${corner * SCALE}" fill="${colour}"/>`;
};

/** A shoe on an ankle, its toes ahead; `turn` as in a pose. */
export const shoe = (ankle: Point, turn: number, [light, dark]: Shade, side: 1 | -1) => {
  const [x, y] = onPicture(ankle);
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${SCALE * side} ${SCALE})">
    <path fill="${light}" d="M1-.75C1.15 0 1.15.5 1.1.9H-2.6c-.35-1 .5-1.35 1.3-1.5-.4-.1.35-.15.4-.25z"/>
    <path fill="${dark}" d="M1.12.5v.4H-2.6a1 1 0 0 1 0-.4z"/></g>`;
};

/** A shape with round corners around some points. */
export function around(points: readonly Point[], radius: number, shade: Shade) {
  const placed = points.map(onPicture);
  const across = placed.map(([x]) => x);
  const { definition, fill } = gradient(
    [Math.min(...across), 0],
    [Math.max(...across) + 1, 0],
    shade,
    0.3,
  );
  return `${definition}<path fill="${fill}" stroke="${fill}" stroke-width="${radius * 2 * SCALE}" stroke-linejoin="round" d="M${placed.map(place).join('L')}Z"/>`;
}
