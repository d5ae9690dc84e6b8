import { AsyncLocalStorage } from 'node:async_hooks';

/** How far the clock of the back end that answers is ahead of this machine's, in milliseconds. */
const ahead = new AsyncLocalStorage<number>();

/** The time by which a back end goes. */
export const timeNow = () => Date.now() + (ahead.getStore() ?? 0);

/** Does something by a clock that is ahead. */
export const withClock = <Result>(byMs: number, task: () => Result) => ahead.run(byMs, task);
