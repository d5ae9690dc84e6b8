import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { DotLottie } from '@lottiefiles/dotlottie-web';
import type { AnimationFile } from '../../src/platform/animationFile';

const engine = readFileSync(require.resolve('@lottiefiles/dotlottie-web/dotlottie-player.wasm'));
DotLottie.setWasmUrl(`data:application/wasm;base64,${engine.toString('base64')}`);

const HEIGHT = 240;
const PICTURES = 8;

/** Shows an animation as a row of moments from its first to its last frame, drawn as a browser draws it. */
export async function filmStrip(animation: AnimationFile, file: string, background = 'white') {
  const canvas = { width: Math.round((HEIGHT * animation.w) / animation.h), height: HEIGHT };
  const player = new DotLottie({ canvas, data: animation });
  await new Promise<void>((ready, fail) => {
    player.addEventListener('load', () => ready());
    player.addEventListener('loadError', ({ error }) => fail(error));
  });

  const moments = Array.from({ length: PICTURES }, (_, index) => {
    player.setFrame((index / (PICTURES - 1)) * (animation.op - 1));
    return Buffer.from(player.buffer ?? []);
  });
  player.destroy();

  const size = `${canvas.width}x${canvas.height}`;
  mkdirSync(dirname(file), { recursive: true });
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
    { input: Buffer.concat(moments) },
  );
}
