import { renderAsync } from '@resvg/resvg-js';
import { PrimaryColour } from '../../src/design/theme/colours';
import type { Cover } from './cover';
import { readDrawing } from './drawings';
import type { Figure } from './figures';
import { gradients } from './gradients';
import { type Spot, shapes } from './shapes';

const { Midnight } = PrimaryColour;

export async function draw(width: number, height: number, content: string) {
  const picture = await renderAsync(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
    { font: { loadSystemFonts: false } },
  );
  return picture.asPng();
}

const image = (png: Buffer, [x, y, size]: Spot) =>
  `<image x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}"
    href="data:image/png;base64,${png.toString('base64')}"/>`;

/**
 * A drawing by itself. Its size is a whole multiple of its grid of 32: at other scales some drawings make the
 * renderer end the whole process.
 */
export function drawAlone(name: Figure, size: number) {
  // The drawings cut their inner shadows hard, which leaves steps at the edges.
  const body = readDrawing(name)?.replaceAll('0 127 0', '0 1 0');
  return draw(size, size, `<g transform="scale(${size / 32})">${body}</g>`);
}

/** A drawing with its soft shadow. */
export async function drawFigure(name: Figure, spot: Spot) {
  const [x, y, size] = spot;
  const figure = await drawAlone(name, size);

  // Small, since a blur is slow at full size. The matrix keeps the outline alone and gives it Midnight's colour.
  const shadow = await draw(
    80,
    80,
    `<filter id="shadow" color-interpolation-filters="sRGB">
      <feGaussianBlur stdDeviation="3"/>
      <feColorMatrix values="0 0 0 0 0  0 0 0 0 .13  0 0 0 0 .21  0 0 0 .34 0"/>
    </filter>
    <g filter="url(#shadow)">${image(figure, [40, 40, 64])}</g>`,
  );
  return image(shadow, [x, y + size * 0.03, size * 1.25]) + image(figure, spot);
}

// Eased at both ends, or its beginning would show as a line.
const shadeStops = [0, 0.05, 0.2, 0.42, 0.65, 0.82, 0.92, 0.95]
  .map(
    (opacity, i, { length }) =>
      `<stop offset="${i / (length - 1)}" stop-color="${Midnight}" stop-opacity="${opacity}"/>`,
  )
  .join('');

export async function drawCover({ shape, gradient, figure, beside = [], shade }: Cover) {
  const { width, height, sun, ...spots } = shapes[shape];
  const { from, to, sun: sunColour } = gradients[gradient];
  const [shadeFrom, shadeFull] = spots.shade;
  const isCutOut = 'cutOut' in spots;

  const names = [figure, ...beside];
  const drawings = await Promise.all(
    [spots.figure, ...spots.beside].map((spot, i) => names[i] && drawFigure(names[i], spot)),
  );

  return draw(
    width,
    height,
    `<linearGradient id="sky" x2="1" y2="1">
      <stop stop-color="${from}"/>
      <stop offset="1" stop-color="${to}"/>
    </linearGradient>
    <linearGradient id="shade" x2="0" y2="${shadeFull - shadeFrom}">${shadeStops}</linearGradient>
    <clipPath id="round"><circle cx="${width / 2}" cy="${height / 2}" r="${width / 2}"/></clipPath>
    <g ${shape === 'portrait' ? 'clip-path="url(#round)"' : ''}>
      ${isCutOut ? '' : '<rect width="100%" height="100%" fill="url(#sky)"/>'}
      <circle cx="${sun.x}" cy="${sun.y}" r="${sun.radius}" fill="${isCutOut ? 'url(#sky)' : sunColour}"/>
      ${drawings.join('')}
      ${shade ? `<rect y="${shadeFrom * height}" width="100%" height="100%" fill="url(#shade)"/>` : ''}
    </g>`,
  );
}
