// Makes the videos of the local back end's exercises and classes, in a few minutes. Needs ffmpeg.
// Run: npx tsx tools/assets/moves.ts [move …]
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { cpus } from 'node:os';
import { dirname, join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { drawMove, lengthOf, SIZE } from '../../backend/media/moves/drawMove';
import { filmed } from '../../backend/media/moves/moveMedia';
import { type MoveName, moves } from '../../backend/media/moves/moves';
import { trainers } from '../../backend/media/trainers';

const FRAMES_A_SECOND = 25;
const VIDEOS = join(__dirname, '../../backend/media/moves/videos');
const WIDE = 854;

/** Writes the pictures that `draw` gives for each moment into a video without sound. */
async function film(file: string, seconds: number, width: number, draw: (at: number) => string) {
  const path = join(VIDEOS, file);
  mkdirSync(dirname(path), { recursive: true });
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-loglevel', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba'],
      ...['-s', `${width}x${SIZE}`, '-r', `${FRAMES_A_SECOND}`, '-i', '-'],
      ...['-c:v', 'libx264', '-preset', 'veryslow', '-tune', 'animation', '-crf', '30'],
      ...['-x264-params', 'no-psy=1', '-pix_fmt', 'yuv420p', '-movflags', '+faststart'],
      path,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  let last: { svg: string; pixels?: Buffer } = { svg: '' };
  for (let frame = 0; frame < Math.round(seconds * FRAMES_A_SECOND); frame++) {
    const svg = draw(frame / FRAMES_A_SECOND);
    if (svg !== last.svg) {
      const { pixels } = await renderAsync(svg, { font: { loadSystemFonts: false } });
      last = { svg, pixels };
    }
    encoder.stdin.write(last.pixels);
  }
  encoder.stdin.end();
  await new Promise((done) => encoder.on('close', done));
}

/** The moves of the sample class, each done a few times. */
const classMoves: [MoveName, times: number][] = [
  ['jumpingJack', 6],
  ['squat', 2],
  ['boxing', 5],
  ['skater', 4],
  ['press', 2],
  ['sideBend', 1],
];

function filmClass() {
  const moments = classMoves.flatMap(([name, times]) => {
    const length = lengthOf(moves[name]);
    const frames = Math.round(length * times * FRAMES_A_SECOND);
    return Array.from({ length: frames }, (_, frame) => ({
      name,
      at: (frame / FRAMES_A_SECOND) % length,
    }));
  });
  return film('class.mp4', moments.length / FRAMES_A_SECOND, WIDE, (seconds) => {
    const { name, at } = moments[Math.round(seconds * FRAMES_A_SECOND)] as (typeof moments)[0];
    return drawMove('nevra', name, at, WIDE);
  });
}

const wanted = process.argv.slice(2);
const names = Object.keys(moves) as MoveName[];
const jobs = filmed(
  Object.keys(trainers) as (keyof typeof trainers)[],
  names.filter((name) => wanted.length === 0 || wanted.includes(name)),
).map(
  ({ trainer, name }) =>
    () =>
      film(`${trainer}/${name}.mp4`, lengthOf(moves[name]), SIZE, (at) =>
        drawMove(trainer, name, at),
      ),
);
if (wanted.length === 0) jobs.push(filmClass);

async function work() {
  for (let job = jobs.pop(); job; job = jobs.pop()) await job();
}
Promise.all(cpus().map(work));
