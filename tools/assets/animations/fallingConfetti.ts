import { chance, confettiPiece } from '../celebration';
import { layer, lottie, type Point } from '../lottie';

const [width, height] = [390, 844];
const seconds = 7;
const pieces = 40;

/** Confetti that sinks through a whole screen, for as long as it is shown. */
export const fallingConfetti = lottie({
  size: [width, height],
  seconds,
  layers: Array.from({ length: pieces }, (_, index) => {
    const x = (width * (index + chance(index, 1))) / pieces;
    const drift = 120 * (chance(index, 2) - 0.5);
    const way = (share: number): Point => [x + drift * share, -20 + (height + 40) * share];
    // Each begins at its own height, and comes in above when it has left the screen.
    const start = chance(index, 3);
    const down = (1 - start) * seconds;
    return layer(confettiPiece(index, 12 + 6 * chance(index, 4)), {
      at: [
        [0, way(start)],
        [down, way(1), 'linear'],
        [down + 0.01, way(0), 'hold'],
        [seconds, way(start), 'linear'],
      ],
      turn: [
        [0, 0],
        [seconds, chance(index, 5) < 0.5 ? -360 : 720, 'linear'],
      ],
    });
  }),
});
