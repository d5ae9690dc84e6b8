import { useEffect, useRef, useState } from 'react';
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

  const presentations = useRef(0);

  // Whoever signs in next sees none of them.
  useEffect(() => tokenStore.onSessionEnd(() => setRewardsModalBadges([])), []);

  const openRewardsModal = (badges: Badge[] = []) => {
    if (badges.length === 0) return;
    presentations.current += 1;
    setRewardsModalBadges(badges);
  };

  const checkRewards = async (isDashboard = false) => {
    const { session } = tokenStore;
    const before = presentations.current;
    setCheckingRewards(true);
    const badges = await perfromRewardsCheck().catch((ex) => {
      Analytics.trackError('CHECK_REWARDS_ERROR', { ex, isDashboard });
      return [];
    });
    // What came up meanwhile may have shown the same badges. The next check brings the others.
    if (session === tokenStore.session && before === presentations.current) {
      openRewardsModal(badges.filter(({ dashboardReward }) => isDashboard || !dashboardReward));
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
