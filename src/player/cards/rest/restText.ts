import { DeviceWidth } from '@/constants/appConstants';
import { Format } from '@/helpers/durations';
import type { RestCardModel } from '../../rules/DeckModel';

/** The width of the ring in the middle of the card. */
export const RING = DeviceWidth / 2;

/** What is left of a rest, in digits. */
export function restText(digits: RestCardModel['digits'], seconds: number) {
  if (digits === 'clock') return Format.timeForDisplay(seconds);
  return digits === 'phase' ? `${seconds}s` : String(seconds);
}
