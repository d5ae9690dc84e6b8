import type { Navigation } from '@/shell/navigation/screenNavigation';

/** What stands for today. To come. */
export function TodaysWorkouts(_props: { navigation: Navigation }) {
  return null;
}
