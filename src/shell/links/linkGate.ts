let isBusy = () => false;
let link: (() => void) | undefined;
let sessionEnd: (() => void) | undefined;

/** While a workout runs, what would lead away from it waits. Of several links the last one counts. */
export const linkGate = {
  /** The navigators say whether something runs that must not be left. */
  setRule: (rule: () => boolean) => {
    isBusy = rule;
  },
  pass: (follow: () => void) => {
    if (isBusy()) link = follow;
    else follow();
  },
  /** No link is followed after it. */
  passSessionEnd: (leave: () => void) => {
    if (isBusy()) sessionEnd = leave;
    else leave();
  },
  /** The session has ended, and she has not heard of it. */
  hasSessionEnd: () => sessionEnd !== undefined,
  /** Lets through what waits, if nothing runs any more. */
  release: () => {
    const next = sessionEnd ?? link;
    if (!next || isBusy()) return;
    link = undefined;
    sessionEnd = undefined;
    next();
  },
  /** For when the screen goes that would follow it. The end of a session still has to be told. */
  forgetLink: () => {
    link = undefined;
  },
};
