import { addWeeks } from 'date-fns/addWeeks';
import { useState } from 'react';
import { dayText, toDate } from '@/helpers/dates';
import { debounce } from '@/helpers/debounce';
import { plannerWeekOf } from '../api/plannerWeek';

/** Quick presses turn one week. */
const PAUSE = 250;

/** The week that the planner shows: the one that was asked for, until she turns it. */
export function useShownWeek(asked: object | undefined, day: string, startDay: number | undefined) {
  const { weekStartDate: from, weekEndDate: lastDay } = plannerWeekOf(day, startDay);
  const [turned, setTurned] = useState({ asked, from, weeks: 0 });
  const weeksFrom = (one: typeof turned) =>
    one.asked === asked && one.from === from ? one.weeks : 0;

  const turn = (by: number) => setTurned((now) => ({ asked, from, weeks: weeksFrom(now) + by }));
  const [turnLater] = useState(() => ({
    back: debounce((run: () => void) => run(), PAUSE),
    on: debounce((run: () => void) => run(), PAUSE),
  }));

  const start = dayText(addWeeks(toDate(from), weeksFrom(turned)));
  return {
    week: plannerWeekOf(start, startDay),
    /** The last day of the week that she saw first. */
    lastDay,
    turnBack: () => turnLater.back(() => turn(-1)),
    turnOn: () => turnLater.on(() => turn(1)),
  };
}
