/*
 * Turns a day or a planner entry into the properties of analytics events, both through `isoDay`,
 * so that dates come out in ISO form with an offset.
 */
import { formatISO } from 'date-fns/formatISO';
import { toDate } from '@/helpers/dates';
import { getDayNameFromNum } from '@/helpers/weeks';
import type { UserWorkout } from '@/workout/types';

// What analytics events of the planner tell. Days come as 2025-03-01.

export const isoDay = (day: string) => formatISO(toDate(day));

export const dayFacts = (day: string) => ({
  'Selected Date': isoDay(day),
  'Selected Day': getDayNameFromNum(toDate(day).getDay()),
  'Route Origin': 'planner',
});

/**
 * An entry without a date passes it on unformatted, so `isoDay` is not called.
 */
export const entryFacts = ({ id, date, workout }: UserWorkout) => ({
  'Workout ID': id,
  'Workout Name': workout.name?.toUpperCase(),
  'Route Origin': 'planner',
  'Workout Date': date && isoDay(date),
});
