/*
 * Asks the server for a member's activity events, or for how many there were, by type and by
 * period. Both fetches first turn named intervals into time bounds and send these along with the
 * types. Counts come back as lists in the order of the periods, so a place in a list stands for
 * the interval at the same place in the request. A response without `Events` gives null, while
 * gaps inside one are filled with zeros or empty lists.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYear } from 'date-fns/startOfYear';
import { EVENT_TYPE } from '@/constants/contentModel/events';
import { STATS_INTERVAL } from '@/constants/enums';
import { toDate } from '@/helpers/dates';
import { sendGraphql } from '@/services/api/sendGraphql';

/** Milliseconds since 1970, as text; without one the period is open there. */
export type Period = { startDateTime: string | null; endDateTime: string | null };

/** A count for each period; null for none. */
export type EventCountsByType = Partial<
  Record<'star_earned' | 'workout_complete' | 'reward_earned', (number | null)[] | null>
>;

/** What happened, and in which exercise if it was in one. */
export type ActivityEvent = {
  /**
   * Optional because the query for earned stars asks for `eventType` alone.
   */
  userId?: string;
  eventType: EVENT_TYPE;
  eventDateTime?: string;
  metadata?: { exerciseId: number | null } | null;
};

/**
 * `Number` turns a date into its milliseconds and leaves a number as it is, so both kinds can be
 * mixed.
 */
const period = (start: Date | number, end: Date | number): Period => ({
  startDateTime: String(Number(start)),
  endDateTime: String(Number(end)),
});

/** The first and the last day of the week are both included. */
export function convertIntervalsIntoPeriods(
  intervals: STATS_INTERVAL[],
  firstDay?: string,
  lastDay?: string,
  now = Date.now(),
): Period[] {
  // Shared by month and year. On 10 March 2024 the year thus runs from 1 January to the last
  // millisecond of 31 March, not to December.
  const monthEnd = endOfMonth(now);
  // The week needs both of its days; if either is missing, it shrinks to the single moment `now`.
  // The open period of `All` has null at both ends.
  const periods: Record<STATS_INTERVAL, Period> = {
    [STATS_INTERVAL.Week]:
      firstDay && lastDay ? period(toDate(firstDay), endOfDay(toDate(lastDay))) : period(now, now),
    [STATS_INTERVAL.Month]: period(startOfMonth(now), monthEnd),
    [STATS_INTERVAL.Year]: period(startOfYear(now), monthEnd),
    [STATS_INTERVAL.All]: { startDateTime: null, endDateTime: null },
  };
  // Keeps the order and any repeats of `intervals`, on which the reading of the counts depends. An
  // empty list gives no periods.
  return intervals.map((interval) => periods[interval]);
}

const { WorkoutComplete, StarEarned, RewardEarned, PersonalBest } = EVENT_TYPE;

/** How often each type of event happened in each interval; null when that could not be had. */
export async function fetchEventsCountsByTypesAndPeriods(
  userId: string,
  types: EVENT_TYPE[] = [WorkoutComplete, StarEarned, RewardEarned],
  intervals: STATS_INTERVAL[] = [],
  firstDay?: string,
  lastDay?: string,
) {
  // Kept in a variable because its length and order are needed again when the counts are read.
  const periods = convertIntervalsIntoPeriods(intervals, firstDay, lastDay);
  const [, response] = await sendGraphql<{
    Events?: { eventCountsByTypeAndPeriod: EventCountsByType | null } | null;
  }>('getEventsCountsByTypeAndPeriod', GET_EVENT_COUNTS, { userId, types, periods });
  if (!response?.data.Events) return null;

  const counts = response.data.Events.eventCountsByTypeAndPeriod;
  // A type that wasn't asked for gives undefined, to tell it from one that never happened. For two
  // periods, an answer of [3, null] becomes [3, 0], and a missing list becomes [0, 0]. Without
  // periods the list is empty.
  const countsOf = (type: keyof EventCountsByType) =>
    types.includes(type)
      ? periods.map((_period, place) => counts?.[type]?.[place] ?? 0)
      : undefined;
  return {
    workoutCompleteCount: countsOf(WorkoutComplete),
    starsEarnedCount: countsOf(StarEarned),
    rewardEarnedCount: countsOf(RewardEarned),
  };
}

/** The events themselves; null when they could not be had. */
export async function fetchEventsByTypesAndPeriods(
  userId: string,
  types: EVENT_TYPE[] = [WorkoutComplete, StarEarned, PersonalBest],
  intervals: STATS_INTERVAL[] = [],
) {
  type Events = Partial<Record<EVENT_TYPE, ActivityEvent[] | null>>;
  const [, response] = await sendGraphql<{
    Events?: { eventsByTypeAndPeriod: Events | null } | null;
  }>('getEventsByTypeAndPeriod', GET_EVENTS, {
    userId,
    types,
    periods: convertIntervalsIntoPeriods(intervals),
  });
  // No response and an empty `Events` end alike; the error of the pair is not passed on.
  if (!response?.data.Events) return null;

  // Types that weren't asked for give an empty list here, unlike the undefined of the counts.
  const events = response.data.Events.eventsByTypeAndPeriod;
  return {
    workoutComplete: events?.workout_complete ?? [],
    starsEarned: events?.star_earned ?? [],
    personalBest: events?.personal_best ?? [],
  };
}

/**
 * The field names are the keys by which `countsOf` reads the answer, so a new type has to be added
 * here, in `EventCountsByType` and in the result.
 */
const GET_EVENT_COUNTS = /* GraphQL */ `
  query getEventsCountsByTypeAndPeriod(
    $userId: String
    $periods: [Period!]!
    $types: [EventType!]!
  ) {
    Events {
      eventCountsByTypeAndPeriod(userId: $userId, periods: $periods, types: $types) {
        star_earned
        workout_complete
        reward_earned
      }
    }
  }
`;

const GET_EVENTS = /* GraphQL */ `
  query getEventsByTypeAndPeriod($userId: String, $periods: [Period!]!, $types: [EventType!]!) {
    Events {
      eventsByTypeAndPeriod(userId: $userId, periods: $periods, types: $types) {
        star_earned {
          eventType
        }
        workout_complete {
          userId
          eventType
          eventDateTime
          metadata {
            exerciseId
          }
        }
        personal_best {
          userId
          eventType
          eventDateTime
          metadata {
            exerciseId
          }
        }
      }
    }
  }
`;
