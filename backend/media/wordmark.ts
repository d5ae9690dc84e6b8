import { join } from 'node:path';
import { PrimaryColour } from '../../src/design/theme/colours';
import { draw } from './drawCover';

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

  if (form === 'line') {
    return () =>
      draw(
        768,
        144,
        `<text x="384" y="98" text-anchor="middle">
        <tspan ${wide} font-size="58">${capitals.toUpperCase()}</tspan>
        <tspan ${serif} font-size="88" dx="-10">${italics}</tspan>
      </text>`,
        FONTS,
      );
  }
  return () =>
    draw(
      520,
      390,
      `<text x="260" y="196" text-anchor="middle" ${wide} font-size="${capitals.length > 7 ? 66 : 76}">${capitals.toUpperCase()}</text>
    <text x="300" y="280" text-anchor="middle" ${serif} font-size="132">${italics}</text>`,
      FONTS,
    );
}
