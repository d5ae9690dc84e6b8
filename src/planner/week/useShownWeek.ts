import { addWeeks } from 'date-fns/addWeeks';
import { useState } from 'react';
import { dayText, toDate } from '@/helpers/dates';
import { debounce } from '@/helpers/debounce';
import type { StartDay } from '@/helpers/weeks';
import { plannerWeekOf } from '../api/plannerWeek';

/** Quick presses turn one week. */
const PAUSE = 250;

/** The week that the planner shows: the one that was asked for, until she turns it. */
export function useShownWeek(asked: object | undefined, day: string, startDay: StartDay) {
  const { weekStartDate: from, weekEndDate: lastDay } = plannerWeekOf(day, startDay);
  const [turned, setTurned] = useState({ asked, from, weeks: 0 });
  if (turned.asked !== asked || turned.from !== from) setTurned({ asked, from, weeks: 0 });

  const [turns] = useState(() => {
    const turn = (by: number) => () => setTurned((now) => ({ ...now, weeks: now.weeks + by }));
    return { turnBack: debounce(turn(-1), PAUSE), turnOn: debounce(turn(1), PAUSE) };
  });

  const start = dayText(addWeeks(toDate(from), turned.weeks));
  return {
    week: plannerWeekOf(start, startDay),
    /** The last day of the week that she saw first. */
    lastDay,
    ...turns,
  };
}
