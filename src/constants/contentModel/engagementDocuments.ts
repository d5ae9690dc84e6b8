import type { ValueOf } from '../valueOf';

/** Names of events as the back end records them. */
export const DYNAMO_EVENT_TYPE = {
  RewardEarned: 'reward_earned',
  RewardPresented: 'reward_presented',
  JoinedApp: 'joined_app',
  ConsistencyStreakBroken: 'consistency_streak_broken',
  FavouriteWorkout: 'favourite_workout',
  AddWorkoutToPlanner: 'add_workout_to_planner',
  WorkoutComplete: 'workout_complete',
  PersonalBest: 'personal_best',
  StarEarned: 'star_earned',
  PostCreated: 'post_created',
  RecipeCreated: 'recipe_created',
  BadgeEarned: 'badge_earned',
  ChallengeSubscribed: 'challenge_subscribed',
  ChallengeUnsubscribed: 'challenge_unsubscribed',
  ChallengeCompleted: 'challenge_completed',
  FavouriteMeal: 'favourite_meal',
  CreateIngredient: 'create_ingredient',
  CreateMeal: 'create_meal',
  CreateMealPlan: 'create_meal_plan',
  StoreNutritionSettings: 'store_nutrition_settings',
  CreateProgressPhoto: 'create_progress_photo',
  AddCustomWorkout: 'add_custom_workout',
} as const;
export type DYNAMO_EVENT_TYPE = ValueOf<typeof DYNAMO_EVENT_TYPE>;

export const CHALLENGE_CTA_TYPE = {
  SanityScreen: 'sanity',
  WebLink: 'web',
} as const;
export type CHALLENGE_CTA_TYPE = ValueOf<typeof CHALLENGE_CTA_TYPE>;

export const REWARDS_DOCUMENT_TYPE = {
  BadgeCategory: 'rewards-badge-category',
  Badge: 'rewards-badge',
  Condition: 'rewards-condition',
  Prize: 'rewards-prize',
  CabinetTrophy: 'rewards-trophy-cabinet',
  Settings: 'rewards-settings',
} as const;
export type REWARDS_DOCUMENT_TYPE = ValueOf<typeof REWARDS_DOCUMENT_TYPE>;

export const CALENDAR_SCREEN_DOCUMENT_TYPE = {
  CalendarScreen: 'event-calendar-screen',
  CalendarWeek: 'event-week',
  CalendarWeekDay: 'event-week-day',
} as const;
export type CALENDAR_SCREEN_DOCUMENT_TYPE = ValueOf<typeof CALENDAR_SCREEN_DOCUMENT_TYPE>;

export const FIFTY_STARS_CLUB_DOCUMENT_TYPE = {
  Settings: 'fiftystarsclubdocument',
  ShippingCountries: 'fifty-stars-club-shipping-countries',
  ShippingCountry: 'fifty-stars-club-shipping-country',
} as const;
export type FIFTY_STARS_CLUB_DOCUMENT_TYPE = ValueOf<typeof FIFTY_STARS_CLUB_DOCUMENT_TYPE>;

export const PERSONAL_BEST_DOCUMENT_TYPE = {
  EnabledExercises: 'pb-enabled-exercises',
  EnabledExercise: 'pb-enabled-exercise',
} as const;
export type PERSONAL_BEST_DOCUMENT_TYPE = ValueOf<typeof PERSONAL_BEST_DOCUMENT_TYPE>;
