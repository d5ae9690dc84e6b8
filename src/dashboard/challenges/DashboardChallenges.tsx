import type { Navigation } from '@/shell/navigation/screenNavigation';

/** The challenges that she can join or takes part in. To come. */
export function DashboardChallenges(_props: { navigation: Navigation }) {
  return null;
}
