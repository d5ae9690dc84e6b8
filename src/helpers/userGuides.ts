import { NavigationScreens } from '@/constants/routes';
import { groupInOrder, present } from './lists';

type ProgramDays = {
  children?: { children?: { is_home_workout?: boolean | null }[] | null }[] | null;
};

export function getTotalWithHomeWorkouts(program: ProgramDays) {
  const workouts = present(program.children).flatMap((day) => present(day.children));
  return {
    totalWorkouts: workouts.length,
    totalHomeOnlyWorkouts: workouts.filter((workout) => workout.is_home_workout).length,
  };
}

/** A member's planned workouts by the program week they belong to. */
export const formatUserGuideData = <
  Entry extends { id: string | number; parent_workout_name?: string },
>(
  entries: readonly Entry[] = [],
) =>
  [...groupInOrder(entries, (entry) => entry.parent_workout_name)].map(([name, children]) => ({
    name,
    children,
    id: children[0]?.id,
  }));

/** Where a member goes once her program is set; from sign-up its set-up goes on. */
export const getScreenWithParamsOnSettingGuide = <Guide, Params extends { fromSignup?: boolean }>(
  guide: Guide,
  params?: Params,
) =>
  params?.fromSignup
    ? { screen: 'NotificationSetup' as const, screenParams: { ...params, guide } }
    : { screen: NavigationScreens.DASHBOARD, screenParams: {} };
