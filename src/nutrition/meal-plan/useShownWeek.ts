import { addDays } from 'date-fns/addDays';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useNow } from '@/components/hooks/useNow';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { dayText, startAndEndOfWeek, toDate } from '@/helpers/dates';
import { getWeekDays } from '@/helpers/weeks';
import { useMealPlans } from '../useMealPlans';

/**
 * The week of the plan that is shown, from Monday on, and the day that is chosen in it. Each day begins with today.
 * `isActivated`: she looks at the plan.
 */
export function useShownWeek(isActivated: boolean) {
  const now = useNow();
  const { getMealPlan, failedWeek } = useMealPlans();
  const [chosen, setChosen] = useState<{ day: string; on: string }>();
  const today = dayText(now);
  const selectedDay = chosen && chosen.on >= today ? chosen.day : today;
  const selectDay = (day: string) => setChosen({ day, on: dayText(Date.now()) });
  const { weekStart, weekEnd } = startAndEndOfWeek(selectedDay);

  const load = () => getMealPlan(weekStart, weekEnd);
  const loadShown = useEffectEvent(load);
  const isSeen = useScreenFocus() && isActivated;
  const isOnline = useIsOnline();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each week is asked for, and again when the connection returns.
  useEffect(() => {
    // Her profile may have cleared the plan meanwhile. A week that is held is not asked for again.
    if (isSeen) loadShown();
  }, [isSeen, isOnline, weekStart]);

  const turn = (days: 7 | -7) => {
    const monday = dayText(addDays(toDate(weekStart), days));
    const isThisWeek = monday === startAndEndOfWeek(now).weekStart;
    selectDay(isThisWeek ? today : monday);
  };

  return {
    selectedDay,
    selectDay,
    weekStart,
    weekEnd,
    weekDays: getWeekDays(weekStart),
    hasFailed: failedWeek === weekStart,
    reload: load,
    showNextWeek: () => turn(7),
    showPreviousWeek: () => turn(-7),
  };
}
