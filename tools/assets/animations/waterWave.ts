import { PrimaryColour } from '../../../src/design/theme/colours';
import { fill, layer, lottie, type Point, path } from '../lottie';

const [width, height] = [180, 240];
const [amplitude, period] = [10, 360];

/** From crest to trough and back, by the curve that comes closest to a sine. */
const half = period / 2;
const [near, far, bow] = [half * 0.364, half * 0.636, (amplitude * 4) / 3];
const wave = `c${near} ${bow} ${far} ${bow} ${half} 0c${near} ${-bow} ${far} ${-bow} ${half} 0`;
const water = path(`M0 ${amplitude}${wave}${wave}V${height}H0Z`);

const drift = (from: number): [number, Point, 'linear'][] => [
  [0, [from, 0], 'linear'],
  [5, [from - period, 0], 'linear'],
];

/** The water of a glass, whose surface moves gently. */
export const waterWave = lottie({
  size: [width, height],
  seconds: 5,
  layers: [layer([water, fill(PrimaryColour.ActiveBlue)], { at: drift(0), opacity: 0.31 })],
});
