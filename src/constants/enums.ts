import { settings } from './settings';
import type { ValueOf } from './valueOf';

export const Environment = {
  DEV: 'dev',
  E2E: 'e2e',
  STAGING: 'staging',
  PROD: 'production',
} as const;
export type Environment = ValueOf<typeof Environment>;

export const TrainingProgram = {
  TRAINER_GUIDE: 'Trainer Guide',
  ONBOARDING_GUIDE_CHALLENGE: 'Onboarding Guide Challenge',
  COMPETITION_CHALLENGE: 'Competition Challenge',
} as const;
export type TrainingProgram = ValueOf<typeof TrainingProgram>;

export const WorkoutFrequency = {
  TWO_TIMES_PER_WEEK: 'TWO_TIMES_PER_WEEK',
  THREE_TIMES_PER_WEEK: 'THREE_TIMES_PER_WEEK',
  FOUR_TIMES_PER_WEEK: 'FOUR_TIMES_PER_WEEK',
  FIVE_TIMES_PER_WEEK: 'FIVE_TIMES_PER_WEEK',
  SIX_TIMES_PER_WEEK: 'SIX_TIMES_PER_WEEK',
  SEVEN_TIMES_PER_WEEK: 'SEVEN_TIMES_PER_WEEK',
} as const;
export type WorkoutFrequency = ValueOf<typeof WorkoutFrequency>;

export const GuideDifficulty = {
  BEGINNER: 'BEGINNER',
  INTERMEDIATE: 'INTERMEDIATE',
  ADVANCED: 'ADVANCED',
  EXPERT: 'EXPERT',
  BEGINNER_INTERMEDIATE: 'BEGINNER_INTERMEDIATE',
  INTERMEDIATE_ADVANCED: 'INTERMEDIATE_ADVANCED',
  ADVANCED_EXPERT: 'ADVANCED_EXPERT',
  ALL_LEVELS: 'ALL_LEVELS',
  OPEN_LEVEL: 'OPEN_LEVEL',
} as const;
export type GuideDifficulty = ValueOf<typeof GuideDifficulty>;

export const GuideTrimester = {
  TRIMESTER_1: 'TRIMESTER_1',
  TRIMESTER_2: 'TRIMESTER_2',
  TRIMESTER_3: 'TRIMESTER_3',
} as const;
export type GuideTrimester = ValueOf<typeof GuideTrimester>;

export const WorkoutTypes = {
  OTHER_WORKOUT: 'OTHER_WORKOUT',
  FIFTEEN_MINUTE_WORKOUT: 'FIFTEEN_MINUTE_WORKOUT',
  CHALLENGE: 'CHALLENGE',
  COMPETITION_CHALLENGE: 'COMPETITION_CHALLENGE',
  DECEMBER_CHALLENGE: 'DECEMBER_CHALLENGE',
  TARGET_AREAS_WORKOUT: 'TARGET_AREAS_WORKOUT',
  STRETCH_AND_RECOVER: 'STRETCH_AND_RECOVER',
  CARDIO: 'CARDIO',
  FULL_BODY: 'FULL_BODY',
  CIRCUIT: 'CIRCUIT',
  ON_DEMAND: 'ON_DEMAND',
  RUNNING: 'RUNNING',
  GUIDE_CHALLENGE: 'GUIDE_CHALLENGE',
  YOGA: 'YOGA',
  BARRE: 'BARRE',
} as const;
export type WorkoutTypes = ValueOf<typeof WorkoutTypes>;

export const MeasurementSystem = {
  METRIC: 'METRIC',
  IMPERIAL: 'IMPERIAL',
} as const;
export type MeasurementSystem = ValueOf<typeof MeasurementSystem>;

export const DietTypes = {
  STANDARD: 'standard',
  VEGAN: 'vegan',
  VEGETARIAN: 'vegetarian',
  PESCATARIAN: 'pescatarian',
} as const;
export type DietTypes = ValueOf<typeof DietTypes>;

export const NutritionCalendarType = {
  DUPLICATE: 'Duplicate',
  ADD: 'Add to',
} as const;
export type NutritionCalendarType = ValueOf<typeof NutritionCalendarType>;

export const RECIPE_BOOK_TABS_NAMES = {
  Favourites: 'Favourites',
  Customised: 'Customised',
} as const;
export type RECIPE_BOOK_TABS_NAMES = ValueOf<typeof RECIPE_BOOK_TABS_NAMES>;

export const ContentItemKeys = {
  TITLE: 'title',
  DESCRIPTION: 'description',
  HEADER: 'header',
  SUB_TITLE: 'sub_title',
  DURATION_WEEKS: 'duration_weeks',
  SHORT_DESCRIPTION: 'short_description',
  ICON: 'icon',
  WORKOUT_FREQUENCY: 'workout_frequency',
  WORKOUTS: 'workouts',
} as const;
export type ContentItemKeys = ValueOf<typeof ContentItemKeys>;

export const FAVOURITES = {
  MY_FAVOURITES: 'My Favourites',
} as const;
export type FAVOURITES = ValueOf<typeof FAVOURITES>;

export const ButtonTypes = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
} as const;
export type ButtonTypes = ValueOf<typeof ButtonTypes>;

export const SocialPlatforms = {
  TWITTER: 'Tweet',
  FACEBOOK: 'Facebook',
  MESSAGING: 'messaging',
  GMAIL: 'Gmail',
  WHATSAPP: 'WhatsApp',
  GOOGLE: 'Google',
  OTHERS: 'Others',
} as const;
export type SocialPlatforms = ValueOf<typeof SocialPlatforms>;

