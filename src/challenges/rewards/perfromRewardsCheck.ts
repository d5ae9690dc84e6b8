import { present } from '@/helpers/lists';
import { sendGraphql } from '@/services/api/sendGraphql';
import type { Badge } from './Badge';

/** The badges that the member has earned and not yet seen. */
export async function perfromRewardsCheck(): Promise<Badge[]> {
  const [, response] = await sendGraphql<{ Rewards?: { checkRewards?: Badge[] | null } | null }>(
    'checkRewards',
    CHECK_REWARDS,
  );
  return present(response?.data.Rewards?.checkRewards);
}

const CHECK_REWARDS = /* GraphQL */ `
  query checkRewards {
    Rewards {
      checkRewards {
        id
        title
        description
        badgeModalAnimationUrl
        isProgression
        dashboardReward
        isEnabled
        order
        prize {
          brazeEvent
        }
      }
    }
  }
`;
