import { Resvg } from '@resvg/resvg-js';
import type { AnimationFile } from '../../src/platform/animationFile';

// What vector animations are made of. Times are in seconds, places in the units of the animation's size.
//
//   layer([circle([60, 60], 40), fill(ActiveBlue)], { centre: [60, 60], scale: [[0, 0], [0.4, 1, 'back']] })

export type Point = [x: number, y: number];

/** How a value is reached: a curve as in CSS. With `hold` the former value stays until the new one jumps in. */
const eases = {
  linear: [0, 0, 1, 1],
  inOut: [0.45, 0, 0.55, 1],
  in: [0.5, 0, 0.9, 0.6],
  out: [0.15, 0.8, 0.3, 1],
  /** Beyond the value, and back to it. */
  back: [0.3, 1.6, 0.6, 1],
  hold: undefined,
} as const;

type Moment<Value> = [at: number, value: Value, ease?: keyof typeof eases];

/** A value that stays, or what it is at which moments. */
export type Moving<Value> = Value | Moment<Value>[];

const isMoving = <Value>(value: Moving<Value>): value is Moment<Value>[] =>
  Array.isArray(value) && Array.isArray(value[0]);

const change = <From, To>(value: Moving<From>, to: (one: From) => To): Moving<To> =>
  isMoving(value) ? value.map(([at, one, ease]) => [at, to(one), ease]) : to(value);

function property(value: Moving<number> | Moving<Point>) {
  const moving = value as Moving<number | Point>;
  if (!isMoving(moving)) return { a: 0, k: moving };

  const keys = moving.map(([seconds, one], index) => {
    // The file tells at a moment how the next one is reached.
    const next = moving[index + 1];
    const curve = next && eases[next[2] ?? 'inOut'];
    return {
      seconds,
      s: [one].flat(),
      ...(curve && { o: { x: curve[0], y: curve[1] }, i: { x: curve[2], y: curve[3] } }),
      ...(next && !curve && { h: 1 }),
    };
  });
  return { a: 1, k: keys };
}

// Shapes: first the outlines, then what is done with them.

export type Shape = { ty: string; [field: string]: unknown };

export const circle = (centre: Point, radius: Moving<number>): Shape => ({
  ty: 'el',
  p: property(centre),
  s: property(change(radius, (one): Point => [2 * one, 2 * one])),
});

export const box = (centre: Point, size: Moving<Point>, corners = 0): Shape => ({
  ty: 'rc',
  p: property(centre),
  s: property(size),
  r: property(corners),
});

type Outline = { c: boolean; v: Point[]; i: Point[]; o: Point[] };

/** An outline in the language of SVG. */
export function path(outline: string): Shape[] {
  // The renderer says everything in absolute lines and curves.
  const drawing = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg"><path d="${outline}"/></svg>`,
  ).toString();
  const steps = drawing.match(/ d="([^"]+)"/)?.[1]?.match(/[A-Z][^A-Z]*/g) ?? [];

  const outlines: Outline[] = [];
  for (const step of steps) {
    const numbers = step.slice(1).trim().split(' ').map(Number);
    const points = numbers.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, numbers[i + 1] ?? 0]]));
    const [first, second] = points as [Point, Point];
    const end = points[points.length - 1] as Point;
    const last = outlines[outlines.length - 1] as Outline;
    const start = last?.v[last.v.length - 1] as Point;

    if (step[0] === 'M') outlines.push({ c: false, v: [end], i: [[0, 0]], o: [[0, 0]] });
    else if (step[0] === 'Z') last.c = true;
    else {
      const isCurve = step[0] === 'C';
      // One handle for both ends does as much as two that are two thirds on the way to it.
      const share = step[0] === 'Q' ? 2 / 3 : isCurve ? 1 : 0;
      last.o[last.o.length - 1] = towards(start, first, share);
      last.v.push(end);
      last.i.push(towards(end, isCurve ? second : first, share));
      last.o.push([0, 0]);
    }
  }
  return outlines.map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
}

const towards = (from: Point, to: Point, share: number): Point => [
  (to[0] - from[0]) * share,
  (to[1] - from[1]) * share,
];

