import { getWeekDays } from '@/helpers/weeks';
import type { UserWorkout } from '@/workout/types';

// Days as 2025-03-01.
type Choice = {
  /** The workout that moves. */
  entry: UserWorkout;
  /** What is planned in the week, and its first day. */
  planned: readonly UserWorkout[];
  weekStartDate: string;
  /** The day that she has chosen. */
  target: string | undefined;
  today: string;
};

/** The days of a week as places for a workout. It stands on a day only once, and the past is over. */
export const dayChoices = ({ entry, planned, weekStartDate, target, today }: Choice) =>
  getWeekDays(weekStartDate).map(({ date, day }) => {
    const isOwn = date === entry.date;
    const isPast = date < today;
    const isTaken =
      !isPast &&
      !isOwn &&
      planned.some((other) => other.date === date && other.workout.id === entry.workout.id);
    return {
      date,
      name: day,
      isActive: isTaken || (target ? date === target : isOwn),
      isDisabled: isPast || isTaken || (isOwn && !target),
    };
  });
