/*
 * Holds the short reads as data, keyed by the name that stands in their address, and draws their
 * covers. One entry feeds both the card, which takes title and picture, and the page, which adds
 * the text. The keys also make up the StoryName type, so the card lists can name only a story that
 * is here. A new entry has its page at once, but no card leads to it until one of the lists in
 * contentCards names it.
 */
import { type Cover, cover } from '../media/cover';

type Story = {
  title: string;
  /**
   * Leaves out the shape, because the same picture is drawn as a banner, a tile and a wide cover.
   */
  picture: Pick<Cover, 'gradient' | 'figure' | 'beside'>;
  /**
   * One string for each paragraph; the page sets them apart, so they need no line breaks or
   * markup.
   */
  text: string[];
};

/** Short reads that the content cards open. */
export const stories = {
  'first-pull-up': {
    title: 'Your first pull-up',
    picture: { gradient: 'ocean', figure: 'woman-lifting-weights-medium', beside: ['trophy'] },
    text: [
      'Nobody is born with a pull-up. You build it from above: step onto a box, hold yourself over the bar, and come down as slowly as you can. Three of these, three times a week, and every second counts.',
      'Between those days, row. Pull your shoulder blades down before your elbows bend, and your back learns the order it needs at the bar.',
      'When a way down takes you ten seconds, try one up. It will surprise you.',
    ],
  },
  'warm-up': {
    title: 'Warm up first',
    picture: { gradient: 'blush', figure: 'woman-cartwheeling-medium-light' },
    text: [
      'Five minutes are enough. Walk on the spot, circle your arms, then do the first exercise of your workout without any weight.',
      'You are ready when you want to take off your jumper.',
    ],
  },
  'sleep-well': {
    title: 'Sleep to grow',
    picture: { gradient: 'ice', figure: 'woman-in-lotus-position-light' },
    text: [
      'Training asks your muscles a question. They answer at night.',
      'Go to bed at the same time for one week, leave the phone outside, and write down how your third workout feels. Most members lift a little more.',
    ],
  },
  breakfast: {
    title: 'Eat to last',
    picture: { gradient: 'cream', figure: 'pancakes', beside: ['strawberry'] },
    text: [
      'A breakfast that lasts has protein, something whole and something fresh: yoghurt with oats and berries, eggs on rye with tomatoes, or last night’s lentils with an egg on top.',
      'If you train before work, half a banana first and the rest after. You will not miss the biscuits at eleven.',
    ],
  },
  'rest-day': {
    title: 'Take your rest',
    picture: { gradient: 'sand', figure: 'woman-getting-massage-medium-dark' },
    text: [
      'A rest day is part of the program, not a hole in it. Walk, stretch, see a friend.',
      'Still restless? Ten minutes on the mat, nothing that makes you count.',
    ],
  },
  'first-week': {
    title: 'Your first week',
    picture: { gradient: 'lagoon', figure: 'woman-walking-medium-dark', beside: ['seedling'] },
    text: [
      'The first week has one task: turn up. Choose three days, put them into your planner, and keep them short enough that no excuse is longer.',
      'Log every set, also the clumsy ones. In a month you will want to see where you began.',
    ],
  },
  'right-weight': {
    title: 'Find your weight',
    picture: { gradient: 'flame', figure: 'flexed-biceps-medium' },
    text: [
      'Take a weight, do ten, and ask yourself how many more there were. Two or three: that is your weight. Five or more: take the next one.',
      'It may change from one day to the other. So do you.',
    ],
  },
} satisfies Record<string, Story>;

/**
 * Works because the stories are checked with satisfies, which keeps their keys. Annotated as
 * Record<string, Story>, they would make this type plain string, and a misspelt name would no
 * longer be an error.
 */
export type StoryName = keyof typeof stories;

/**
 * Keeps the drawings beside the figure, where a story has them. The cards ask for 'tile' and the
 * pages for 'wide'; a banner calls cover itself, since it has to leave those drawings out.
 */
export const storyCover = (name: StoryName, shape: Cover['shape']) =>
  cover({ ...stories[name].picture, shape });
