/** What a table has under a name from outside. What every object has, as "constructor", is not in it. */
export const lookUp = <Value>(
  table: { readonly [name: string]: Value | undefined },
  name: string | null | undefined,
) => (name && Object.hasOwn(table, name) ? table[name] : undefined);
