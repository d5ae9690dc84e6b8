import { settings } from '@/constants/settings';
import { getElapsedTime, selfAdjustingIntervalTimer } from './timer';

beforeEach(() => jest.useFakeTimers());

test('the first call comes after one interval, the last before the timer is stopped', () => {
  const tick = jest.fn();
  const stop = selfAdjustingIntervalTimer(tick, 1000);
  expect(tick).not.toHaveBeenCalled();
  jest.advanceTimersByTime(3500);
  expect(tick).toHaveBeenCalledTimes(3);
  stop();
  jest.advanceTimersByTime(5000);
  expect(tick).toHaveBeenCalledTimes(3);
});

test('a tick can stop its own timer', () => {
  const tick = jest.fn(() => stop());
  const stop = selfAdjustingIntervalTimer(tick, 1000);
  jest.advanceTimersByTime(5000);
  expect(tick).toHaveBeenCalledTimes(1);
});

test('in end-to-end tests every interval lasts two seconds', () => {
  jest.replaceProperty(settings, 'CONFIG_ENV', 'e2e');
  const tick = jest.fn();
  selfAdjustingIntervalTimer(tick, 100);
  jest.advanceTimersByTime(4000);
  expect(tick).toHaveBeenCalledTimes(2);
});

test('elapsed time counts what is whole', () => {
  expect(getElapsedTime(1_000, 120_900)).toEqual({ secondsElapsed: 119, minutesElapsed: 1 });
});
