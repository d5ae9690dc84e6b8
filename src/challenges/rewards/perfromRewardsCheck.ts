export type Badge = {
  id: string;
  title: string;
  /** Shown only by a check from the dashboard. */
  dashboardReward?: boolean;
};

/** The badges that the member has earned and not yet seen. None until the rewards are built. */
export const perfromRewardsCheck = async (): Promise<Badge[]> => [];
