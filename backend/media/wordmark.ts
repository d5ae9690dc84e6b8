import { join } from 'node:path';
import { Resvg, renderAsync } from '@resvg/resvg-js';
import { PrimaryColour } from '../../src/design/theme/colours';

const { FireOrange, Midnight, Pink, White } = PrimaryColour;

/** The names of challenges as they are lettered: capitals, and a word in italics over their edge. */
const names = {
  strongerTogether: ['Stronger', 'together'],
  moveYourMood: ['Move your', 'mood'],
  newYearStrong: ['New Year', 'strong'],
  summitSeason: ['Summit', 'season'],
} as const;

const inks = {
  light: { capitals: White, italics: Pink },
  dark: { capitals: Midnight, italics: FireOrange },
} as const;

const FONTS = ['Archivo-Wide', 'InstrumentSerif-Italic'].map((face) =>
  join(__dirname, `../../src/assets/fonts/${face}.ttf`),
);

type Wordmark = {
  name: keyof typeof names;
  ink: keyof typeof inks;
  /** A block of two lines, or one long line. */
  form: 'block' | 'line';
};

export const wordmark = ({ name, ink, form }: Wordmark) =>
  `/media/wordmarks/${form}/${ink}/${name}.png`;

/** Draws the one at an address; undefined where there is none. */
export function wordmarkDrawer(form: string, ink: string, file: string) {
  const name = file.replace('.png', '');
  if (!Object.hasOwn(names, name) || !Object.hasOwn(inks, ink)) return undefined;
  const [capitals, italics] = names[name as keyof typeof names];
  const { capitals: first, italics: second } = inks[ink as keyof typeof inks];
  const wide = `font-family="Zaravovadi VF Medium" fill="${first}"`;
  const serif = `font-family="Better Times" fill="${second}"`;
  const words = capitals.toUpperCase();

  if (form === 'line') {
    // As wide as its place, and where it is dark, from the very left.
    return drawTight(
      [768, 144],
      ink === 'dark' ? 'xMinYMid' : 'xMidYMid',
      `<text y="100"><tspan ${wide} font-size="58">${words}</tspan><tspan ${serif} font-size="88" dx="-10">${italics}</tspan></text>`,
    );
  }
  return drawTight(
    [520, 390],
    'xMidYMid',
    `<text y="100" text-anchor="middle" ${wide} font-size="72">${words}</text>
    <text x="50" y="184" text-anchor="middle" ${serif} font-size="132">${italics}</text>`,
  );
}

/** Lets a text fill its place. */
const drawTight =
  ([width, height]: [number, number], place: string, text: string) =>
  () => {
    const font = { loadSystemFonts: false, fontFiles: FONTS };
    const svg = (box: string) =>
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" preserveAspectRatio="${place}" ${box}>${text}</svg>`;
    const box = new Resvg(svg(''), { font }).getBBox();
    return renderAsync(svg(`viewBox="${box?.x} ${box?.y} ${box?.width} ${box?.height}"`), {
      font,
    }).then((picture) => picture.asPng());
  };