const colourOf = (colour: string) => ({
  a: 0,
  k: [1, 3, 5].map((place) => Number.parseInt(colour.slice(place, place + 2), 16) / 255),
});

export const fill = (colour: string): Shape => ({
  ty: 'fl',
  c: colourOf(colour),
  o: property(100),
  r: 1,
});

/** A line with round ends. */
export const stroke = (colour: string, width: Moving<number>): Shape => ({
  ty: 'st',
  c: colourOf(colour),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});

/** How far the outlines are drawn, from 0 to 1. Stands before their stroke. */
export const drawn = (to: Moving<number>, from: Moving<number> = 0): Shape => ({
  ty: 'tm',
  s: property(change(from, percent)),
  e: property(change(to, percent)),
  o: property(0),
  m: 1,
});

const percent = (share: number) => share * 100;

export type Picture = { png: Buffer; width: number; height: number };

type Placing = {
  /** The point of the layer around which it turns and grows. */
  centre?: Point;
  /** Where that point lies; it stays where it is without this. */
  at?: Moving<Point>;
  scale?: Moving<number> | Moving<Point>;
  /** In degrees, clockwise. */
  turn?: Moving<number>;
  opacity?: Moving<number>;
  /** The time in which it is there. */
  from?: number;
  to?: number;
};

export type Layer = Placing & { shapes?: Shape[]; picture?: Picture };

/** Shapes that move together. */
export const layer = (shapes: (Shape | Shape[])[], placing: Placing = {}): Layer => ({
  ...placing,
  shapes: shapes.flat(),
});

/** A picture, in the units of its own pixels. */
export const pictureLayer = (picture: Picture, placing: Placing = {}): Layer => ({
  centre: [picture.width / 2, picture.height / 2],
  ...placing,
  picture,
});

const placed = ({ centre = [0, 0], at = centre, scale = 1, turn = 0, opacity = 1 }: Placing) => ({
  a: property(centre),
  p: property(at),
  s: property(
    change(
      scale as Moving<number | Point>,
      (one): Point => (Array.isArray(one) ? [one[0] * 100, one[1] * 100] : [one * 100, one * 100]),
    ),
  ),
  r: property(turn),
  o: property(change(opacity, percent)),
});

type Animation = {
  size: Point;
  seconds: number;
  framesASecond?: number;
  /** One drawn over the other. */
  layers: Layer[];
  /** Parts that can be played by their name: where they begin and end. */
  parts?: Record<string, [from: number, to: number]>;
};

/** The file of an animation. */
export function lottie({
  size: [w, h],
  seconds,
  framesASecond = 60,
  layers,
  parts = {},
}: Animation): AnimationFile {
  const frame = (moment: number) => Math.round(moment * framesASecond);
  const pictures = [...new Set(layers.flatMap(({ picture }) => picture ?? []))];

  const file = {
    v: '5.7.0',
    fr: framesASecond,
    ip: 0,
    op: frame(seconds),
    w,
    h,
    assets: pictures.map(({ png, width, height }, index) => ({
      id: `picture${index}`,
      w: width,
      h: height,
      u: '',
      p: `data:image/png;base64,${png.toString('base64')}`,
      e: 1,
    })),
    layers: layers
      .map(({ shapes, picture, from = 0, to = seconds, ...placing }, index) => ({
        ind: index + 1,
        ...(picture
          ? { ty: 2, refId: `picture${pictures.indexOf(picture)}` }
          : {
              ty: 4,
              shapes: [{ ty: 'gr', it: [...(shapes ?? []), { ty: 'tr', ...placed({}) }] }],
            }),
        ks: placed(placing),
        ip: frame(from),
        op: frame(to),
        st: 0,
      }))
      // The file begins with what is in front.
      .reverse(),
    markers: Object.entries(parts).map(([cm, [from, to]]) => ({
      cm,
      tm: frame(from),
      dr: frame(to) - frame(from),
    })),
  };

  const short = (_key: string, value: unknown) => {
    if (typeof value === 'number') return Math.round(value * 1000) / 1000;
    if (typeof value !== 'object' || value === null || !('seconds' in value)) return value;
    const { seconds: moment, ...key } = value;
    return { t: Number(moment) * framesASecond, ...key };
  };
  return JSON.parse(JSON.stringify(file, short));
}
