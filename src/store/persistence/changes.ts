import { isRecord } from '@/helpers/functions';

type Fields = Record<string, unknown>;

/** A value and where it stands; without a value, the place is empty now. */
export type Change = { path: string[]; value?: unknown };

// A slice, its field, a record in it, and one of that record's own, such as the history of an exercise.
const DEPTH = 4;

/** What leads from one state to another. What both share is not looked at. */
export function changesBetween(from: unknown, to: unknown, path: string[] = []): Change[] {
  if (from === to) return [];
  if (path.length === DEPTH || !isRecord(from) || !isRecord(to)) return [{ path, value: to }];
  const keys = new Set([...Object.keys(from), ...Object.keys(to)]);
  return [...keys].flatMap((key) => changesBetween(from[key], to[key], [...path, key]));
}

export const withChanges = (state: Fields, changes: Change[]) =>
  changes.reduce((changed, { path, value }) => withValue(changed, path, value), state);

function withValue(record: Fields, [key = '', ...rest]: string[], value: unknown): Fields {
  if (rest.length) return { ...record, [key]: withValue(record[key] as Fields, rest, value) };
  const { [key]: _, ...others } = record;
  return value === undefined ? others : { ...others, [key]: value };
}
