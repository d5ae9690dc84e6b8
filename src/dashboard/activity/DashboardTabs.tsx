import type { Navigation } from '@/shell/navigation/screenNavigation';
import { AchievementsSection } from './AchievementsSection';

/** What she has done, and her favourites. To come. */
export const DashboardTabs = ({ navigation }: { navigation: Navigation }) => (
  <AchievementsSection navigation={navigation} />
);
