import { Resvg } from '@resvg/resvg-js';
import { readDrawing } from '../drawings';
import type { SkinTone } from '../figures';
import { gradients } from '../gradients';
import { trainers } from '../trainers';
import { fromFront, fromSide, type Head } from './figure';
import { held, under } from './gear';
import { type Move, type MoveName, moves } from './moves';
import { blend, type Pose } from './pose';

/** Pictures and videos of a move are square, those of a class are wider. */
export const SIZE = 480;
const PACE = 0.85;
const REST = 0.45;

const svg = (attributes: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${attributes}>${content}</svg>`;

const heads = new Map<string, Head>();

/** The head of a drawing that shows her running, or the drawing of her face. Always drawn at a whole scale. */
function headOf(tone: SkinTone, from: Move['from']): Head {
  const name = from === 'front' ? `woman-${tone}` : `woman-running-${tone}`;
  const known = heads.get(name);
  if (known) return known;

  const body = readDrawing(name)?.replaceAll('0 127 0', '0 1 0') ?? '';
  let drawn: Head;
  if (from === 'front') {
    const picture = svg('width="320" height="320"', `<g transform="scale(10)">${body}</g>`);
    drawn = { png: new Resvg(picture).render().asPng(), size: 8.4, neck: [4.2, 7.6] };
  } else {
    // The neck and the head come first. The last of them is the light in her eye.
    const end = body.indexOf('/>', body.indexOf('<ellipse')) + 2;
    const colours = body.slice(body.indexOf('<defs>'));
    const picture = svg(
      'width="320" height="320" viewBox="8 1 10 10"',
      `${body.slice(0, end)}</g>${colours.slice(0, colours.lastIndexOf('</g>'))}`,
    );
    drawn = { png: new Resvg(picture).render().asPng(), size: 10, neck: [5.3, 9] };
  }
  heads.set(name, drawn);
  return drawn;
}

/** How long one repetition takes, in seconds. */
export const lengthOf = ({ poses, pace = PACE, rest = REST }: Move) => poses.length * pace + rest;

/** The pose at a moment of the repetition. Each way begins and ends at rest. */
function poseAt({ poses, pace = PACE, rest = REST, onHands }: Move, seconds: number) {
  const way = Math.max(0, seconds - rest) / pace;
  const step = Math.min(Math.floor(way), poses.length - 1);
  const part = (1 - Math.cos(Math.PI * Math.min(1, way - step))) / 2;
  const [from, to] = [poses[step], poses[(step + 1) % poses.length]] as [Pose, Pose];
  return blend(from, to, part, onHands);
}

/** A trainer at a moment of a move. */
export function drawMove(
  trainer: keyof typeof trainers,
  name: MoveName,
  seconds = 0,
  { width = SIZE, height = SIZE } = {},
) {
  const move: Move = moves[name];
  const { tone, gradient } = trainers[trainer];
  const pose = poseAt(move, seconds);
  const head = headOf(tone, move.from);
  const figure =
    move.from === 'front'
      ? fromFront(pose, tone, head)
      : fromSide(pose, tone, head, move.onHands === true);
  const { from, to, sun } = gradients[gradient];
  const gear = held(move.held, figure, move.from);

  const [left, top] = [(SIZE - width) / 2, (SIZE - height) / 2];
  return svg(
    `width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}"`,
    `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect x="${left}" y="${top}" width="${width}" height="${height}" fill="url(#sky)"/>
    <circle cx="240" cy="244" r="222" fill="${sun}"/>
    <g transform="translate(0 ${move.low ? -70 : 0})">
    ${under(move.ground)}${gear.behind}${figure.behind}${figure.body}${gear.before}${figure.arm}${gear.over}</g>`,
  );
}
