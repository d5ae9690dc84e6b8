import type { ValueOf } from '../valueOf';

export const KORVID_WORKOUT_TAB_DOCUMENT_TYPE = {
  Category: 'workout-tab-category-korvid',
  Disclaimer: 'workout-tab-disclaimer-korvid',
  Tag: 'workout-tab-tag-korvid',
  ContentScreen: 'workout-tab-content-screen-korvid',
  ContentItem: 'workout-tab-list-item-korvid',
  SearchScreen: 'workout-tab-search-screen-korvid',
} as const;
export type KORVID_WORKOUT_TAB_DOCUMENT_TYPE = ValueOf<typeof KORVID_WORKOUT_TAB_DOCUMENT_TYPE>;

export const KORVID_WORKOUT_TAB_SECTIONS_DOCUMENT_TYPE = {
  ViewAllAction: 'workout-tab-sections-view-all-action-korvid',
  ClickAction: 'workout-tab-item-action-korvid',
  Trainer: 'workout-tab-trainer-korvid',
  Program: 'workout-tab-program-korvid',
  SanityItem: 'workout-tab-list-sanity-item-korvid',
  FeaturedIcon: 'workout-tab-featured-icon-korvid',
} as const;
export type KORVID_WORKOUT_TAB_SECTIONS_DOCUMENT_TYPE = ValueOf<
  typeof KORVID_WORKOUT_TAB_SECTIONS_DOCUMENT_TYPE
>;

export const KORVID_WORKOUT_TAB_SECTION_TYPE = {
  ContentItems: 'workout-tab-content-list-section-korvid',
  ReferAFriend: 'workout-tab-refer-a-friend-section-korvid',
  VideoBlock: 'workout-tab-video-block-section-korvid',
  SingleItemBlock: 'workout-tab-single-item-block-section-korvid',
  Trainers: 'workout-tab-trainers-section-korvid',
  Programs: 'workout-tab-programs-section-korvid',
  Braze: 'workout-tab-braze-section-korvid',
} as const;
export type KORVID_WORKOUT_TAB_SECTION_TYPE = ValueOf<typeof KORVID_WORKOUT_TAB_SECTION_TYPE>;

export const KORVID_VIEW_ALL_ACTION_TYPE = {
  ContentScreen: 'actions-open-content-screen-korvid',
  ProgramsView: 'actions-programs-view-korvid',
  CustomHtmlView: 'actions-custom-html-template-korvid',
  ExternalLink: 'actions-external-link-korvid',
  AllTrainers: 'actions-open-all-trainers-screen-korvid',
  WorkoutScreen: 'actions-open-workout-screen-korvid',
  ProgramScreen: 'actions-open-program-screen-korvid',
  TrainerScreen: 'actions-open-trainer-screen-korvid',
  SearchScreen: 'actions-open-search-screen-korvid',
  MealScreen: 'actions-open-meal-screen-korvid',
  MealsByTimeSlot: 'actions-open-meals-by-time-slot-korvid',
  MealsByDietType: 'actions-open-meals-by-diet-type-korvid',
  MealsByDietTypeAndTimeSlot: 'actions-open-meals-by-diet-type-and-time-slot-korvid',
} as const;
export type KORVID_VIEW_ALL_ACTION_TYPE = ValueOf<typeof KORVID_VIEW_ALL_ACTION_TYPE>;

export const KORVID_CONTENT_ITEMS_SECTION_APPEARANCE = {
  RegularCarousel: 'regular-carousel-korvid',
  FeaturedCarousel: 'featured-carousel-korvid',
  RegularList: 'regular-list-korvid',
  BoxedList: 'boxed-list-korvid',
  ItemGrid: 'item-grid-korvid',
  ScrollableItemGrid: 'scroll-item-grid-korvid',
  SimpleCards: 'simple-cards-korvid',
} as const;
export type KORVID_CONTENT_ITEMS_SECTION_APPEARANCE = ValueOf<
  typeof KORVID_CONTENT_ITEMS_SECTION_APPEARANCE
>;

export const KORVID_CONTENT_ITEM_TYPE = {
  Program: 'program-content-item-korvid',
  Workout: 'workout-content-item-korvid',
  Trainer: 'trainer-content-item-korvid',
  CompetitionChallenge: 'competition-challenge-content-item-korvid',
  EventChallenge: 'event-challenge-content-item-korvid',
  Meal: 'meal-content-item-korvid',
  CustomItem: 'custom-item-content-item-korvid',
} as const;
export type KORVID_CONTENT_ITEM_TYPE = ValueOf<typeof KORVID_CONTENT_ITEM_TYPE>;
