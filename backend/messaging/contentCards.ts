/*
 * Builds the content cards of the dashboard and the workouts tab: reads taken from the stories,
 * tiles that lead into the app, and one section written out in texts. Small builders make single
 * cards, and forYou gives a row of them its place and order. Two lists are put together once, when
 * the module loads, and a request merely picks one of them by member id. Requests therefore share
 * the same card objects, which must not be changed while answering.
 */
import { type Cover, cover } from '../media/cover';
import { type StoryName, stories, storyCover } from './stories';

/** The id of the member who is in the middle of a program. */
const IN_A_PROGRAM = '1204';

/**
 * Extras hold nothing but strings, so numbers and flags are written as text, such as '1' and
 * 'true'.
 */
type Extras = Record<string, string>;
type Card = { id: string; url?: string; image?: string; extras: Extras };

/** A card that opens a short read. */
const storyCard = (story: StoryName, extras: Extras, image: string): Card => ({
  id: `card-${story}`,
  url: `/media/stories/${story}`,
  image,
  extras: { type: 'fullscreen_webview', id: story, title: stories[story].title, ...extras },
});

/**
 * Names its own location, so it is used outside forYou. The title appears twice, once as the
 * card's title and once on the button. The empty beside comes after the spread picture and so
 * replaces the story's own drawings.
 */
const banner = (story: StoryName) =>
  storyCard(
    story,
    {
      location: 'dashboard_banner_top',
      ui_type: 'banner',
      action_button_text: stories[story].title,
    },
    // Where small drawings would lie is the button.
    cover({ ...stories[story].picture, shape: 'banner', beside: [] }),
  );

/**
 * Has no location yet; forYou adds it.
 */
const tileOfStory = (story: StoryName) => storyCard(story, {}, storyCover(story, 'tile'));

/** A card that leads to something of the app. */
const tile = (
  [type, id]: [type: string, id: string],
  title: string,
  picture: Pick<Cover, 'gradient' | 'figure' | 'beside'>,
  more: Extras = {},
): Card => ({
  id: `card-${type}-${id}`,
  image: cover({ ...picture, shape: 'tile' }),
  extras: { type, id, title, ...more },
});

/**
 * The order counts from 1, so three cards get '1', '2' and '3'. A card's own extras are spread
 * last and win over the defaults given here.
 */
const forYou = (...cards: Card[]) =>
  cards.map((card, place) => ({
    ...card,
    extras: {
      location: 'dashboard_for_you',
      order: String(place + 1),
      section_title: 'For you',
      section_subtitle: 'Picked for your week',
      ...card.extras,
    },
  }));

/** Fills the place that the page of the workouts tab keeps for it: a whole section in texts. */
const weekendSection: Card = {
  id: 'card-weekend',
  extras: {
    location: 'workouts_screen_center',
    type: 'workout-tab-v2-content-list-section',
    appearance: 'simple-cards',
    title: 'Ready for the weekend?',
    subtitle: 'Half an hour, all yours',
    showViewAll: 'true',
    viewAllClickActionType: 'workout-tab-v2-content-screen',
    viewAllClickActionArgument: 'short-and-sweet',
    itemsType1: 'VideoWorkout',
    itemsId1: '2401',
    itemsType2: 'LiveWorkout',
    itemsId2: '2504',
    itemsTitle3: 'Eat well',
    itemsImageUrl3: cover({ shape: 'square', gradient: 'blush', figure: 'green-salad' }),
    itemsClickActionType3: 'actions-custom-html-template',
    itemsClickActionArgument3: 'fuel-up',
  },
};

/**
 * Here as const keeps the names as literals; a plain array would widen them to string, which
 * tileOfStory does not accept.
 */
const forBeginners: Card[] = [
  banner('first-week'),
  ...forYou(...(['right-weight', 'warm-up', 'sleep-well'] as const).map(tileOfStory)),
];

/**
 * The order of the arguments is the order of the row, from 'warm-up' as '1' to 'rest-day' as '12',
 * so a card put in between moves up the numbers of those after it. The banners and the weekend
 * section stay outside forYou, because they bring their own locations.
 */
const forTheStrong: Card[] = [
  banner('first-pull-up'),
  banner('breakfast'),
  weekendSection,
  ...forYou(
    tileOfStory('warm-up'),
    tile(['guide_challenge', '32'], 'Sweat & Smile', {
      gradient: 'cream',
      figure: 'woman-dancing-medium-dark',
    }),
    tile(['workout', '2005'], 'Lift today', {
      gradient: 'ice',
      figure: 'woman-lifting-weights-medium',
    }),
    tile(['cms_html_page', 'fuel-up'], 'Fuel up', {
      gradient: 'blush',
      figure: 'green-salad',
    }),
    tile(['guide', '14'], 'Kettle & Core', {
      gradient: 'sand',
      figure: 'woman-rowing-boat-dark',
    }),
    tile(
      ['live_workout', '2501'],
      'Cardio Party',
      { gradient: 'cream', figure: 'party-popper' },
      { ui_border_colour: '#FF643C' },
    ),
    tile(['meal_plan', 'nutrition-meal-salmon-and-avocado-bowl'], 'Salmon bowl', {
      gradient: 'ice',
      figure: 'sushi',
    }),
    tileOfStory('sleep-well'),
    tile(['video_workout', '2402'], 'Barre Basics', {
      gradient: 'blush',
      figure: 'ballet-shoes',
    }),
    tile(['multi_day_workouts', '2620'], 'Seven days of plank', {
      gradient: 'sand',
      figure: 'calendar',
    }),
    {
      ...tile(['inapp_deeplink', 'planner'], 'Plan your week', {
        gradient: 'ice',
        figure: 'clipboard',
      }),
      url: 'rivazuru://DeepLink/Planner',
    },
    tileOfStory('rest-day'),
  ),
];

/** What the marketing team has for a member today. */
export const contentCardsFor = (memberId: string | undefined) =>
  memberId === IN_A_PROGRAM ? forTheStrong : forBeginners;
