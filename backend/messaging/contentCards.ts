import { type StoryName, stories, storyCover } from './stories';

const storyCard = (story: StoryName, extras: Record<string, string>, image: string) => ({
  id: `card-${story}`,
  url: `/media/stories/${story}`,
  image,
  extras: { type: 'fullscreen_webview', id: story, title: stories[story].title, ...extras },
});

const forYou: StoryName[] = ['warm-up', 'breakfast', 'sleep-well', 'rest-day'];

/** What the marketing team has for the members today. */
export const contentCards = [
  storyCard(
    'first-pull-up',
    {
      location: 'dashboard_banner_top',
      ui_type: 'banner',
      action_button_text: 'Your first pull-up',
    },
    storyCover('first-pull-up', 'banner'),
  ),
  ...forYou.map((story, place) =>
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
  ),
];
