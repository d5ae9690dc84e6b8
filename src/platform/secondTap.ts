/** The second tap of a double one comes sooner. Milliseconds. */
const SOON = 400;

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Something else lies under her finger: a screen, a pop-up, or what one has covered. */
export function viewChanged() {
  clearTimeout(waiting);
  waiting = setTimeout(() => {
    waiting = undefined;
  }, SOON);
}

/** Whether a touch is taken for the second one of a double tap, which was meant for what was there before. */
export const isSecondTap = () => waiting !== undefined;
