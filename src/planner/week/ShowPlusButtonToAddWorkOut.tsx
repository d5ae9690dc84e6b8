/*
 * Lays a plus over the right end of a day's row, on a gradient that hides the workouts scrolled
 * beneath it. A press is tracked and then opens the search with the day and the workouts that it
 * already holds.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { PlannerText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { dayFacts } from '../api/plannerEvents';

type ShowPlusButtonToAddWorkOutProps = {
  navigation: Navigation;
  /** As 2025-03-01. */
  date: string;
  /** The workouts that the day holds. */
  plannedIds: number[];
};

/** Leads to the workouts that can be planned on a day. */
export function ShowPlusButtonToAddWorkOut({
  navigation,
  date,
  plannedIds,
}: ShowPlusButtonToAddWorkOutProps) {
  // plannedIds are the ids of the workouts themselves, not of their planner entries, which have an
  // id of their own for moving and deleting.
  const search = () => {
    Analytics.track('Search For Workout', dayFacts(date));
    navigation.push(NavigationScreens.SEARCH_WORKOUTS, { date, disabledWorkoutIds: plannedIds });
  };
  return (
    <LinearGradient
      colors={['rgba(255, 255, 255, 0)', PrimaryColour.White]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.4, y: 0 }}
      style={styles.fade}
    >
      <ButtonIconCircle
        aria-label={PlannerText.ADD_WORKOUT}
        icon={ICON_TYPE.ExpandIcon}
        iconSize={ICON_SIZE.S}
        iconColor={PrimaryColour.ActiveBlue}
        size={BUTTON_SIZE.Medium}
        backgroundColor={PrimaryColour.White}
        style={styles.button}
        onPress={search}
      />
    </LinearGradient>
  );
}

/**
 * With box-none the fade lets touches through to the scroller below, while the button still takes
 * its own. The gradient reaches full white at 0.4 of the width: were it 100 wide, everything right
 * of 40 would be covered.
 */
const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: em(3) + 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 8,
    pointerEvents: 'box-none',
  },
  button: { borderWidth: 1, borderColor: PrimaryColour.ActiveBlue },
});
