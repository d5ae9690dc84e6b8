import type { Navigation } from '@/shell/navigation/screenNavigation';

/** What the messaging service has for her. To come. */
export function DashboardCards(_props: { navigation: Navigation; place: 'top' | 'forYou' }) {
  return null;
}
