import type { ValueOf } from '../valueOf';

export const SANITY_DOCUMENT_TYPE = {
  WorkoutTagPage: 'workout-tag-page',
  GridSection: 'grid-section',
  GridSectionCard: 'grid-section-card',
  WorkoutContentPage: 'workout-content-page',
  WorkoutContentPageItem: 'workout-content-page-item',
  ListSection: 'list-section',
  CustomComponentSection: 'custom-component-section',
  BrazeContentCardSection: 'braze-content-card-section',
} as const;
export type SANITY_DOCUMENT_TYPE = ValueOf<typeof SANITY_DOCUMENT_TYPE>;

export const SECTION_CUSTOM_COMPONENT_TYPE = {
  TrainersSection: 'trainers-section-component',
  ReferralCta: 'referral-cta-component',
} as const;
export type SECTION_CUSTOM_COMPONENT_TYPE = ValueOf<typeof SECTION_CUSTOM_COMPONENT_TYPE>;

export const SANITY_HTML_PAGE_TYPE = {
  HtmlDefault: 'default-html',
} as const;
export type SANITY_HTML_PAGE_TYPE = ValueOf<typeof SANITY_HTML_PAGE_TYPE>;

export const HORIZONTAL_LIST_ITEM_CARD_SIZE = {
  Regular: 'regular-size',
  Medium: 'medium-size',
} as const;
export type HORIZONTAL_LIST_ITEM_CARD_SIZE = ValueOf<typeof HORIZONTAL_LIST_ITEM_CARD_SIZE>;

export const CONTENT_LIST_ITEM_TYPE = {
  StandardWorkout: 'StandardWorkout',
  VideoWorkout: 'VideoWorkout',
  LiveWorkout: 'LiveWorkout',
  Guide: 'Guide',
  GuideChallenge: 'GuideChallenge',
  CompetitionChallenge: 'CompetitionChallenge',
  MultiDayChallenge: 'MultiDayChallenge',
} as const;
export type CONTENT_LIST_ITEM_TYPE = ValueOf<typeof CONTENT_LIST_ITEM_TYPE>;

export const CONTENT_CARD_LOCATION = {
  Explore: 'explore',
  WorkoutsScreenCenter: 'workouts_screen_center',
  Nutrition: 'recipes',
  DashboardBannerTop: 'dashboard_banner_top',
  DashboardForYou: 'dashboard_for_you',
  WorkoutBannerTop: 'workout_banner_top',
  WorkoutsTopPicks: 'workouts_top_picks',
  WorkoutsHtml: 'workouts_html',
} as const;
export type CONTENT_CARD_LOCATION = ValueOf<typeof CONTENT_CARD_LOCATION>;

export const CONTENT_CARD_TYPE = {
  Banner: 'banner',
  CompactVerticalTopPicks: 'compact_vertical_top_picks',
  DetailedSquareBanner: 'detailed_square_banner',
  HorizontalListCarouselCommon: 'horizontal_list_carousel_common',
} as const;
export type CONTENT_CARD_TYPE = ValueOf<typeof CONTENT_CARD_TYPE>;

export const BRAZE_ITEM_CARD_TYPE = {
  StandardWorkout: 'workout',
  GuideChallenge: 'guide_challenge',
  GuideChallengeLiveWorkout: 'guide_challenge_live_workout',
  LiveWorkout: 'live_workout',
  VideoWorkout: 'video_workout',
  MultiDayWorkouts: 'multi_day_workouts',
  MealPlan: 'meal_plan',
  TrainerGuide: 'trainer_guide',
} as const;
export type BRAZE_ITEM_CARD_TYPE = ValueOf<typeof BRAZE_ITEM_CARD_TYPE>;

export const RIVAZURU_CONTENT = {
  StandardWorkout: 'workout',
  GuideChallenge: 'guide_challenge',
  GuideChallengeLiveWorkout: 'guide_challenge_live_workout',
  LiveWorkout: 'live_workout',
  VideoWorkout: 'video_workout',
  MultiDayWorkouts: 'multi_day_workouts',
  MealPlan: 'meal_plan',
  TrainerGuide: 'guide',
  CompetitionChallenge: 'competition_challenge',
  FullscreenWebView: 'fullscreen_webview',
  InAppDeeplink: 'inapp_deeplink',
  CmsHtmlPage: 'cms_html_page',
} as const;
export type RIVAZURU_CONTENT = ValueOf<typeof RIVAZURU_CONTENT>;

export const REFERRAL_DOCUMENT_TYPE = {
  DashboardSetup: 'referral-dashboard-setup',
  ReferralCtaMetadata: 'referral-cta-metadata',
} as const;
export type REFERRAL_DOCUMENT_TYPE = ValueOf<typeof REFERRAL_DOCUMENT_TYPE>;
