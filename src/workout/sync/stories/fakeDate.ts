/** Lets a test set the date. Everything else runs as ever. */
export const fakeDate = (now: string) =>
  jest.useFakeTimers({
    now: Date.parse(now),
    doNotFake: [
      'clearImmediate',
      'clearInterval',
      'clearTimeout',
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'setImmediate',
      'setInterval',
      'setTimeout',
    ],
  });
