import { addDays } from 'date-fns/addDays';
import { act } from 'react';
import { dayText } from '@/helpers/dates';
import { plannerWeekOf } from '@/planner/api/plannerWeek';
import { forgetPlannerWeeks, storeWeeklyPlanner } from '@/planner/state/weeklyPlanner';
import { userGuideLoaded } from '@/programs/state/userGuide';
import { fetchList } from '@/services/api/fetchList';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import type { UserWorkout } from '@/workout/types';
import { TodaysWorkouts } from './TodaysWorkouts';

jest.mock('@/services/api/fetchList');

const keep = (from: string, to: string, entries: object[], holdsToday: boolean) =>
  act(
    async () =>
      void store.dispatch(storeWeeklyPlanner(from, to, entries as UserWorkout[], holdsToday)),
  );

test('the workouts of today stay while she looks at a week far away', async () => {
  const entry = { id: 1, date: dayText(Date.now()), workout: { id: 2, name: 'Full Body' } };
  const { weekStartDate, weekEndDate } = plannerWeekOf(null, undefined);
  const { page } = await showScreen<'Dashboard'>(TodaysWorkouts, undefined);
  await keep(weekStartDate, weekEndDate, [entry], true);
  expect(page.textContent).toContain('Full Body');
  await keep('2040-01-02', '2040-01-08', [], false);
  expect(page.textContent).toContain('Full Body');
});

test('on the last day of her week a rest day tells what stands in the next one', async () => {
  const nextWeek = plannerWeekOf(addDays(Date.now(), 7), undefined);
  const entry = { id: 3, date: nextWeek.weekEndDate, workout: { id: 2, name: 'Full Body' } };
  const answer = [null, { data: [entry] }] as unknown as Awaited<ReturnType<typeof fetchList>>;
  jest.mocked(fetchList).mockResolvedValue(answer);
  act(() => {
    store.dispatch(forgetPlannerWeeks());
    store.dispatch(userGuideLoaded(null));
  });
  const { weekStartDate, weekEndDate } = plannerWeekOf(null, undefined);
  const { page } = await showScreen<'Dashboard'>(TodaysWorkouts, undefined);

  await keep(weekStartDate, weekEndDate, [], true);
  expect(page.textContent).toContain('Next workout Sunday');
  expect(fetchList).toHaveBeenCalledTimes(1);
});
