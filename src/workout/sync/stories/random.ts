import { sum } from '@/helpers/lists';

/** Numbers that only look random: the same seed gives the same ones. */
export class Random {
  constructor(private state: number) {}

  /** From 0 up to, but without, 1. */
  next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  below = (limit: number) => Math.floor(this.next() * limit);
  chance = (share: number) => this.next() < share;
  pick = <Item>(items: readonly Item[]) => items[this.below(items.length)] as Item;

  /** Each item comes with its share of the chances. */
  pickByShare<Item>(items: readonly [share: number, item: Item][]) {
    let place = this.next() * sum(items.map(([share]) => share));
    for (const [share, item] of items) {
      if (place < share) return item;
      place -= share;
    }
    return undefined;
  }
}
