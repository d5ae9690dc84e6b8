import type { Navigation } from '@/shell/navigation/screenNavigation';

/** Her week at a glance. To come. */
export function WeeklyPlanner(_props: { navigation: Navigation }) {
  return null;
}
