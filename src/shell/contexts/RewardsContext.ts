import { createContext, use } from 'react';
import type { Badge } from '@/challenges/rewards/Badge';

export type RewardsSystem = {
  /** Looks for new badges and shows them. Those meant for the dashboard wait for a check from there. */
  checkRewards?: (isDashboard?: boolean) => Promise<void>;
  isChecking: boolean;
  /** Whether badges are being shown. */
  isOpen: boolean;
  openRewardsModal: (badges?: Badge[]) => void;
  /** Opens the achievements with these badges in front. */
  goToAchievements?: (badges: Badge[]) => void;
};

export const RewardsContext = createContext<RewardsSystem>({
  isChecking: false,
  isOpen: false,
  openRewardsModal: () => {},
});

export const useRewardsSystem = () => use(RewardsContext);
