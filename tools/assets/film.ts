/*
 * Turns a function that draws SVG into a silent H.264 video by piping raw RGBA frames into ffmpeg.
 * Frame n shows the moment n / 25, and an SVG equal to the one before reuses its pixels instead of
 * being rendered again. Each SVG must render at exactly width by height, because ffmpeg cuts the
 * stream into frames by that size alone.
 */
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';

export const FRAMES_A_SECOND = 25;

type Film = { file: string; seconds: number; width: number; height: number };

/** Writes the pictures that `draw` gives for each moment into a video without sound. Needs ffmpeg. */
export async function film({ file, seconds, width, height }: Film, draw: (at: number) => string) {
  mkdirSync(dirname(file), { recursive: true });
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-loglevel', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba'],
      ...['-s', `${width}x${height}`, '-r', `${FRAMES_A_SECOND}`, '-i', '-'],
      ...['-c:v', 'libx264', '-preset', 'veryslow', '-tune', 'animation', '-crf', '30'],
      ...['-x264-params', 'no-psy=1', '-pix_fmt', 'yuv420p', '-movflags', '+faststart'],
      file,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  let last: { svg: string; pixels?: Buffer } = { svg: '' };
  // Two seconds give frames 0 to 49, so the last moment drawn is 1.96, not 2.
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
