/**
 * Declares the GraphQL side of the profile as text that extends Query, Settings and
 * EventMutations, which must be declared elsewhere in the schema. The names in EventType are also
 * the fields of EventCounts and EventLists, because the resolvers return objects keyed by type; a
 * new type needs a line in all three and a source in events.ts. Types that were not asked for come
 * back as null. Period bounds are text, since milliseconds do not fit a GraphQL Int. The two
 * metadata types spell the exercise id differently, so eventsOf replaces the metadata of a best.
 */
export const profileTypes = /* GraphQL */ `
  extend type Query {
    Events: Events!
  }
  extend type Settings {
    personalBests: PersonalBestSettings!
  }
  type PersonalBestSettings {
    enabledExercises: [PersonalBestExercise!]!
  }
  type PersonalBestExercise {
    exerciseName: String!
    exerciseId: Int!
    exerciseImageUrl: String
  }

  enum EventType {
    workout_complete
    star_earned
    personal_best
    reward_earned
    challenge_completed
  }
  input Period {
    startDateTime: String
    endDateTime: String
  }
  type Events {
    eventCountsByTypeAndPeriod(
      userId: String
      periods: [Period!]!
      types: [EventType!]!
    ): EventCounts
    eventsByTypeAndPeriod(userId: String, periods: [Period!]!, types: [EventType!]!): EventLists
    currentPersonalBestsForEnabledExercises: [PersonalBestEvent!]!
  }
  type EventCounts {
    workout_complete: [Int!]
    star_earned: [Int!]
    personal_best: [Int!]
    reward_earned: [Int!]
    challenge_completed: [Int!]
  }
  type EventLists {
    workout_complete: [Event!]
    star_earned: [Event!]
    personal_best: [Event!]
    reward_earned: [Event!]
    challenge_completed: [Event!]
  }
  type Event {
    userId: String
    eventType: EventType!
    eventDateTime: String!
    metadata: EventMetadata
  }
  type EventMetadata {
    exerciseId: Int
  }

  extend type EventMutations {
    upsertPersonalBest(personalBest: PersonalBestEventInput!): PersonalBestEvent
    deletePersonalBest(email: String!, exerciseId: String!): Boolean!
  }
  input PersonalBestEventInput {
    email: String!
    exerciseId: String!
    exerciseName: String!
    value: Int
    reps: Int
    unit: String!
  }
  type PersonalBestEvent {
    userId: String!
    eventType: EventType!
    eventDateTime: String!
    metadata: PersonalBestMetadata!
  }
  type PersonalBestMetadata {
    exercise_id: Int!
    exercise_name: String!
    weight: Int!
    reps: Int!
    unit: String!
    workout_id: Int
    workout_name: String
  }
`;
