/** Lets a test set the clock, whose timers then wait for `pass`. Everything else runs as ever. */
export const fakeClock = (now: string) =>
  jest.useFakeTimers({
    now: Date.parse(now),
    doNotFake: [
      'clearImmediate',
      'clearInterval',
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'setImmediate',
      'setInterval',
    ],
  });

/** In milliseconds. */
export const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

export function forgetTimers() {
  const now = Date.now();
  // It sets the clock back too.
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

/** As on the member's phone, wherever she goes. */
export function travelTo(timeZone: string) {
  // Only the process itself can change it, and a test sees a copy.
  const { runInThisContext } = jest.requireActual<{
    runInThisContext: (code: string) => { env: Record<string, string> };
  }>('node:vm');
  runInThisContext('process').env.TZ = timeZone;
}
