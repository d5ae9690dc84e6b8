import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { styleVariables } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { ProgramWorkoutsWeekTitle } from './ProgramWorkoutsWeekTitle';

/** The workouts of a week under its title. */
export const WeekOfWorkouts = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.week}>
    <ProgramWorkoutsWeekTitle title={title} />
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  week: { paddingHorizontal: SPACING.Xs, paddingBottom: SPACING.S },
  // Their pictures begin where the title does.
  rows: { marginHorizontal: -styleVariables.paddingBase },
});
