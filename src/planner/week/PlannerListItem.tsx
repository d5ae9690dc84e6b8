/*
 * Draws a day as a row: its name, its workouts in a sideways scroller, and a plus laid over the
 * right end unless the day is past. The row is memoised and reads its own entries by week and
 * date. Props that it has no use for go on to PlannerDayWorkouts as they are.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour } from '@/design/theme';
import { em } from '@/helpers/em';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { CHIP_HEIGHT } from './chips/PlannerChip';
import { PlannerDayWorkouts, type PlannerDayWorkoutsProps } from './chips/PlannerDayWorkouts';
import { ShowPlusButtonToAddWorkOut } from './ShowPlusButtonToAddWorkOut';
import { useDayEntries } from './useDayEntries';

/**
 * The entries are left out because the row finds them itself. Whatever else PlannerDayWorkouts
 * requires is required here too, so a new prop there must also be passed by PlannerList.
 */
type PlannerListItemProps = Omit<PlannerDayWorkoutsProps, 'entries'> & {
  navigation: Navigation;
  /** As 2025-03-01. */
  date: string;
  /** "Mon" */
  name: string;
  /**
   * Takes away only the plus; the workouts of a past day are still drawn and can be pressed.
   */
  isPast: boolean;
  /** Nobody knows yet what is planned. */
  isComing: boolean;
};

/** A day with its workouts. */
export const PlannerListItem = memo(function PlannerListItem({
  navigation,
  week,
  date,
  name,
  isPast,
  isComing,
  ...workouts
}: PlannerListItemProps) {
  // Mapped below without a check, so this has to be a list even while the week is still coming.
  const entries = useDayEntries(week, date);
  return (
    <View testID={`plannerDay-${date}`} style={[Styles.listItemPlannerContainer, styles.row]}>
      <View style={styles.name}>
        <AppText text={name} uppercase fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.chips}
      >
        {isComing && <View style={styles.coming} />}
        <PlannerDayWorkouts entries={entries} week={week} {...workouts} />
      </ScrollView>
      {!isPast && (
        <ShowPlusButtonToAddWorkOut
          navigation={navigation}
          date={date}
          plannedIds={entries.map(({ workout }) => workout.id)}
        />
      )}
    </View>
  );
});

/**
 * The right padding of chips, em(3) + 8, goes with the plus, whose fade is em(3) + 16 wide. If the
 * button grows, this padding must grow with it.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingVertical: 0,
    borderBottomWidth: 2,
    borderBottomColor: GraysColour.BleakGray,
  },
  name: { width: 42, paddingLeft: 8 },
  scroller: { height: '100%' },
  coming: {
    width: 120,
    height: CHIP_HEIGHT,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: GraysColour.BleakGray,
  },
  // The last workout can be scrolled out from under the plus.
  chips: { flexGrow: 1, alignItems: 'center', gap: 8, paddingLeft: 4, paddingRight: em(3) + 8 },
});
