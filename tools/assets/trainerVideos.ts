// Makes the greeting of each trainer, which a new member sees while her program is created. Needs ffmpeg.
// Run: npx tsx tools/assets/trainerVideos.ts
import { join } from 'node:path';
import { drawMove, lengthOf } from '../../backend/media/moves/drawMove';
import { type MoveName, moves } from '../../backend/media/moves/moves';
import type { trainers } from '../../backend/media/trainers';
import { film } from './film';

const phone = { width: 480, height: 1040 };

/** Who is seen, at what. Ilor has no look of her own yet. */
const greetings: Record<string, [keyof typeof trainers, MoveName]> = {
  derud: ['derud', 'barbellSquat'],
  devuru: ['devuru', 'jumpingJack'],
  coria: ['coria', 'sideBend'],
  pell: ['pell', 'highKnees'],
  nevra: ['nevra', 'boxing'],
  ilor: ['pell', 'skater'],
};

async function filmAll() {
  for (const [name, [trainer, move]] of Object.entries(greetings)) {
    const file = join(__dirname, '../../src/assets/videos', `${name}.mp4`);
    const seconds = lengthOf(moves[move]);
    await film({ ...phone, file, seconds }, (at) => drawMove(trainer, move, at, phone));
  }
}

filmAll();
