/** The middle and the size of a drawing, which is a multiple of 32: see `drawCover`. */
export type Spot = readonly [x: number, y: number, size: number];

type Shape = {
  width: number;
  height: number;
  sun: { x: number; y: number; radius: number };
  figure: Spot;
  /** Where small drawings go. */
  beside: readonly Spot[];
  /** From here down Midnight rises, and from there on it is full: parts of the height. */
  shade: readonly [from: number, full: number];
  /** Nothing is drawn around the sun, which takes the two colours itself. */
  cutOut?: true;
};

/** The pictures that the app shows, in pixels. */
export const shapes = {
  /** A card in a row of programs, workouts or recipes. */
  tall: {
    width: 600,
    height: 764,
    sun: { x: 300, y: 354, radius: 402 },
    figure: [300, 304, 448],
    beside: [
      [500, 104, 128],
      [88, 470, 128],
    ],
    shade: [0.52, 0.88],
  },
  /** A card or a header as wide as the screen. Its left is free for a title. */
  wide: {
    width: 960,
    height: 540,
    sun: { x: 680, y: 250, radius: 360 },
    figure: [680, 212, 384],
    beside: [
      [884, 96, 128],
      [436, 332, 128],
    ],
    shade: [0.46, 0.92],
  },
  /** A photo that a member has sent, which some places show without its sides: the sun keeps to its middle. */
  photo: {
    width: 960,
    height: 640,
    sun: { x: 480, y: 320, radius: 232 },
    figure: [480, 312, 384],
    beside: [
      [816, 136, 128],
      [144, 496, 128],
    ],
    shade: [0.6, 1.2],
  },
  /** The same with the phone held upright. Some places show it without its foot. */
  uprightPhoto: {
    width: 600,
    height: 764,
    sun: { x: 300, y: 360, radius: 250 },
    figure: [300, 352, 416],
    beside: [
      [500, 104, 128],
      [100, 612, 128],
    ],
    shade: [0.6, 1.2],
  },
  /** What a member sees in her mirror: herself from head to foot. */
  mirror: {
    width: 900,
    height: 1146,
    sun: { x: 450, y: 540, radius: 560 },
    figure: [450, 560, 1024],
    beside: [
      [740, 200, 192],
      [150, 800, 160],
    ],
    shade: [0.6, 1.2],
  },
  /** A small picture in a list or a grid. */
  square: {
    width: 480,
    height: 480,
    sun: { x: 240, y: 250, radius: 274 },
    figure: [240, 240, 384],
    beside: [
      [412, 72, 96],
      [68, 408, 96],
    ],
    shade: [0.5, 1],
  },
  /** A small card. Its title covers the foot. */
  label: {
    width: 488,
    height: 344,
    sun: { x: 244, y: 150, radius: 240 },
    figure: [244, 130, 224],
    beside: [
      [430, 60, 64],
      [60, 210, 64],
    ],
    shade: [0.5, 1],
  },
  /** A recipe: as wide as the screen on its own page, small in lists. */
  dish: {
    width: 800,
    height: 800,
    sun: { x: 400, y: 417, radius: 456 },
    figure: [400, 400, 640],
    beside: [
      [687, 120, 160],
      [113, 680, 160],
    ],
    shade: [0.5, 1],
  },
  /** A trainer over her own page. Its foot is free for her name and a button. */
  hero: {
    width: 800,
    height: 800,
    sun: { x: 400, y: 380, radius: 470 },
    figure: [400, 292, 512],
    beside: [
      [687, 120, 128],
      [113, 480, 128],
    ],
    shade: [0.5, 1],
  },
  /** A strip across the screen. Its left is free for a button. */
  banner: {
    width: 1098,
    height: 420,
    sun: { x: 800, y: 210, radius: 320 },
    figure: [800, 208, 320],
    beside: [
      [572, 310, 96],
      [560, 100, 64],
    ],
    shade: [0.4, 1],
  },
  /** A small card. Its left is free for a title. */
  tile: {
    width: 608,
    height: 416,
    sun: { x: 452, y: 240, radius: 236 },
    figure: [470, 240, 256],
    beside: [
      [560, 72, 64],
      [330, 350, 64],
    ],
    shade: [0.5, 1],
  },
  /** The whole screen of a phone. */
  screen: {
    width: 585,
    height: 1266,
    sun: { x: 292, y: 470, radius: 500 },
    figure: [292, 456, 480],
    beside: [
      [488, 206, 128],
      [98, 664, 128],
    ],
    shade: [0.45, 0.78],
  },
  /** The same behind a title, a card and a button, which leave the foot free. */
  letter: {
    width: 585,
    height: 1266,
    sun: { x: 292, y: 400, radius: 400 },
    figure: [292, 1124, 224],
    beside: [
      [500, 118, 96],
      [92, 430, 64],
    ],
    shade: [0.5, 1],
  },
  /** A greeting on a page of the app, which shows around it. Its figure outgrows the sun. */
  greeting: {
    width: 975,
    height: 580,
    sun: { x: 488, y: 306, radius: 250 },
    figure: [488, 292, 512],
    beside: [
      [790, 128, 128],
      [186, 452, 128],
    ],
    shade: [0.5, 1],
    cutOut: true,
  },
  /** Behind lines of text in its middle: the figures keep to the corners. */
  backdrop: {
    width: 960,
    height: 800,
    sun: { x: 480, y: 420, radius: 440 },
    figure: [808, 168, 256],
    beside: [
      [128, 128, 128],
      [112, 672, 128],
    ],
    shade: [0.5, 1],
  },
  /** The round picture of a person. */
  portrait: {
    width: 320,
    height: 320,
    sun: { x: 160, y: 150, radius: 136 },
    figure: [160, 198, 288],
    beside: [],
    shade: [0.5, 1],
  },
} as const satisfies Record<string, Shape>;
