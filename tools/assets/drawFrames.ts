import { readFileSync } from 'node:fs';
import { DotLottie } from '@lottiefiles/dotlottie-web';
import type { AnimationFile } from '../../src/platform/animationFile';

const engine = readFileSync(require.resolve('@lottiefiles/dotlottie-web/dotlottie-player.wasm'));
DotLottie.setWasmUrl(`data:application/wasm;base64,${engine.toString('base64')}`);

/**
 * Draws an animation as a browser draws it: so many moments from its first to its last frame, each as RGBA. `size` is
 * that of a picture, as ffmpeg takes it.
 */
export async function drawFrames(animation: AnimationFile, height: number, count: number) {
  const canvas = { width: Math.round((height * animation.w) / animation.h), height };
  const player = new DotLottie({ canvas, data: animation });
  await new Promise<void>((ready, fail) => {
    player.addEventListener('load', () => ready());
    player.addEventListener('loadError', ({ error }) => fail(error));
  });

  const frames = Array.from({ length: count }, (_, index) => {
    player.setFrame((index / (count - 1)) * (animation.op - 1));
    return Buffer.from(player.buffer ?? []);
  });
  player.destroy();
  return { size: `${canvas.width}x${canvas.height}`, pixels: Buffer.concat(frames) };
}
