export const emptyFunc = () => {};

/** Whether every value is there; true without any. */
export const checkIfArgumentsDefined = (...values: unknown[]) =>
  values.every((value) => value !== undefined && value !== null);
