import type { ValueOf } from '../valueOf';

export const CONTENT_HUB_DOCUMENT_TYPE = {
  Category: 'content-hub-category',
  SectionScreen: 'content-hub-section-screen',
  TopicScreen: 'content-hub-topic-screen',
  PreviewScreen: 'content-hub-preview-screen',
  ConfirmationScreen: 'content-hub-confirmation-screen',
} as const;
export type CONTENT_HUB_DOCUMENT_TYPE = ValueOf<typeof CONTENT_HUB_DOCUMENT_TYPE>;

export const CONTENT_HUB_ACTION_DOCUMENT_TYPE = {
  ViewAllAction: 'content-hub-sections-view-all-action',
  ClickAction: 'content-hub-item-action',
} as const;
export type CONTENT_HUB_ACTION_DOCUMENT_TYPE = ValueOf<typeof CONTENT_HUB_ACTION_DOCUMENT_TYPE>;

export const CONTENT_HUB_ACTIONS = {
  SectionScreenAction: 'content-hub-open-section-screen',
  InterestsScreenAction: 'content-hub-open-interests-screen',
  AllVidesScreenAction: 'content-hub-open-videos-screen',
  ArticleAction: 'content-hub-open-article',
  TopicScreenAction: 'content-hub-open-topic-screen',
} as const;
export type CONTENT_HUB_ACTIONS = ValueOf<typeof CONTENT_HUB_ACTIONS>;

export const CONTENT_HUB_SECTION_TYPE = {
  ContentItems: 'content-hub-content-list-section',
  ReferAFriend: 'content-hub-refer-a-friend-section',
  Braze: 'content-hub-braze-section',
  ArticlesList: 'content-hub-articles-list-section',
  CustomArticlesList: 'content-hub-custom-articles-section',
} as const;
export type CONTENT_HUB_SECTION_TYPE = ValueOf<typeof CONTENT_HUB_SECTION_TYPE>;

export const CONTENT_HUB_SECTIONS_DOCUMENT_TYPE = {
  Author: 'content-hub-author',
  Article: 'content-hub-article',
  ArticleTag: 'content-hub-article-tag',
  Interest: 'content-hub-interest',
  Topic: 'content-hub-topic',
  Video: 'content-hub-video',
  VideoPlaylist: 'content-hub-video-playlist',
  ContentItem: 'content-hub-content-item',
} as const;
export type CONTENT_HUB_SECTIONS_DOCUMENT_TYPE = ValueOf<typeof CONTENT_HUB_SECTIONS_DOCUMENT_TYPE>;

export const CONTENT_HUB_SECTION_APPEARANCE = {
  VerticalList: 'vertical-list',
  TwoColumnCards: 'two-column-cards',
  Card: 'section-card',
} as const;
export type CONTENT_HUB_SECTION_APPEARANCE = ValueOf<typeof CONTENT_HUB_SECTION_APPEARANCE>;

export const CONTENT_HUB_ARTICLE_TYPE = {
  HeroCard: 'hero-card',
  HeroCardVideo: 'hero-card-video',
  BigCard: 'big-card',
  BigCardTrainerCutout: 'big-card-trainer-cutout',
  BigCardVideo: 'big-card-video',
  MediumCard: 'medium-card',
  MediumCardNoImage: 'medium-card-no-image',
  SmallCard: 'small-card',
  SmallCardTrainerCutout: 'small-card-trainer-cutout',
} as const;
export type CONTENT_HUB_ARTICLE_TYPE = ValueOf<typeof CONTENT_HUB_ARTICLE_TYPE>;

export const CONTENT_HUB_ITEM_APPEARANCE = {
  ScreenItem: 'screen-item',
  ListItem: 'list-item',
} as const;
export type CONTENT_HUB_ITEM_APPEARANCE = ValueOf<typeof CONTENT_HUB_ITEM_APPEARANCE>;
