export const emptyFunc = () => {};

/** Whether every value is there; true without any. */
export const checkIfArgumentsDefined = (...values: unknown[]) =>
  values.every((value) => value !== undefined && value !== null);

/** Whether a value is no list and no plain value. Null passes. */
export const isValidObject = (value: unknown): value is object | null =>
  typeof value === 'object' && !Array.isArray(value);

/** Whether a value has fields: no list, and not null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isValidArrayWithItems = (value: unknown): value is [unknown, ...unknown[]] =>
  Array.isArray(value) && value.length > 0;
