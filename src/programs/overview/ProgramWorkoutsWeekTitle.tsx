import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { H2 } from '@/design/text';
import { GraysColour } from '@/design/theme';

type ProgramWorkoutsWeekTitleProps = { title: string; style?: StyleProp<ViewStyle> };

/** Stands over the workouts of a week. */
export const ProgramWorkoutsWeekTitle = memo(({ title, style }: ProgramWorkoutsWeekTitleProps) => (
  <View style={[styles.row, style]}>
    <H2 text={title} color={GraysColour.OriginalGray} />
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 5 },
});
