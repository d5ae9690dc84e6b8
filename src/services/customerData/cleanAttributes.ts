export type Attributes = Record<string, string | number | boolean>;

/** What the platform can keep: numbers, truth values and texts that say something. */
export function cleanAttributes(values: unknown): Attributes {
  if (typeof values !== 'object' || values === null || Array.isArray(values)) return {};
  return Object.fromEntries(Object.entries(values).filter(([, value]) => isAttribute(value)));
}

const isAttribute = (value: unknown) =>
  typeof value === 'boolean' ||
  (typeof value === 'number' && !Number.isNaN(value)) ||
  (typeof value === 'string' && value !== '');
