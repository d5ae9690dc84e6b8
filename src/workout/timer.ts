import { type Moment, toDate } from '@/helpers/dates';
import { e2eTesting } from '@/helpers/e2eTesting';

const E2E_INTERVAL = 2000;

/**
 * Calls back again and again, each time one interval after the last call has ended, until the function that
 * it returns is called. Late ticks add up, so measure what has passed with `getElapsedTime`.
 */
export function selfAdjustingIntervalTimer(callback: () => void, interval: number) {
  const delay = e2eTesting() ? E2E_INTERVAL : interval;
  let isStopped = false;
  let pending = setTimeout(tick, delay);

  function tick() {
    callback();
    if (!isStopped) pending = setTimeout(tick, delay);
  }

  return () => {
    isStopped = true;
    clearTimeout(pending);
  };
}

/** Whole seconds and whole minutes since a start. */
export function getElapsedTime(start: Moment = Date.now(), now: Moment = Date.now()) {
  const seconds = (toDate(now).getTime() - toDate(start).getTime()) / 1000;
  return { secondsElapsed: Math.trunc(seconds), minutesElapsed: Math.trunc(seconds / 60) };
}
