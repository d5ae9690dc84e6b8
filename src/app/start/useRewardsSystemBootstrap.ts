import { useEffect, useState } from 'react';
import type { Badge } from '@/challenges/rewards/Badge';
import { perfromRewardsCheck } from '@/challenges/rewards/perfromRewardsCheck';
import { NavigationScreens } from '@/constants/routes';
import { Analytics } from '@/services/analytics/Analytics';
import { tokenStore } from '@/services/api/tokenStore';
import { NavigationService } from '@/shell/navigation/NavigationService';

/** Looks for new badges and holds those that are to be shown. */
export function useRewardsSystemBootstrap() {
  const [rewardsModalBadges, setRewardsModalBadges] = useState<Badge[]>([]);
  const [isCheckingRewards, setCheckingRewards] = useState(false);

  // Whoever signs in next sees none of them.
  useEffect(() => tokenStore.onSessionEnd(() => setRewardsModalBadges([])), []);

  const openRewardsModal = (badges: Badge[] = []) => {
    if (badges.length > 0) setRewardsModalBadges(badges);
  };

  const checkRewards = async (isDashboard = false) => {
    const { session } = tokenStore;
    setCheckingRewards(true);
    try {
      const badges = await perfromRewardsCheck();
      if (session === tokenStore.session) {
        openRewardsModal(badges.filter(({ dashboardReward }) => isDashboard || !dashboardReward));
      }
    } catch (ex) {
      Analytics.trackError('CHECK_REWARDS_ERROR', { ex, isDashboard });
    }
    setCheckingRewards(false);
  };

  const goToAchievements = (badges: Badge[]) => {
    if (badges.length === 0) return;
    NavigationService.navigate(NavigationScreens.ACHIEVEMENTS, {
      highlights: badges.map(({ id }) => id),
    });
  };

  return {
    rewardsModalBadges,
    isCheckingRewards,
    openRewardsModal,
    closeRewardsModal: () => setRewardsModalBadges([]),
    checkRewards,
    goToAchievements,
  };
}
