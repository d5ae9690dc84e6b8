import type { Navigation } from '@/shell/navigation/screenNavigation';

/** Her latest badges. To come. */
export function AchievementsSection(_props: { navigation: Navigation }) {
  return null;
}
