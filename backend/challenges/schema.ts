/**
 * Describes the challenge part of the GraphQL API as text to be merged with other type
 * definitions: it extends Query, Mutation and EventMutations and refers to Trainer, so it cannot
 * stand alone. Reading goes through Challenges, joining and leaving through Events. Both mutations
 * may give null, which leaves room for an answer without a subscription, whereas a null in a field
 * marked with an exclamation mark voids the object around it. A challenge has a String id, a
 * sub-challenge an Int. Clients ask by exact name, so even joinedChallngeInfo has to keep its
 * spelling.
 */
export const challengeTypes = /* GraphQL */ `
  extend type Query {
    Challenges: Challenges!
  }
  extend type Mutation {
    Events: EventMutations!
  }
  type Challenges {
    challenge(challengeId: String!): Challenge
    challenges(userInfo: GetChallengesInput!): ChallengeList
  }
  extend type EventMutations {
    subscribeToChallenge(challenge: ChallengeInput): ChallengeSubscription
    unsubscribeFromChallenge(challenge: ChallengeInput): ChallengeEnd
  }
  input GetChallengesInput {
    email: String!
    userId: String!
  }
  input ChallengeInput {
    email: String!
    challengeId: String!
    challengeName: String!
  }
  type ChallengeSubscription {
    userId: String!
    subscribedAt: String!
  }
  type ChallengeEnd {
    userId: String!
    unsubscribedAt: String!
  }
  type ChallengeList {
    challenges: [Challenge!]!
    completedChallenges: [CompletedChallenge!]!
  }
  type CompletedChallenge {
    challengeId: String!
    challengeName: String!
    badgeEarnedAt: String
  }
  type Challenge {
    type: String!
    id: String!
    name: String!
    description: String
    paragraphs: [ChallengeParagraph!]
    registrationStartDate: String
    registrationEndDate: String
    startDate: String
    endDate: String
    badgePlaceholderImageUrl: String
    badgeImageUrl: String
    badgeAnimationUrl: String
    isEnabled: Boolean
    conditions: [ChallengeCondition!]
    status: ChallengeStatus
    logoImageUrl: String
    color: String
    backgroundImageUrl: String
    ctaButtonLabel: String
    ctaType: String
    ctaWebUrl: String
    ctaScreenId: String
    dashboardImageUrl: String
    showJoinedUsers: Boolean
    communityText: String
    communityTextAfterJoined: String
    primaryLogoImageUrl: String
    secondaryLogoImageUrl: String
    backgroundTopColor: String
    backgroundBottomColor: String
    ctaBottomExclusive: String
    overviewHeaderImage: String
    overviewVideoUrl: String
    overviewPauseInfo: String
    overviewDescription: String
    joinedChallngeInfo: String
    profilePhotos: [String!]
    subChallenges: [SubChallenge!]
  }
  type ChallengeParagraph {
    displayCondition: String!
    paragraphText: String!
  }
  type ChallengeCondition {
    condition: String
    equation: String
    equationValue: String
    selector: String
    selectorChoice: String
  }
  type ChallengeStatus {
    hasQuit: Boolean
    isSubscribed: Boolean
    isBadgeEarned: Boolean
  }
  type SubChallenge {
    id: Int!
    name: String
    description: String
    image: String
    video_url: String
    registration_open: Boolean
    user_count: Int
    release_hour: String
    use_user_local_time: Boolean
    trainers: [Trainer!]
    difficulties: [String!]
    optional_metadata_workouts: OptionalWorkoutQuestion
    goal: ChallengeGoal
  }
  type ChallengeGoal {
    id: Int!
    title: String!
    description: String
    icon: String
  }
  type OptionalWorkoutQuestion {
    id: Int!
    title: String!
    description: String
    key: String!
    action_button_text: String!
    options: [OptionalWorkoutOption!]!
  }
  type OptionalWorkoutOption {
    id: Int!
    title: String!
    description: String!
    order: Int
    value: String!
    thumbnail: String
    overview_image: String
  }
`;
