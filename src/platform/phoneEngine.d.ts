/** What the JavaScript engine of the phones has beyond ES2022, as far as the app uses it. `toSorted` is not there. */
interface ReadonlyArray<T> {
  findLast(matches: (item: T, index: number) => unknown): T | undefined;
  findLastIndex(matches: (item: T, index: number) => unknown): number;
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
}

interface Array<T> {
  findLast(matches: (item: T, index: number) => unknown): T | undefined;
  findLastIndex(matches: (item: T, index: number) => unknown): number;
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
}
