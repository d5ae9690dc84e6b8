let isBusy = () => false;
let waiting: (() => void) | undefined;

/** While a workout runs, what would lead away from it waits. Of several links the last one counts. */
export const linkGate = {
  /** The navigators say whether something runs that must not be left. */
  setRule: (rule: () => boolean) => {
    isBusy = rule;
  },
  pass: (follow: () => void) => {
    if (isBusy()) waiting = follow;
    else follow();
  },
  /** Lets the waiting link through, if nothing runs any more. */
  release: () => {
    if (!waiting || isBusy()) return;
    const follow = waiting;
    waiting = undefined;
    follow();
  },
  forget: () => {
    waiting = undefined;
  },
};
