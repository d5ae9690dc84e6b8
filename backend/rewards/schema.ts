const condition = `
    id: String!
    prefix: String
    eventType: String
    duration: String
    eventCount: Int
    containerId: String
    filterType: String
    filterValue: String
    dateRange: String
    dateOne: String
    dateTwo: String
    equationType: String
    equationValue: String
`;

export const rewardTypes = /* GraphQL */ `
  extend type Query {
    Rewards: Rewards!
  }
  extend type Mutation {
    Rewards: RewardMutations!
  }
  type Rewards {
    badgeCategories: [BadgeCategory!]
    badge(badgeId: String!): Badge
    badges: [Badge!]
    earnedBadges(count: Int, fillIn: Boolean): [Badge!]
    checkRewards: [Badge!]
  }
  type RewardMutations {
    presentRewards(badgeIds: [String]!): PresentedRewards
  }
  type PresentedRewards {
    success: Boolean!
    badgeIds: [String]
  }
  type BadgeCategory {
    id: String!
    name: String!
    description: String
    order: Int
    badges: [Badge!]
  }
  type Badge {
    id: String!
    title: String!
    description: String
    earnedDescription: String
    badgeEmptyImageUrl: String
    badgeCompletedImageUrl: String
    badgeCompleteAnimationUrl: String
    badgeCompleteIdleAnimationUrl: String
    badgeModalAnimationUrl: String
    isProgression: Boolean
    progressionText: String
    dashboardReward: Boolean
    isEnabled: Boolean
    order: Int
    isChallenge: Boolean
    prize: BadgePrize
    challenge: BadgeChallenge
    userData: BadgeOfMember
    conditionSet: BadgeConditions
  }
  type BadgePrize {
    brazeEvent: String
    title: String
    imageUrl: String
  }
  type BadgeChallenge {
    id: String!
    name: String!
    isEventChallenge: Boolean
  }
  type BadgeOfMember {
    isEarned: Boolean
    isPresented: Boolean
    earnedAt: String
    presentedAt: String
    progress: BadgeProgress
    earnedCount: Int
    lastReEarnedAt: String
  }
  type BadgeProgress {
    requiredTotal: Int!
    current: Int!
  }
  type BadgeConditions {
    id: String!
    type: String
    conditions: [BadgeCondition!]!
  }
  type BadgeCondition {
    ${condition}
    subConditions: [BadgeSubCondition!]
  }
  type BadgeSubCondition {
    ${condition}
    containerType: String
  }
`;
