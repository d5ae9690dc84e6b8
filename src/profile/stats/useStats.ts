import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useFetched } from '@/components/hooks/useFetched';
import { STATS_INTERVAL } from '@/constants/enums';
import { getCurrentWeekDays, type StartDay } from '@/helpers/weeks';
import { getCurrentGuideWeek } from '@/services/profile/getCurrentGuideWeek';
import { useProfileData } from '@/services/profile/useProfileData';
import { required } from '@/shell/screen/required';
import { useAppDispatch } from '@/store/hooks';
import { fetchEventsCountsByTypesAndPeriods } from '../api/activityCounts';

export const INTERVALS = Object.values(STATS_INTERVAL);

/** For each interval a number, or what stands in its place until it is there. */
export type Counts = (number | string)[];
const UNKNOWN: Counts = INTERVALS.map(() => '...');

const fetchStats = required(async (member: number | undefined, weekStartDay: StartDay) => {
  // A link can open her stats before it is known who she is.
  if (!member) return null;
  const days = getCurrentWeekDays(undefined, weekStartDay);
  return fetchEventsCountsByTypesAndPeriods(
    String(member),
    undefined,
    INTERVALS,
    days.at(0)?.date,
    days.at(-1)?.date,
  );
});

/** What she has reached, counted for all intervals at once. */
export function useStats() {
  const dispatch = useAppDispatch();
  const { id, week_start_day } = useProfileData();
  // The week of her program goes on with her workouts, and with the days.
  useEachVisit(() => {
    dispatch(getCurrentGuideWeek()).catch(() => {});
  });
  const { data } = useFetched(fetchStats, id, week_start_day);
  return {
    workoutsComplete: data?.workoutCompleteCount ?? UNKNOWN,
    starsEarned: data?.starsEarnedCount ?? UNKNOWN,
    rewardsEarned: data?.rewardEarnedCount ?? UNKNOWN,
  };
}
