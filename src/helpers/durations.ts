import { roundToTwo } from './numbers';
import { counted } from './texts';

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** Minutes with up to two decimals: "1.5". */
export const getMinutesFromTotalSeconds = (seconds: number) => String(roundToTwo(seconds / 60));

/** The seconds beyond whole minutes, as they follow the minutes: ":05". Empty on a whole minute. */
export function getSecondsElapsedFromTotalTime(seconds: number, withColon = true) {
  const rest = seconds % 60;
  return rest < 1 ? '' : `${withColon ? ':' : ''}${twoDigits(rest)}`;
}

export const Format = {
  /** As on a clock: "01:05". Hours show from two hours on. */
  timeForDisplay(seconds: number) {
    if (seconds < 1) return '00:00';
    const hours = Math.floor(seconds / 3600);
    const parts = hours < 2 ? [seconds / 60] : [hours, (seconds % 3600) / 60];
    return [...parts, seconds % 60].map(twoDigits).join(':');
  },

  /** In words: "1 Minute 30 Seconds". */
  timeMinutesAndSecondsWords(seconds: number, dropZeroSeconds = false) {
    const minutes = counted(Math.floor(seconds / 60), 'Minute');
    const rest = seconds % 60;
    return dropZeroSeconds && !rest ? minutes : `${minutes} ${counted(rest, 'Second')}`;
  },
};
