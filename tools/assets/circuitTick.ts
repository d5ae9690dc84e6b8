// Makes the moving picture of a finished circuit, src/images/tick-circuit-complete.gif. It plays once, and stands on
// white. Needs ffmpeg. Run: npx tsx tools/assets/circuitTick.ts
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { PrimaryColour } from '../../src/design/theme/colours';
import { burst } from './celebration';
import { drawFrames } from './drawFrames';
import { circle, drawn, fill, layer, lottie, type Point, path, stroke } from './lottie';

const { ActiveBlue, IceBlue, White } = PrimaryColour;
const centre: Point = [200, 200];
/**
 * Sets both how many frames are drawn, 1.8 * 25 = 45, and the rate that ffmpeg is told, so the
 * picture lasts as long as the animation.
 */
const FRAMES_A_SECOND = 25;
const SECONDS = 1.8;

/**
 * What the two discs share: each grows about the centre and begins at its own `start`. Without the
 * cast TypeScript would widen the keyframes to plain arrays of strings and numbers.
 */
const grow = (start: number, end: number) => ({
  centre,
  scale: [
    [start, 0],
    [end, 1, 'back'],
  ] as [number, number, 'back'][],
  from: start,
});

const tick = lottie({
  size: [400, 400],
  seconds: SECONDS,
  layers: [
    ...burst({ from: centre, reach: 185, pieces: 36, size: 16, start: 0.3, seconds: 1.4 }),
    layer([circle(centre, 132), fill(IceBlue)], grow(0, 0.4)),
    layer([circle(centre, 108), fill(ActiveBlue)], grow(0.12, 0.52)),
    layer(
      [
        path('M148 203L184 239L254 167'),
        drawn([
          [0.4, 0],
          [0.8, 1, 'out'],
        ]),
        stroke(White, 24),
      ],
      { from: 0.42 },
    ),
  ],
});

async function make() {
  const { size, pixels } = await drawFrames(tick, 480, SECONDS * FRAMES_A_SECOND);
  // Input 0 is the frames, input 1 an endless white ground. `shortest=1` ends the overlay with the
  // frames; without it the white would never stop. One copy of the result yields a palette of 48
  // colours, and the other is then drawn with it.
  const palette = '[1][0]overlay=shortest=1:format=rgb,split[a][b];[a]palettegen=48[p]';
  // Raw pixels carry no header, so their format, size and rate have to be given before the input.
  execFileSync(
    'ffmpeg',
    [
      ...['-v', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', size],
      ...['-r', `${FRAMES_A_SECOND}`, '-i', '-'],
      ...['-f', 'lavfi', '-i', `color=white:s=${size}:r=${FRAMES_A_SECOND}`],
      ...['-filter_complex', `${palette};[b][p]paletteuse=dither=none`, '-loop', '-1'],
      join(__dirname, '../../src/images/tick-circuit-complete.gif'),
    ],
    { input: pixels },
  );
}

make();
