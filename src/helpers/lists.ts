type KeyOf<Item, Key = unknown> = (item: Item) => Key;

/** What is there of a list. Servers send null in place of one, and in place of what has gone from it. */
export const present = <Item>(items?: readonly (Item | null | undefined)[] | null): Item[] =>
  (items ?? []).filter((item) => item !== null && item !== undefined);

/** Each distinct value once, where it first stood. */
export const dedupe = <Value>(values: readonly Value[]) => [...new Set(values)];

/** For `filter`: as `dedupe`. */
export const uniqueFilter = <Value>(value: Value, index: number, values: readonly Value[]) =>
  values.indexOf(value) === index;

/** The first item of each key. */
export function uniqBy<Item>(items: readonly Item[], keyOf: KeyOf<Item>) {
  const firsts = new Map<unknown, Item>();
  for (const item of items) {
    const key = keyOf(item);
    if (!firsts.has(key)) firsts.set(key, item);
  }
  return [...firsts.values()];
}

/** The items whose key no item of the other list has. */
export function differenceBy<Item>(
  items: readonly Item[],
  others: readonly Item[],
  keyOf: KeyOf<Item>,
) {
  const taken = new Set(others.map(keyOf));
  return items.filter((item) => !taken.has(keyOf(item)));
}

/** The items of each key; the keys in the order in which they are first met. */
export function groupInOrder<Item, Key>(items: readonly Item[], keyOf: KeyOf<Item, Key>) {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

/** As `groupInOrder`, as a record. Underscored keys keep their order even when they are numbers. */
export function groupBy<Item>(
  items: readonly Item[],
  keyOf: KeyOf<Item>,
  underscored = false,
): Record<string, Item[]> {
  const prefix = underscored ? '_' : '';
  return Object.fromEntries(groupInOrder(items, (item) => `${prefix}${keyOf(item)}`));
}

/** How many stand in a row when all rows are as full as each other, and hold no more than `most`. */
export const evenRowLength = (count: number, most: number) =>
  Math.ceil(count / Math.max(1, Math.ceil(count / Math.max(1, most))));

export const chunk = <Item>(items: readonly Item[], size: number) =>
  range(Math.ceil(items.length / size)).map((i) => items.slice(i * size, (i + 1) * size));

export const sum = (numbers: readonly number[]) =>
  numbers.reduce((total, number) => total + number, 0);

/** The numbers from 0 to count - 1. */
export const range = (count: number) => Array.from({ length: count }, (_, i) => i);

/** The first item with the smallest key, or the first of all when a key is no number. */
export function minBy<Item>(items: readonly Item[], keyOf: KeyOf<Item, number>): Item | undefined {
  const smallest = Math.min(...items.map(keyOf));
  return items.find((item) => keyOf(item) === smallest) ?? items[0];
}

/** Items with the given names come first, one for each name; other items of these names are dropped. */
export function reorderOnName<Item extends { name: string }>(
  items: readonly Item[] = [],
  names: readonly string[] = [],
) {
  const named = names.flatMap((name) => items.find((item) => item.name === name) ?? []);
  return [...named, ...items.filter((item) => !names.includes(item.name))];
}

export const getRandomFromData = <Item>(items: readonly Item[]) =>
  items[Math.floor(Math.random() * items.length)] ?? null;

export const idKeyExtractor = ({ id }: { id: string | number }) => String(id);
