/*
 * Checks with fake timers that a burst of calls leads to one run, with the last arguments.
 */
import { debounce } from './debounce';

test('only the last call of a burst runs', () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const typed = debounce(search);
  for (const text of ['o', 'oa', 'oat']) {
    typed(text);
    jest.advanceTimersByTime(100);
  }
  // The last call is 100 ms old by now, so 199 more stop 1 ms short of the default wait of 300.
  jest.advanceTimersByTime(199);
  expect(search).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(search.mock.calls).toEqual([['oat']]);
  jest.useRealTimers();
});
