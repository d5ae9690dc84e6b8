/** A phone keeps it by itself. */
export const keepFocus = () => () => {};
