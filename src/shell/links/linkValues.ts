import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** Reads a value of a link; undefined for one that the screen can't take. */
export type LinkValue<Value> = (value: unknown) => Value | undefined;

type OptionalValue<Value> = { optional: LinkValue<Value> };

/**
 * What a link may set on a screen. Its other parameters are out of reach, among them all that start, end or
 * store something. A link with a wrong value opens nothing, unless the value is optional.
 */
export type ByLink<Params> = {
  [Name in keyof Params]: undefined extends Params[Name]
    ? LinkValue<Params[Name]> | OptionalValue<Params[Name]>
    : LinkValue<Params[Name]>;
};

// The parser of links reads a text of digits as a number.
export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

export const flag = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

export const number = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** A day as yyyy-MM-dd. */
export const day = (value: unknown) =>
  typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value) && isValid(parseISO(value))
    ? value
    : undefined;

export function webAddress(value: unknown) {
  if (typeof value !== 'string') return undefined;
  const address = /^https%3A/i.test(value) ? unescaped(value) : value;
  return /^https:\/\//i.test(address) ? address : undefined;
}

/** The slashes of an address would end it within a link, so there they are escaped. */
function unescaped(address: string) {
  try {
    return decodeURIComponent(address);
  } catch {
    return '';
  }
}

const idOf = (value: unknown) =>
  typeof value === 'object' && value && Object.hasOwn(value, 'id') && 'id' in value
    ? value.id
    : undefined;

/** A record of which a link knows only the id. The screen asks for the rest. */
export function record(value: unknown) {
  const id = number(idOf(value));
  return id === undefined ? undefined : { id };
}

/** The same for records whose ids are texts. */
export function textRecord(value: unknown) {
  const id = text(idOf(value));
  return id === undefined ? undefined : { id };
}

/** What the screen gets of a link's parameters; null where it can't be opened with them. */
export function readLink(byLink: ByLink<Record<string, unknown>>, params: unknown) {
  const given = typeof params === 'object' && params ? params : {};
  const safe: Record<string, unknown> = {};
  for (const [name, rule] of Object.entries(byLink)) {
    const isOptional = typeof rule !== 'function';
    const value = Object.hasOwn(given, name) ? given[name as never] : undefined;
    const read = (isOptional ? rule.optional : rule)(value);
    if (read !== undefined) safe[name] = read;
    else if (!isOptional) return null;
  }
  return safe;
}
