import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { useState } from 'react';
import { useNow } from '@/components/hooks/useNow';
import { range } from '@/helpers/lists';

export type StartDayState = ReturnType<typeof useProgramStartDaySelector>;

/** A day of the week that begins today. */
export function useProgramStartDaySelector() {
  const now = useNow();
  const weekDates = range(7).map((days) => addDays(now, days));
  const [chosen, onDayPressed] = useState<Date | null>(null);
  // One that has passed is chosen no more.
  const startDay = weekDates.find((date) => chosen && isSameDay(date, chosen)) ?? null;
  return { weekDates, startDay, onDayPressed };
}
