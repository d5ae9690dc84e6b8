import { type StoryName, stories, storyCover } from './stories';

/** The id of the member who is in the middle of a program. */
const IN_A_PROGRAM = '1204';

const storyCard = (story: StoryName, extras: Record<string, string>, image: string) => ({
  id: `card-${story}`,
  url: `/media/stories/${story}`,
  image,
  extras: { type: 'fullscreen_webview', id: story, title: stories[story].title, ...extras },
});

const banner = (story: StoryName) =>
  storyCard(
    story,
    {
      location: 'dashboard_banner_top',
      ui_type: 'banner',
      action_button_text: stories[story].title,
    },
    storyCover(story, 'banner'),
  );

const forYou = (...chosen: StoryName[]) =>
  chosen.map((story, place) =>
    storyCard(
      story,
      {
        location: 'dashboard_for_you',
        order: String(place + 1),
        section_title: 'For you',
        section_subtitle: 'Small reads, big difference',
      },
      storyCover(story, 'tile'),
    ),
  );

const forBeginners = [banner('first-week'), ...forYou('right-weight', 'warm-up', 'sleep-well')];
const forTheStrong = [
  banner('first-pull-up'),
  ...forYou('warm-up', 'breakfast', 'sleep-well', 'rest-day'),
];

/** What the marketing team has for a member today. */
export const contentCardsFor = (memberId: string | undefined) =>
  memberId === IN_A_PROGRAM ? forTheStrong : forBeginners;
