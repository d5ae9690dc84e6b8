import { present } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import { sendGraphql } from '@/services/api/sendGraphql';
import type { Badge, BadgeCategory } from './Badge';

type Rewards = {
  badgeCategories: BadgeCategory[];
  badge: Badge;
  badges: Badge[];
  earnedBadges: Badge[];
};

/** One field of the rewards: null when the answer lacks it, `failed` when there is no answer. */
async function askRewards<Field extends keyof Rewards, Failed>(
  field: Field,
  document: string,
  operationName: string,
  variables: object,
  failed: Failed,
): Promise<Rewards[Field] | Failed | null> {
  const [error, response] = await sendGraphql<{ Rewards?: Partial<Rewards> | null }>(
    operationName,
    document,
    variables,
  );
  // A GraphQL error comes with status 200 and without data.
  if (!response) return error?.status === 200 ? null : failed;
  return response.data.Rewards?.[field] ?? null;
}

const withoutGaps = <Item>(list: Item[] | null) => list && present(list);

export async function getBadgeCategories() {
  const categories = withoutGaps<BadgeCategory>(
    await askRewards('badgeCategories', GET_BADGE_CATEGORIES, 'getBadgeCategories', {}, []),
  );
  return categories?.map((category) => ({ ...category, badges: present(category.badges) })) ?? null;
}

export const getBadge = (badgeId: string) =>
  askRewards('badge', GET_BADGE, 'getBadge', { badgeId }, null);

/** All badges with the rules by which they are earned. */
export const getBadges = async () =>
  withoutGaps<Badge>(await askRewards('badges', GET_BADGES, 'getBadges', {}, []));

/** The badges that she earned last, and others when those are fewer than `count`. */
export const getEarnedBadges = async (count: number) =>
  withoutGaps<Badge>(
    await askRewards(
      'earnedBadges',
      GET_EARNED_BADGES,
      'getEarnedBadges',
      { count, fillIn: true },
      [],
    ),
  );

/** Tells the server that she has seen these badges. Should that fail, the next check brings them again. */
export const confirmBadgePresentation = async (badgeIds: string[]) => {
  try {
    await sendGraphql('presentBadges', PRESENT_BADGES, { badgeIds });
  } catch (error) {
    const errorMessage = error instanceof Error ? error.message : String(error);
    Analytics.trackError('BADGES_PRESENTATION_ERROR', { errorMessage, badgeIds });
  }
};

const BADGE = `
  id
  title
  description
  badgeEmptyImageUrl
  badgeCompletedImageUrl
  badgeCompleteIdleAnimationUrl
  isProgression
`;

const PRIZE = `
  prize {
    brazeEvent
    title
    imageUrl
  }
`;

const CHALLENGE_OF_BADGE = `
  isChallenge
  challenge {
    id
    name
    isEventChallenge
  }
`;

/** What a badge's own page shows. */
const WHOLE_BADGE = `
  ${BADGE}
  ${PRIZE}
  earnedDescription
  progressionText
  dashboardReward
  isEnabled
  order
  userData {
    isEarned
    isPresented
    earnedAt
    presentedAt
    progress {
      requiredTotal
      current
    }
    earnedCount
    lastReEarnedAt
  }
`;

const CONDITION = `
  id
  prefix
  eventType
  duration
  eventCount
  containerId
  filterType
  filterValue
  dateRange
  dateOne
  dateTwo
  equationType
  equationValue
`;

const GET_BADGE_CATEGORIES = /* GraphQL */ `
  query getBadgeCategories {
    Rewards {
      badgeCategories {
        id
        name
        description
        order
        badges {
          ${WHOLE_BADGE}
          ${CHALLENGE_OF_BADGE}
          badgeCompleteAnimationUrl
        }
      }
    }
  }
`;

const GET_BADGE = /* GraphQL */ `
  query getBadge($badgeId: String!) {
    Rewards {
      badge(badgeId: $badgeId) {
        ${WHOLE_BADGE}
      }
    }
  }
`;

const GET_BADGES = /* GraphQL */ `
  query getBadges {
    Rewards {
      badges {
        ${BADGE}
        badgeCompleteAnimationUrl
        progressionText
        dashboardReward
        isEnabled
        order
        conditionSet {
          id
          type
          conditions {
            ${CONDITION}
            subConditions {
              ${CONDITION}
              containerType
            }
          }
        }
      }
    }
  }
`;

const GET_EARNED_BADGES = /* GraphQL */ `
  query getEarnedBadges($count: Int, $fillIn: Boolean) {
    Rewards {
      earnedBadges(count: $count, fillIn: $fillIn) {
        ${BADGE}
        ${PRIZE}
        ${CHALLENGE_OF_BADGE}
        earnedDescription
        progressionText
        userData {
          isEarned
          earnedAt
          progress {
            requiredTotal
            current
          }
          earnedCount
        }
      }
    }
  }
`;

const PRESENT_BADGES = /* GraphQL */ `
  mutation presentBadges($badgeIds: [String]!) {
    Rewards {
      presentRewards(badgeIds: $badgeIds) {
        success
        badgeIds
      }
    }
  }
`;
