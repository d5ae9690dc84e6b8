import { act } from 'react';
import { dayText } from '@/helpers/dates';
import { plannerWeekOf } from '@/planner/api/plannerWeek';
import { storeWeeklyPlanner } from '@/planner/state/weeklyPlanner';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import type { UserWorkout } from '@/workout/types';
import { TodaysWorkouts } from './TodaysWorkouts';

test('the workouts of today stay while she looks at a week far away', async () => {
  const entry = { id: 1, date: dayText(Date.now()), workout: { id: 2, name: 'Full Body' } };
  const { weekStartDate, weekEndDate } = plannerWeekOf(null, undefined);
  const { page } = await showScreen<'Dashboard'>(TodaysWorkouts, undefined);
  const keep = (from: string, to: string, entries: object[], holdsToday: boolean) =>
    act(
      () => void store.dispatch(storeWeeklyPlanner(from, to, entries as UserWorkout[], holdsToday)),
    );

  keep(weekStartDate, weekEndDate, [entry], true);
  expect(page.textContent).toContain('Full Body');
  keep('2040-01-02', '2040-01-08', [], false);
  expect(page.textContent).toContain('Full Body');
});
