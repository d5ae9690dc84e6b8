import { useEffect } from 'react';
import { api } from '@/services/api/clients';
import { useRewardsSystem } from '@/shell/contexts/RewardsContext';

/** The client keeps what is added for the life of the app. */
let isAdded = false;

/** From now on the server can ask, with any of its answers, to look for new badges. */
export function useRewardsInterceptorBootstrap() {
  const { checkRewards } = useRewardsSystem();

  useEffect(() => {
    if (isAdded || !checkRewards) return;
    isAdded = true;
    api.initializeInterceptor((response) => {
      const hint = response.data as { check_rewards?: unknown } | null;
      if (hint?.check_rewards) checkRewards();
      return response;
    });
  }, [checkRewards]);
}
