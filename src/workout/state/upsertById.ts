/** Puts an item in the place of the one with its id, or at the end. */
export function upsertById<Item extends { id: number | string }>(items: Item[], item: Item) {
  const place = items.findIndex(({ id }) => id === item.id);
  if (place < 0) items.push(item);
  else items[place] = item;
}
