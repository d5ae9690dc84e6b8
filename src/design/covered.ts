/** For a view behind or beside what is on show: it is not read out, and a browser's Tab key passes over it. */
export const covered = (isCovered: boolean) => ({ 'aria-hidden': isCovered, inert: isCovered });