export const WeekDays = {
  SUN: 'Sun',
  MON: 'Mon',
  TUE: 'Tue',
  WED: 'Wed',
  THU: 'Thu',
  FRI: 'Fri',
  SAT: 'Sat',
} as const;
export type WeekDays = ValueOf<typeof WeekDays>;

export const UserProgramDashboardTab = {
  CHALLENGE: 'My Challenge',
  GUIDE: 'My Program',
  FAVOURITES: 'Favourites',
} as const;
export type UserProgramDashboardTab = ValueOf<typeof UserProgramDashboardTab>;

export const CardShapes = {
  SQ: 'square',
  RECT: 'rectangle',
} as const;
export type CardShapes = ValueOf<typeof CardShapes>;

export const CardSizes = {
  XXS: 'xx-small',
  XS: 'x-small',
  S: 'small',
  R: 'regular',
  M: 'medium',
  L: 'large',
  XL: 'x-large',
} as const;
export type CardSizes = ValueOf<typeof CardSizes>;

export const FilterSelectors = {
  CHECKBOX: 'checkbox',
  RADIO: 'radio',
} as const;
export type FilterSelectors = ValueOf<typeof FilterSelectors>;

export const STATS_INTERVAL = {
  Week: 'Week',
  Month: 'Month',
  Year: 'Year',
  All: 'All',
} as const;
export type STATS_INTERVAL = ValueOf<typeof STATS_INTERVAL>;

export const PROFILE_SETTING_ITEM_ID = {
  ReferralCta: 'referralCta',
} as const;
export type PROFILE_SETTING_ITEM_ID = ValueOf<typeof PROFILE_SETTING_ITEM_ID>;

export const GOOGLE = {
  LOG_IN: 'Log in',
  SIGN_UP: 'Sign up',
} as const;
export type GOOGLE = ValueOf<typeof GOOGLE>;

export const APPLE = {
  LOG_IN: 'Log in',
  SIGN_UP: 'Sign up',
} as const;
export type APPLE = ValueOf<typeof APPLE>;

export const WorkoutListItemSubtextFormat = {
  CATEGORY_AND_DIFFICULTY: 0,
  TRAINER_AND_DURATION: 1,
  TRAINER_AND_CATEGORY: 2,
  TRAINER_AND_DIFFICULTY: 3,
  DURATION: 4,
  DURATION_AND_DIFFICULTY: 5,
} as const;
export type WorkoutListItemSubtextFormat = ValueOf<typeof WorkoutListItemSubtextFormat>;

export const NOTIFICATION_TYPE = {
  LIKED_COMMENT: 0,
  COMMENT_ON_POST: 1,
  REPLY_TO_COMMENT: 2,
  TAGGED_IN_COMMENT: 3,
  LIKED_POST: 4,
  TAGGED_IN_POST: 5,
} as const;
export type NOTIFICATION_TYPE = ValueOf<typeof NOTIFICATION_TYPE>;

/** Entries of the content data, found by name within their group. */
export const ContentItemNames = {
  CHALLENGE_JOIN_HEADER: 'competition.challenge.join.confirmation.header',
  CHALLENGE_JOIN_DESCRIPTION: 'competition.challenge.join.confirmation.description',
  CHALLENGE_QUIT_HEADER: 'competition.challenge.quit.confirmation.header',
  CHALLENGE_QUIT_DESCRIPTION: 'competition.challenge.quit.confirmation.description',
  CHALLENGE_TITLE: 'competition.challenge.group.title',
  CHALLENGE_DESCRIPTION: 'competition.challenge.group.description',
  CHALLENGE_SUB_TITLE: 'competition.challenge.group.sub_title',
  CHALLENGE_SHORT_DESCRIPTION: 'competition.challenge.group.short_description',
  CHALLENGE_ICON: 'competition.challenge.group.icon',
  CHALLENGE_FREQUENCY: 'competition.challenge.group.workout_frequency',
  CHALLENGE_DURATION_WEEKS: 'competition.challenge.group.duration_weeks',
  CHALLENGE_DURATION_WORKOUTS: 'competition.challenge.group.duration.workouts',
  WORKOUT_OFFLINE_TTL: 'workout.offline.time.to.live.in.hours',
  GUIDE_CHALLENGE_ON_DEMAND_HEADER: 'guide.challenge.on.demand.header',
  GUIDE_CHALLENGE_ON_DEMAND_HEADER_DEFAULT: 'Challenges',
  GUIDE_CHALLENGE_ON_DEMAND_SUB_HEADER: 'guide.challenge.on.demand.sub_header',
  LIVE_WORKOUT_LIST_HEADER: 'workouts.live_workouts.featured_first_line.header',
  LIVE_WORKOUT_SUB_LIST_HEADER: 'workouts.live_workouts.featured_first_line.sub_header',
  SECOND_LIVE_WORKOUT_LIST_HEADER: 'workouts.live_workouts.featured_second_line.header',
  SECOND_LIVE_WORKOUT_SUB_LIST_HEADER: 'workouts.live_workouts.featured_second_line.sub_header',
  ON_DEMAND_IMAGE_CLASS: 'ondemand.classes.image',
  DASHBOARD_MY_CHALLENGES_CTA_HEADER: 'dashboard.my_challenges_cta.header',
  DASHBOARD_MY_CHALLENGES_CTA_DESCRIPTION: 'dashboard.my_challenges_cta.description',
} as const;
export type ContentItemNames = ValueOf<typeof ContentItemNames>;

export const URLS = { WEBSITE: settings.WEBSITE_URL } as const;
