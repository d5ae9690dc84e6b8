/*
 * Lays eight frames of an animation side by side in a single picture. The raw pixels and their
 * size come from drawFrames; ffmpeg puts them over a plain background and tiles them into one row.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import type { AnimationFile } from '../../src/platform/animationFile';
import { drawFrames } from './drawFrames';

const HEIGHT = 240;
const PICTURES = 8;

/** Shows an animation as a row of moments from its first to its last frame. */
export async function filmStrip(animation: AnimationFile, file: string, background = 'white') {
  const { size, pixels } = await drawFrames(animation, HEIGHT, PICTURES);
  mkdirSync(dirname(file), { recursive: true });
  // The colour source has no end of its own, so shortest=1 stops the overlay with the last drawn
  // frame.
  execFileSync(
    'ffmpeg',
    [
      ...['-v', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', size, '-i', '-'],
      ...['-f', 'lavfi', '-i', `color=${background}:s=${size}`],
      ...[
        '-filter_complex',
        `[1][0]overlay=shortest=1:format=rgb,tile=${PICTURES}x1`,
        '-frames:v',
        '1',
        file,
      ],
    ],
    { input: pixels },
  );
}
