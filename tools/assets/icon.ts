// Draws the app's icons, splash picture and favicon into src/assets/icon. Run: npx tsx tools/assets/icon.ts
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { MARK } from './mark';

const { ActiveBlue, FireOrange, IceBlue, Midnight, White } = PrimaryColour;
const target = join(__dirname, '../../src/assets/icon');

// The middle of the mark is the point 0, 0.
const mark = (colour: string, leg: string, scale: number) => `
  <g transform="translate(512 512) scale(${scale} ${-scale}) translate(-542 -344)">
    <path fill="${leg}" d="${MARK.leg}"/>
    <path fill="${colour}" d="${MARK.bowl}"/>
  </g>`;

const sunrise = (scale: number) => `
  <linearGradient id="sky" x2="1" y2="1">
    <stop stop-color="${ActiveBlue}"/>
    <stop offset="1" stop-color="${SecondaryColour.MidBlue}"/>
  </linearGradient>
  <rect width="1024" height="1024" fill="url(#sky)"/>
  <circle cx="512" cy="${512 + 498 * scale}" r="${690 * scale}" fill="${IceBlue}"/>`;

// Android shows the middle two thirds of an adaptive icon and may cut them to a circle.
const adaptive = 2 / 3;

const pictures = {
  'icon.png': [1024, sunrise(1) + mark(Midnight, FireOrange, 0.8)],
  'adaptive-foreground.png': [432, mark(Midnight, FireOrange, 0.76 * adaptive)],
  'adaptive-background.png': [432, sunrise(adaptive)],
  'adaptive-monochrome.png': [432, mark(White, White, 0.76 * adaptive)],
  'splash.png': [512, mark(White, FireOrange, 1)],
  'favicon.png': [
    96,
    `<clipPath id="tile"><rect width="1024" height="1024" rx="230"/></clipPath>
     <g clip-path="url(#tile)">${sunrise(1)}${mark(Midnight, FireOrange, 0.86)}</g>`,
  ],
} as const;

for (const [name, [size, content]] of Object.entries(pictures)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 1024 1024">${content}</svg>`;
  writeFileSync(join(target, name), new Resvg(svg).render().asPng());
}
