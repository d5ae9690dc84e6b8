import { StyleSheet, View } from 'react-native';
import { useLoaded } from '@/components/hooks/useLoaded';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import type { MonthCalendarProps } from './DrawnMonth';

const loadMonth = async () => (await import('./DrawnMonth')).DrawnMonth;

/**
 * A month whose days from today on can be chosen, as far as their mark has no `disableTouchEvent`. Arrows and swipes
 * turn to the next one.
 */
export function MonthCalendar(props: MonthCalendarProps) {
  const Month = useLoaded(loadMonth);
  return Month ? (
    <Month {...props} />
  ) : (
    <View style={styles.room}>
      <LoadingSpinner />
    </View>
  );
}

// As high as a month of five weeks.
const styles = StyleSheet.create({ room: { height: 324 } });
