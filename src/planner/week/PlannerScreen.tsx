/*
 * Puts the date selector above the days of a week, or above a notice if that week is missing.
 * useShownWeek settles the week from the day in the params, or else today, and from the first
 * weekday in the profile. That one week goes to the loader, to the check and to what is drawn, so
 * turning back or on changes them together.
 */
import { use } from 'react';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { isIos } from '@/constants/appConstants';
import { PlannerText } from '@/constants/texts';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import { day } from '@/shell/links/linkValues';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { TabBarRoom } from '@/shell/screen/TabBarRoom';
import { MissingWeek } from '../MissingWeek';
import { useToday } from '../useToday';
import { useIsWeekMissing } from '../useWeekEntries';
import { useWeekLoad } from '../useWeekLoad';
import { DateSelector } from './DateSelector';
import { DragLayer } from './DragLayer';
import { PlannerList } from './PlannerList';
import { useShownWeek } from './useShownWeek';

/**
 * The params may be missing altogether, which is why their fields are read with a question mark.
 */
export type PlannerParams =
  | {
      /** A day of the week to show first, as 2025-03-01; today without one. */
      date?: string;
      /** "WorkoutOverview" when a workout has led here. */
      routeOrigin?: string;
    }
  | undefined;

/** Her workouts, week by week. */
export function PlannerScreen({ navigation, route }: ScreenProps<'Planner'>) {
  const { week_start_day } = useProfileData();
  const today = useToday();
  // With a tab bar this screen mounts no DragLayer of its own. Without one it does so on iOS,
  // where PlannerDayWorkouts makes chips draggable.
  const hasTabBar = use(TabBarRoom) > 0;
  const { params } = route;
  const { week, lastDay, turnBack, turnOn } = useShownWeek(
    params,
    day(params?.date) ?? today,
    week_start_day,
  );

  useWeekLoad(week);
  const isMissing = useIsWeekMissing(week);
  useOnDidFocus(navigation, 'dark-content', () =>
    Analytics.track('Planner Active', {}, false, true, false),
  );

  return (
    <Screen
      navigation={navigation}
      title={PlannerText.PLANNER}
      over={isIos && !hasTabBar && <DragLayer />}
    >
      <DateSelector week={week} onBack={turnBack} onForward={turnOn} />
      {isMissing ? (
        <MissingWeek week={week} />
      ) : (
        <PlannerList
          navigation={navigation}
          week={week}
          today={today}
          lastDay={lastDay}
          isFromOverview={params?.routeOrigin === 'WorkoutOverview'}
        />
      )}
    </Screen>
  );
}
