/*
 * Throws 70 pieces up from below the screen and lets them sink out of it again. Each trait of a
 * piece draws on `chance` with a number of its own, so the traits vary independently and yet come
 * out the same on every run.
 */
import { chance, confettiPiece } from '../celebration';
import { layer, lottie, type Point } from '../lottie';

const [width, height] = [390, 844];
const PIECES = 70;

/** Confetti that is thrown from both lower corners, and sinks out of the screen. */
export const programConfetti = lottie({
  size: [width, height],
  seconds: 4,
  layers: Array.from({ length: PIECES }, (_, index) => {
    // Even pieces come from the left corner, odd ones from the right.
    const side = index % 2 === 0 ? 0 : 1;
    const start = 0.5 * chance(index, 1);
    // At most 0.5 + 0.9 + 0.3 = 1.7, so the highest point always comes before the last keyframe at
    // 4.
    const top = start + 0.9 + 0.3 * chance(index, 2);
    const [x, y] = [width * chance(index, 3), height * 0.6 * chance(index, 4)];
    const from: Point = [side * width, height + 20];
    const drift = 80 * (chance(index, 5) - 0.5);
    return layer(confettiPiece(index, 12 + 7 * chance(index, 6)), {
      at: [
        [start, from],
        [top, [x, y], 'out'],
        [4, [x + drift, height + 60], 'in'],
      ],
      turn: [
        [start, 0],
        [4, 720 * (chance(index, 7) - 0.5) * 2, 'linear'],
      ],
      from: start,
    });
  }),
});
