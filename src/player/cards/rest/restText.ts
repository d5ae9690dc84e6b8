import { DeviceWidth } from '@/constants/appConstants';
import { Format } from '@/helpers/durations';
import type { RestCardModel } from '../../rules/DeckModel';
import { CARD_HEIGHT } from '../upNextGeometry';

/** The width of the ring in the middle of the card. */
export const RING = Math.min(DeviceWidth / 2, 0.38 * CARD_HEIGHT);
/** Of the digits in a ring, by its width. */
export const DIGITS = 0.25;

/** What is left of a rest, in digits. */
export function restText(digits: RestCardModel['digits'], seconds: number) {
  if (digits === 'clock') return Format.timeForDisplay(seconds);
  return digits === 'phase' ? `${seconds}s` : String(seconds);
}
