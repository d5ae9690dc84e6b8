/** Up to here the header stays, whatever she does. */
const NEAR_THE_TOP = 100;
/** A list never lies quite still under a finger. */
const STILL = 3;

/** Whether the header over a list is there once the list has moved from one offset to the next. */
export function isHeaderShown(wasShown: boolean, from: number, to: number) {
  if (to <= 0) return true;
  if (Math.abs(to - from) < STILL) return wasShown;
  return to < from || (wasShown && to <= NEAR_THE_TOP);
}
