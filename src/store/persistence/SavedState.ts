import type { keyValueStore } from '@/platform/keyValueStore';
import { type Change, changesBetween, withChanges } from './changes';

export type Storage = Pick<typeof keyValueStore, 'getItem' | 'setItem' | 'multiRemove'>;
type Fields = Record<string, unknown>;

/** A whole state, in one of two copies; without a length it is an empty one. */
type Base = { copy: number; length: number };
type Save = { number: number; base: Base; changes: Change[] };

const EMPTY: Base = { copy: 0, length: 0 };

/** In characters. Android cannot read a row above 2 MB, and a character takes up to four bytes. */
const LONGEST_ROW = 400_000;
const ROW = new RegExp(`.{1,${LONGEST_ROW}}`, 'gsu');

/** In milliseconds, before a row is asked for again that the device could not read. */
const WAITS = [100, 400, 1500];

/** A save that would be longer starts a new base. */
const LONG_SAVE = 200_000;

/** In characters: what a saved workout takes, and what she does afterwards. */
const ROOM = 500_000;

/**
 * A state on the device: a base, and a save that tells what has changed since. Most writes touch
 * the save alone. There are two places for each, and a write takes the one that is not in use, so
 * a write that is cut off costs only itself.
 */
export class SavedState {
  private number = 0;
  private base = EMPTY;
  private baseState: Fields = {};
  private isRead = false;

  constructor(
    private readonly key: string,
    private readonly storage: Storage,
  ) {}

  /**
   * The newest state that is whole; an empty one on a new device. What is damaged is told. Fails when the device does
   * not say what it holds.
   */
  async read(tellDamage: (place: string) => void): Promise<Fields> {
    const saves: Save[] = [];
    for (const key of [0, 1].map(this.saveKey)) {
      const text = await this.readText(key);
      const save = text && parse(text);
      if (save?.changes) saves.push(save);
      else if (text !== null) tellDamage(key);
    }
    let changes: Change[] = [];
    for (const save of saves.sort((a, b) => b.number - a.number)) {
      const baseState = await this.readBase(save.base);
      if (baseState) {
        Object.assign(this, { number: save.number, base: save.base, baseState });
        changes = save.changes;
        break;
      }
      tellDamage(this.baseKey(save.base.copy, 0));
    }
    this.isRead = true;
    return withChanges(this.baseState, changes);
  }

  /**
   * With `anew` nothing of the earlier states stays on the device. Where they could not be read nothing is written, which
   * it tells: the next start may find them.
   */
  async write(state: Fields, anew = false) {
    if (!this.isRead) return false;
    const number = this.number + 1;
    const inUse = anew
      ? { base: { copy: this.base.copy, length: 0 }, baseState: {} }
      : { base: this.base, baseState: this.baseState };
    let { base, baseState } = inUse;
    const otherCopy = 1 - base.copy;
    const textOfSave = () =>
      JSON.stringify({ number, base, changes: changesBetween(baseState, state) } satisfies Save);
    const writeSave = (text: string) => this.storage.setItem(this.saveKey(number % 2), text);

    try {
      let text = textOfSave();
      if (text.length > LONG_SAVE) {
        base = await this.writeBase(state, otherCopy);
        baseState = state;
        text = textOfSave();
      }
      await writeSave(text);
    } catch (error) {
      // A full device may have no room for a second base, but for a longer save.
      await this.eraseBase(otherCopy);
      ({ base, baseState } = inUse);
      const text = textOfSave();
      if (text.length > LONGEST_ROW) throw error;
      await writeSave(text);
    }
    Object.assign(this, { number, base, baseState });
    if (!anew) return true;
    await this.storage.multiRemove([this.saveKey(1 - (number % 2))]);
    await this.eraseBase(1 - base.copy);
    if (!base.length) await this.eraseBase(base.copy);
    return true;
  }

  /** Whether the state could be written anew after it has grown. A device tells only when it is tried. */
  async hasRoom(state: Fields) {
    if (!this.isRead) return false;
    const copy = 1 - this.base.copy;
    const room = ' '.repeat(ROOM);
    const isTaken = await this.writeBase({ ...state, room }, copy).then(
      () => true,
      () => false,
    );
    await this.eraseBase(copy);
    return isTaken;
  }

  private saveKey = (place: number) => `${this.key}.${place}`;
  private baseKey = (copy: number, row: number) => `${this.key}.base.${copy}.${row}`;

  /**
   * Null when the device keeps nothing there. An iPhone also says so after it has failed to read a text; that counts as
   * a failure.
   */
  private async readText(key: string) {
    let failure: unknown;
    for (const wait of [...WAITS, 0]) {
      try {
        const text = await this.storage.getItem(key);
        if (text !== null || !failure) return text;
      } catch (error) {
        failure = error;
      }
      await new Promise<void>((resolve) => setTimeout(resolve, wait));
    }
    throw failure;
  }

  private async writeBase(state: Fields, copy: number): Promise<Base> {
    const text = JSON.stringify(state);
    const rows = text.match(ROW) ?? [];
    // One after the other: a refusal leaves no gap then, at which `eraseBase` would stop.
    for (const [i, row] of rows.entries()) await this.storage.setItem(this.baseKey(copy, i), row);
    await this.eraseBase(copy, rows.length);
    return { copy, length: text.length };
  }

  private async readBase({ copy, length }: Base): Promise<Fields | null> {
    if (!length) return {};
    let text = '';
    for (let row = 0; text.length < length; row++) {
      const next = await this.readText(this.baseKey(copy, row));
      if (!next) return null;
      text += next;
    }
    return text.length === length ? parse(text) : null;
  }

  private async eraseBase(copy: number, firstRow = 0) {
    const keys: string[] = [];
    const nextKey = () => this.baseKey(copy, firstRow + keys.length);
    // What an earlier version wrote to a full browser has gaps.
    while (keys.length < 16 || (await this.readText(nextKey()))) keys.push(nextKey());
    await this.storage.multiRemove(keys);
  }
}

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
