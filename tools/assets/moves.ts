// Makes the videos of the local back end's exercises and classes, in a few minutes. Needs ffmpeg.
// Run: npx tsx tools/assets/moves.ts [move …]
import { cpus } from 'node:os';
import { join } from 'node:path';
import { classMoves } from '../../backend/media/moves/classMoves';
import { drawMove, lengthOf, SIZE } from '../../backend/media/moves/drawMove';
import { filmed } from '../../backend/media/moves/moveMedia';
import { type MoveName, moves } from '../../backend/media/moves/moves';
import { trainers } from '../../backend/media/trainers';
import { FRAMES_A_SECOND, film } from './film';

const VIDEOS = join(__dirname, '../../backend/media/moves/videos');
const WIDE = 854;
const square = { width: SIZE, height: SIZE };

function filmClass() {
  // One entry for each frame of the class, each move repeated as often as its entry says. A move
  // of 2 seconds done 3 times gives 150 frames, and at frame 50 the remainder 2 % 2 starts it
  // again from 0.
  const moments = classMoves.flatMap(([name, , times]) => {
    const length = lengthOf(moves[name]);
    const frames = Math.round(length * times * FRAMES_A_SECOND);
    return Array.from({ length: frames }, (_, frame) => ({
      name,
      at: (frame / FRAMES_A_SECOND) % length,
    }));
  });
  const length = moments.length / FRAMES_A_SECOND;
  return film(
    { ...square, file: join(VIDEOS, 'class.mp4'), seconds: length, width: WIDE },
    (seconds) => {
      // The moment arrives as frame / 25, so multiplying and rounding gives back the whole index
      // in spite of floating point.
      const { name, at } = moments[Math.round(seconds * FRAMES_A_SECOND)] as (typeof moments)[0];
      return drawMove('nevra', name, at, { width: WIDE });
    },
  );
}

const wanted = process.argv.slice(2);
const names = Object.keys(moves) as MoveName[];
/**
 * Functions, not promises: no film starts before a worker calls it. Names that are not in moves
 * are dropped by the filter.
 */
const jobs = filmed(
  Object.keys(trainers) as (keyof typeof trainers)[],
  names.filter((name) => wanted.length === 0 || wanted.includes(name)),
).map(
  ({ trainer, name }) =>
    () =>
      film(
        { ...square, file: join(VIDEOS, trainer, `${name}.mp4`), seconds: lengthOf(moves[name]) },
        (at) => drawMove(trainer, name, at),
      ),
);
if (wanted.length === 0) jobs.push(filmClass);

/**
 * Taking a job happens without an await in between, so two workers can't get the same one.
 */
async function work() {
  for (let job = jobs.pop(); job; job = jobs.pop()) await job();
}
Promise.all(cpus().map(work));
