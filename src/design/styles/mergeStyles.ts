import type { StyleFragment } from './StyleFragment';

type Merged<Earlier, Later> = {
  [Name in keyof Earlier | keyof Later]: Name extends keyof Later
    ? Name extends keyof Earlier
      ? Omit<Earlier[Name], keyof Later[Name]> & Later[Name]
      : Later[Name]
    : Name extends keyof Earlier
      ? Earlier[Name]
      : never;
};

type MergedAll<Fragments extends readonly unknown[]> = Fragments extends readonly [
  ...infer Earlier,
  infer Last,
]
  ? Merged<MergedAll<Earlier>, Last>
  : unknown;

type Branch = Record<string, unknown>;
const isBranch = (value: unknown): value is Branch => typeof value === 'object' && value !== null;

function merge(earlier: unknown, later: unknown): unknown {
  if (later === undefined) return earlier;
  if (!isBranch(earlier) || !isBranch(later)) return later;

  const merged = (Array.isArray(earlier) ? [...earlier] : { ...earlier }) as Branch;
  for (const [key, value] of Object.entries(later)) merged[key] = merge(merged[key], value);
  return merged;
}

/**
 * One table of all fragments. A name that an earlier fragment holds as well keeps its properties, and later
 * values win. Records and lists inside a style are merged in the same way.
 */
export function mergeStyles<Fragments extends readonly StyleFragment[]>(...fragments: Fragments) {
  const merged: Branch = {};
  for (const fragment of fragments) {
    for (const [name, style] of Object.entries(fragment)) merged[name] = merge(merged[name], style);
  }
  return merged as MergedAll<Fragments>;
}
