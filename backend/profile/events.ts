/*
 * Derives a member's dated events from the stored data and answers, type by type, how many fall in
 * each period or which ones fall in at least one. Events are built anew for each question, so they
 * follow the data at once.
 */
import type { Data } from '../features';
import { badgesFor } from '../rewards/badges';
import { moments } from '../rewards/measures';
import { shownBest } from './personalBests';

export type Period = { startDateTime?: string | null; endDateTime?: string | null };

type Event = { userId: string; eventType: string; eventDateTime: string; metadata: object | null };

/**
 * Types that carry nothing but a date. Personal bests have metadata too, so eventsOf builds them
 * itself.
 */
const DATES: Record<string, (data: Data, member: number) => string[]> = {
  workout_complete: (data, member) => moments(data, member, 'workouts'),
  /** A star for each week in which she trained. */
  star_earned: (data, member) => moments(data, member, 'weeks'),
  // A badge without earnedAt adds no event.
  reward_earned: (data, member) =>
    badgesFor(data, member).flatMap(({ userData }) => userData.earnedAt ?? []),
  challenge_completed: (data, member) => moments(data, member, 'finished'),
};

/**
 * A type that is not known gives an empty list, not an error.
 */
function eventsOf(data: Data, member: number, eventType: string): Event[] {
  if (eventType === 'personal_best') {
    return data.personalBests
      .filter((best) => best.member === member)
      .map((best) => ({ ...shownBest(best), metadata: { exerciseId: best.exercise } }));
  }
  return (DATES[eventType]?.(data, member) ?? []).map((eventDateTime) => ({
    userId: String(member),
    eventType,
    eventDateTime,
    metadata: null,
  }));
}

/** Bounds are milliseconds since 1970, as text; without one the period is open there. */
const isIn =
  ({ startDateTime, endDateTime }: Period) =>
  ({ eventDateTime }: Event) => {
    // Events hold ISO text and bounds hold milliseconds, so both become numbers first. Both ends
    // belong to the period.
    const at = Date.parse(eventDateTime);
    return (
      at >= Number(startDateTime ?? Number.NEGATIVE_INFINITY) &&
      at <= Number(endDateTime ?? Number.POSITIVE_INFINITY)
    );
  };

type Asked = { types: string[]; periods: Period[] };

const byType = <Found>({ types }: Asked, find: (eventType: string) => Found) =>
  Object.fromEntries(types.map((eventType) => [eventType, find(eventType)]));

/** For each type how often it happened in each period. */
export const eventCounts = (data: Data, member: number, asked: Asked) =>
  byType(asked, (eventType) => {
    // Built once for each type, then counted in the order of the periods. Where periods overlap,
    // an event counts in each of them.
    const events = eventsOf(data, member, eventType);
    return asked.periods.map((period) => events.filter(isIn(period)).length);
  });

/** For each type what happened in any of the periods. */
export const eventsIn = (data: Data, member: number, asked: Asked) =>
  byType(asked, (eventType) =>
    eventsOf(data, member, eventType).filter((event) =>
      asked.periods.some((period) => isIn(period)(event)),
    ),
  );
