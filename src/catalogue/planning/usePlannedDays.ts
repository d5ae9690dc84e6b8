/*
 * Collects, month by month, the days on which a workout is planned. The answers gather in one
 * record that outlives a change of month, and a key in it means that the month is known.
 */
import { useState } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { dayText } from '@/helpers/dates';
import { present } from '@/helpers/lists';
import { fetchUserWorkouts } from '@/workout/api/plannedWorkouts';
import { isOnItsDay } from '@/workout/rules/planner';
import { daysAhead } from './dayChoice';

/** The days on which a workout stands in her planner, by month. Each month is asked for when it is first shown. */
export function usePlannedDays(workoutId: number, month: string) {
  const [planned, setPlanned] = useState<Record<string, string[]>>({});
  const { failure, reload } = useFetched(
    async (id: number, shown: string) => {
      const ahead = daysAhead(shown, dayText(Date.now()));
      // A month that has passed gets no key, so marksOf keeps it locked.
      if (!ahead || planned[shown]) return [null, { data: null }] as const;
      const [error, response] = await fetchUserWorkouts(ahead.first, ahead.last, id);
      if (error) return [error, null] as const;
      const days = present(response.data.filter(isOnItsDay).map(({ date }) => date));
      // An empty list counts as known too. Building on the latest state keeps the months that
      // arrived in the meantime.
      setPlanned((others) => ({ ...others, [shown]: days }));
      return [null, { data: null }] as const;
    },
    workoutId,
    month,
  );
  return { planned, failure, reload };
}
