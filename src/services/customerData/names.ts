/** Names in the customer-data platform, sent exactly as they stand here. */
export const USER_ATTRIBUTES = {
  ProgramTrainer: 'program_trainer_name',
  ProgramName: 'program_training_plan_name',
  ProgramDifficulty: 'program_training_plan_difficulty',
  ProgramFrequency: 'program_training_plan_frequency',
  ProgramFirstDate: 'program_training_plan_first_date',
  ProgramWeekNumber: 'program_week_number',
  OnboardingTrainer: 'onboarding_trainer_name',
  OnboardingPlanName: 'onboarding_training_plan_name',
  OnboardingPlanDifficulty: 'onboarding_training_plan_difficulty',
  OnboardingPlanFrequency: 'onboarding_training_plan_frequency',
  OnboardingPlanWeekNumber: 'onboarding_week_number',
  TotalSavedWorkouts: 'number_of_workouts_saved',
  TotalWorkoutsFavourited: 'number_of_workouts_favourited',
  TotalNumberOfStars: 'number_of_stars',
  UserId: 'user_ID',
  ActivityLevel: 'activity_level',
  DietType: 'diet_type',
  CalorieRange: 'calorie_range',
  Height: 'height',
  Weight: 'weight',
  Goal: 'goal',
  WeightUnit: 'weight_unit',
  PushSubscribe: 'push_subscribe',
  EmailSubscribe: 'email_subscribe',
  ProgramTrimester: 'program_trimester',
} as const;

/**
 * Fixed values for attributes whose answer is a choice rather than free data. 'None' is an
 * ordinary text, not an empty value, so it passes `cleanAttributes` and is kept, whereas null
 * would be dropped. `as const` gives each entry its literal type, so a mistyped key fails to
 * compile.
 */
export const USER_ATTRIBUTE_VALUES = {
  OptedIn: 'opted_in',
  Subscribed: 'subscribed',
  Unsubscribed: 'unsubscribed',
  None: 'None',
} as const;

/** Attributes that the platform itself knows. */
export const RESERVED_ATTRIBUTES = {
  FirstName: '$FirstName',
  LastName: '$LastName',
  Age: '$Age',
} as const;

/**
 * The keys are for the code, the values are the names under which events are reported. A key can
 * be renamed with its uses, but a changed value makes the platform see a different event. The
 * value cannot be derived from the key: `TrainingRecommendationSelected` stands for a name with
 * 'Recommendations' in the plural.
 */
export const MPARTICLE_EVENT = {
  ContentSearched: 'Content Searched',
  LogOut: 'Log Out',
  Login: 'Login',
  ContentShared: 'Content Shared',
  PopupOpened: 'Popup Opened',
  PopupClosed: 'Popup Closed',
  PopupOptionSelected: 'Popup Option Selected',
  ScreenViewed: 'Screen Viewed',
  WorkoutOverviewViewed: 'Workout Overview Viewed',
  WorkoutStarted: 'Workout Started',
  WorkoutLeft: 'Workout Left',
  WorkoutPaused: 'Workout Paused',
  ExerciseStarted: 'Exercise Started',
  WeightTrackerOpened: 'Weight Tracker Opened',
  WeightTrackerDetailAdded: 'Weight Tracker Detail Added',
  AlternativeExerciseOpened: 'Alternative Exercise Opened',
  AlternativeExerciseSelected: 'Alternative Exercise Selected',
  WorkoutAddedToSavedWorkout: 'Workout Added To Saved Workout',
  VideoControlSelected: 'Video Control Selected',
  ChangeTrainingPlanInitiated: 'Change Training Plan Initiated',
  PushNotificationSet: 'Push Notification Set',
  OnboardingOptionSelected: 'Onboarding Option Selected',
  TrainingRecommendationSelected: 'Training Recommendations Selected',
  AchievementOverviewViewed: 'Achievement Overview Viewed',
  RecipeViewed: 'Recipe Viewed',
  ExerciseSkipped: 'Exercise Skipped',
} as const;

/**
 * Where a search was made, kept apart from the event names because it describes an event and is
 * not one. The service exposes it as `SEARCH_LOCATIONS`, so callers need not import it from here.
 */
export const MPARTICLE_SEARCH_LOCATIONS = { Workouts: 'SearchWorkouts' } as const;

/** The platform's codes. */
export const EventType = { Navigation: 1, Search: 3, UserContent: 5, Social: 7, Other: 8 } as const;
