import { lengthOf } from './drawMove';
import { type MoveName, moves } from './moves';

/** The sample class: its parts, and how often each move is done. */
const parts: { name: string; moves: [MoveName, name: string, times: number][] }[] = [
  {
    name: 'Warm-Up',
    moves: [
      ['jumpingJack', 'Jumping Jacks', 6],
      ['squat', 'Squats', 2],
    ],
  },
  {
    name: 'Main Set',
    moves: [
      ['boxing', 'Jab And Cross', 5],
      ['skater', 'Skaters', 4],
      ['press', 'Shoulder Press', 2],
    ],
  },
  { name: 'Cool-Down', moves: [['sideBend', 'Side Bends', 1]] },
];

export const classMoves = parts.flatMap((part) => part.moves);

/** When each of them begins, in whole seconds. */
export function classSections() {
  let at = 0;
  return parts.map((part) => ({
    name: part.name,
    exercises: part.moves.map(([move, name, times]) => {
      const startTime = Math.round(at);
      at += lengthOf(moves[move]) * times;
      return { name, startTime };
    }),
  }));
}
