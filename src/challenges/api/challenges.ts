import { present } from '@/helpers/lists';
import { sendGraphql } from '@/services/api/sendGraphql';
import type { Challenge, ChallengeStatus, Challenges } from '../types';
import { membershipChanges } from './membershipChanges';

/** Null when there is none, or it could not be had. */
export async function getChallenge(challengeId: string) {
  const [, response] = await sendGraphql<{ Challenges?: { challenge: Challenge | null } | null }>(
    'getChallenge',
    GET_CHALLENGE,
    { challengeId },
  );
  return response?.data.Challenges?.challenge ?? null;
}

/** The challenges for a member, and those that she has just completed; undefined without an answer. */
export async function getChallenges(
  email: string,
  userId: string,
): Promise<Challenges | undefined> {
  const [, response] = await sendGraphql<{
    Challenges?: { challenges: Partial<Challenges> | null } | null;
  }>('getChallenges', GET_CHALLENGES, { userInfo: { email, userId } });
  const answer = response?.data.Challenges?.challenges;
  if (!answer) return undefined;
  return {
    challenges: present(answer.challenges).filter(({ id }) => id),
    completedChallenges: present(answer.completedChallenges),
  };
}

/**
 * The competition that has a certain part, which is all that a registration tells of it. On the way the server may
 * name what she has just completed.
 */
export async function findCompetition(
  email: string,
  userId: number,
  part: number,
  onAnswer: (answer: Challenges) => void,
) {
  const answer = await getChallenges(email, String(userId));
  if (!answer) return null;
  onAnswer(answer);
  const whole = answer.challenges.find(({ subChallenges }) =>
    subChallenges?.some(({ id }) => id === part),
  );
  return whole ? getChallenge(whole.id) : null;
}

type Membership = [email: string, challengeId: string, challengeName: string];

/** Tells whether she takes part now. */
export const joinChallenge = (...membership: Membership) =>
  changeMembership('joinChallenge', JOIN_CHALLENGE, membership, (status) => status.isSubscribed);

/** Tells whether she has left. She may have left and joined before. */
export const quitChallenge = (...membership: Membership) =>
  changeMembership(
    'quitChallenge',
    QUIT_CHALLENGE,
    membership,
    ({ hasQuit, isSubscribed }) => hasQuit && !isSubscribed,
  );

async function changeMembership(
  operation: string,
  document: string,
  [email, challengeId, challengeName]: Membership,
  isDone: (status: ChallengeStatus) => boolean | null | undefined,
) {
  const [, response] = await sendGraphql<{
    Events?: Record<string, { userId: string } | null> | null;
  }>(operation, document, { challenge: { email, challengeId, challengeName } });
  // The server may have done it although its answer was lost, or holds no record.
  const hasChanged =
    Object.values(response?.data.Events ?? {}).some(Boolean) ||
    isDone((await getChallenge(challengeId))?.status ?? {}) === true;
  if (hasChanged) membershipChanges.add();
  return hasChanged;
}

const CHALLENGE = `
  type
  id
  name
  description
  paragraphs {
    displayCondition
    paragraphText
  }
  registrationStartDate
  registrationEndDate
  startDate
  endDate
  badgePlaceholderImageUrl
  badgeImageUrl
  badgeAnimationUrl
  isEnabled
  conditions {
    condition
    equation
    equationValue
    selector
    selectorChoice
  }
  status {
    hasQuit
    isSubscribed
    isBadgeEarned
  }
  logoImageUrl
  color
  backgroundImageUrl
  ctaButtonLabel
  ctaType
  ctaWebUrl
  ctaScreenId
  showJoinedUsers
  communityText
  primaryLogoImageUrl
  secondaryLogoImageUrl
  backgroundTopColor
  backgroundBottomColor
  profilePhotos
`;

const GET_CHALLENGE = /* GraphQL */ `
  query getChallenge($challengeId: String!) {
    Challenges {
      challenge(challengeId: $challengeId) {
        ${CHALLENGE}
        communityTextAfterJoined
        ctaBottomExclusive
        overviewHeaderImage
        overviewVideoUrl
        overviewPauseInfo
        overviewDescription
        joinedChallngeInfo
        subChallenges {
          id
          name
          description
          image
          video_url
          registration_open
          user_count
          release_hour
          use_user_local_time
          trainers {
            id
            first_name
            last_name
            image_profile
          }
          difficulties
          optional_metadata_workouts {
            id
            title
            description
            key
            action_button_text
            options {
              id
              title
              description
              order
              value
              thumbnail
              overview_image
            }
          }
          goal {
            id
            title
            description
            icon
          }
        }
      }
    }
  }
`;

const GET_CHALLENGES = /* GraphQL */ `
  query getChallenges($userInfo: GetChallengesInput!) {
    Challenges {
      challenges(userInfo: $userInfo) {
        challenges {
          ${CHALLENGE}
          dashboardImageUrl
          subChallenges {
            id
            user_count
            release_hour
            use_user_local_time
            goal {
              title
            }
          }
        }
        completedChallenges {
          challengeId
          challengeName
          badgeEarnedAt
        }
      }
    }
  }
`;

const JOIN_CHALLENGE = /* GraphQL */ `
  mutation joinChallenge($challenge: ChallengeInput) {
    Events {
      subscribeToChallenge(challenge: $challenge) {
        userId
        subscribedAt
      }
    }
  }
`;

const QUIT_CHALLENGE = /* GraphQL */ `
  mutation quitChallenge($challenge: ChallengeInput) {
    Events {
      unsubscribeFromChallenge(challenge: $challenge) {
        userId
        unsubscribedAt
      }
    }
  }
`;
