import type { ValueOf } from '../valueOf';

export const WORKOUT_TAB_V2_DOCUMENT_TYPE = {
  Category: 'workout-tab-v2-category',
  Disclaimer: 'workout-tab-v2-disclaimer',
  Tag: 'workout-tab-v2-tag',
  ContentScreen: 'workout-tab-v2-content-screen',
  ContentItem: 'workout-tab-v2-list-item',
  SearchScreen: 'workout-tab-v2-search-screen',
  QuitWorkoutSetting: 'quit-workout-settings',
} as const;
export type WORKOUT_TAB_V2_DOCUMENT_TYPE = ValueOf<typeof WORKOUT_TAB_V2_DOCUMENT_TYPE>;

export const WORKOUT_TAB_V2_SECTIONS_DOCUMENT_TYPE = {
  ViewAllAction: 'workout-tab-v2-sections-view-all-action',
  ClickAction: 'workout-tab-v2-item-action',
  Trainer: 'workout-tab-v2-trainer',
  Program: 'workout-tab-v2-program',
  DjangoItem: 'workout-tab-v2-list-django-item',
  FeaturedIcon: 'workout-tab-v2-featured-icon',
} as const;
export type WORKOUT_TAB_V2_SECTIONS_DOCUMENT_TYPE = ValueOf<
  typeof WORKOUT_TAB_V2_SECTIONS_DOCUMENT_TYPE
>;

export const WORKOUT_TAB_V2_SECTION_TYPE = {
  ContentItems: 'workout-tab-v2-content-list-section',
  ReferAFriend: 'workout-tab-v2-refer-a-friend-section',
  VideoBlock: 'workout-tab-v2-video-block-section',
  SingleItemBlock: 'workout-tab-v2-single-item-block-section',
  Trainers: 'workout-tab-v2-trainers-section',
  Programs: 'workout-tab-v2-programs-section',
  Braze: 'workout-tab-v2-braze-section',
} as const;
export type WORKOUT_TAB_V2_SECTION_TYPE = ValueOf<typeof WORKOUT_TAB_V2_SECTION_TYPE>;

export const VIEW_ALL_ACTION_TYPE = {
  ContentScreen: 'workout-tab-v2-content-screen',
  ProgramsView: 'actions-programs-view',
  CustomHtmlView: 'actions-custom-html-template',
  ExternalLink: 'actions-external-link',
  AllTrainers: 'actions-open-all-trainers-screen',
  WorkoutScreen: 'actions-open-workout-screen',
  ProgramScreen: 'actions-open-program-screen',
  TrainerScreen: 'actions-open-trainer-screen',
  SearchScreen: 'workout-tab-v2-search-screen',
  MealScreen: 'actions-open-meal-screen',
  MealsByTimeSlot: 'actions-open-meals-by-time-slot',
  MealsByDietType: 'actions-open-meals-by-diet-type',
  MealsByDietTypeAndTimeSlot: 'actions-open-meals-by-diet-type-and-time-slot',
} as const;
export type VIEW_ALL_ACTION_TYPE = ValueOf<typeof VIEW_ALL_ACTION_TYPE>;

export const CONTENT_ITEMS_SECTION_APPEARANCE = {
  RegularCarousel: 'regular-carousel',
  FeaturedCarousel: 'featured-carousel',
  RegularList: 'regular-list',
  BoxedList: 'boxed-list',
  ItemGrid: 'item-grid',
  ScrollableItemGrid: 'scroll-item-grid',
  SimpleCards: 'simple-cards',
} as const;
export type CONTENT_ITEMS_SECTION_APPEARANCE = ValueOf<typeof CONTENT_ITEMS_SECTION_APPEARANCE>;

export const CONTENT_ITEM_TYPE = {
  DjangoItem: 'django-content-item',
  CustomItem: 'custom-content-item',
} as const;
export type CONTENT_ITEM_TYPE = ValueOf<typeof CONTENT_ITEM_TYPE>;

export const CUSTOM_ITEM_SUBTYPE = {
  SanityItem: 'sanity-content-item',
  CompetitionChallenge: 'competition-challenge-item',
  EventChallenge: 'event-challenge-item',
} as const;
export type CUSTOM_ITEM_SUBTYPE = ValueOf<typeof CUSTOM_ITEM_SUBTYPE>;
