type Plain = string | number | boolean;
export type LinkParams = Record<string, Plain | { id: string | number }>;

const UNSAFE_NAMES = ['__proto__', 'constructor', 'prototype'];

/**
 * What a screen gets of a link's parameters: plain values, and records that hold nothing but an `id`, so that
 * the screen asks the server for the rest. Everything else is left out.
 */
export function linkParams(params: unknown): LinkParams {
  const safe: LinkParams = {};
  if (typeof params !== 'object' || !params) return safe;
  for (const [name, value] of Object.entries(params)) {
    const kept = isPlain(value) ? value : onlyId(value);
    if (kept !== undefined && !UNSAFE_NAMES.includes(name)) safe[name] = kept;
  }
  return safe;
}

const isPlain = (value: unknown): value is Plain =>
  ['string', 'number', 'boolean'].includes(typeof value);

function onlyId(value: unknown) {
  if (typeof value !== 'object' || !value || !Object.hasOwn(value, 'id')) return undefined;
  const { id } = value as { id: unknown };
  return typeof id === 'string' || typeof id === 'number' ? { id } : undefined;
}
