/*
 * Checks that the videos folder holds a file for each training move with each trainer, and for
 * each stretch with its one leader.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { trainers } from '../trainers';
import { filmed } from './moveMedia';
import { type MoveName, moves } from './moves';

test('every move was filmed with its trainers: npx tsx tools/assets/moves.ts', () => {
  const videos = filmed(
    Object.keys(trainers) as (keyof typeof trainers)[],
    Object.keys(moves) as MoveName[],
  ).map(({ trainer, name }) => `${trainer}/${name}.mp4`);
  // Comparing with an empty list makes a failure name the missing files.
  expect(videos.filter((video) => !existsSync(join(__dirname, 'videos', video)))).toEqual([]);
});
