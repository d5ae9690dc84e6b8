// Makes the video behind the app's offline page: a trainer at a jog. Needs ffmpeg.
// Run: npx tsx tools/assets/splashVideo.ts
import { join } from 'node:path';
import { drawMove, lengthOf } from '../../backend/media/moves/drawMove';
import { moves } from '../../backend/media/moves/moves';
import { film } from './film';

const phone = { width: 480, height: 1040 };

film(
  {
    ...phone,
    file: join(__dirname, '../../src/assets/videos/splash.mp4'),
    seconds: lengthOf(moves.run),
  },
  (at) => drawMove('devuru', 'run', at, phone),
);
