import { WeekDays } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { type Moment, toDate } from '@/helpers/dates';
import type { UserWorkout } from '../types';
import { workoutScreens } from './workoutScreens';

type Flags<Flag extends keyof UserWorkout> = Partial<Pick<UserWorkout, Flag>> | null;

export const isCompetitionChallengePlanWorkout = (
  entry?: Flags<'is_competition_challenge_workout'>,
) => !!entry?.is_competition_challenge_workout;

/** A competition counts each of its workouts once. */
export const canRestartUserWorkout = (
  entry?: Flags<'is_competition_challenge_workout' | 'completed'>,
) => !(entry?.completed && isCompetitionChallengePlanWorkout(entry));

/** What she removes from a day may stay there as a hidden entry. One that she has completed shows all the same. */
export const isOnItsDay = ({
  completed,
  hide_workout,
}: Pick<UserWorkout, 'completed' | 'hide_workout'>) => completed || !hide_workout;

/** Workouts of a competition open week by week. */
export const shouldDisableChallengeInPlanner = (
  entry: UserWorkout,
  lastDay: { date: Moment },
  unlockedGroup: string | undefined,
) =>
  !!entry.date &&
  toDate(entry.date) > toDate(lastDay.date) &&
  entry.workout.competition_challenge_workout_group?.name !== unlockedGroup;

export const canShowVideoIconForPlannerWorkout = (
  entry: Flags<'is_live_workout' | 'is_video_workout'>,
) => !!(entry?.is_live_workout || entry?.is_video_workout);

const weekDays = Object.values(WeekDays);

/** The days of the week on which something is planned. */
export const booleanDayMapFromItemDate = (
  entries: readonly Pick<UserWorkout, 'date' | 'hide_workout'>[],
): Partial<Record<WeekDays, true>> =>
  Object.fromEntries(
    entries.flatMap(({ date, hide_workout }) =>
      date && !hide_workout ? [[weekDays[toDate(date).getDay()], true]] : [],
    ),
  );

type Planned = Pick<UserWorkout, 'completed_at'>;

/** In the order of completion, then those that are still to do. */
export const orderPlannerWorkoutsCompletedFirst = <Entry extends Planned>(
  entries: readonly Entry[],
) => {
  const completion = ({ completed_at }: Planned) =>
    completed_at ? toDate(completed_at).getTime() : Number.MAX_VALUE;
  return [...entries].sort((a, b) => completion(a) - completion(b));
};

/** The entries of the member's program and of her competition. */
export const filterPlannerWorkoutsToOrder = (entries: readonly UserWorkout[]) =>
  orderPlannerWorkoutsCompletedFirst(
    entries.filter(
      (entry) =>
        isCompetitionChallengePlanWorkout(entry) || (entry.is_guide_workout && isOnItsDay(entry)),
    ),
  );

/** The days that the member has marked in the calendar for a workout. Locked ones were planned before. */
export const processMarkedDatesForWorkout = (
  markedDates: Record<string, { locked?: boolean }> | null | undefined,
  workout: number,
) =>
  Object.entries(markedDates ?? {})
    .filter(([, mark]) => !mark.locked)
    .map(([date]) => ({ date, workout }));

/** The screen that opens a planner entry; none for a kind of workout that this app does not know. */
export function getNavigationDataForUserPlannerWorkout(userWorkout?: UserWorkout | null) {
  const workout = userWorkout?.workout;
  if (!workout?.id) return { route: NavigationScreens.PLANNER, params: {} };
  const route = workoutScreens.get(workout.type_of_workout);
  return route ? { route, params: { userWorkout, workout } } : { route: null, params: {} };
}
