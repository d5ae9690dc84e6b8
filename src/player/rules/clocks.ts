import type { Clock } from '../engine/PlayerState';
import type { Timing } from './DeckModel';

export const atZero: Clock = { ran: 0, since: null };

export const runningFrom = (now: number, ran = 0): Clock => ({ ran, since: now });

/** In milliseconds. */
export const elapsed = ({ ran, since }: Clock, now: number) =>
  ran + (since === null ? 0 : now - since);

export const paused = (clock: Clock, now: number): Clock => ({
  ran: elapsed(clock, now),
  since: null,
});

export const resumed = (clock: Clock, now: number): Clock =>
  clock.since === null ? { ...clock, since: now } : clock;

/** Whole seconds. A clock can start before zero. */
export const secondsOf = (clock: Clock, now: number) =>
  Math.max(0, Math.floor(elapsed(clock, now) / 1000));

export const secondsLeft = (clock: Clock, seconds: number, now: number) =>
  Math.max(0, seconds - secondsOf(clock, now));

/** What digits show of a time. */
export const shownSeconds = ({ clock, until }: Timing, now: number) =>
  until === null ? secondsOf(clock, now) : secondsLeft(clock, until, now);
