import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { range } from '@/helpers/lists';

export type StartDayState = ReturnType<typeof useProgramStartDaySelector>;

/** A day of the week that begins today. */
export function useProgramStartDaySelector() {
  const [weekDates] = useState(() => range(7).map((days) => addDays(Date.now(), days)));
  const [startDay, onDayPressed] = useState<Date | null>(null);
  return { weekDates, startDay, onDayPressed };
}
