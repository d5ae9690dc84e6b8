/*
 * Composes the workouts tab as plain objects and answers queries by looking things up in them. A
 * category holds either tags, which hold sections, or sections directly, and the sections hold the
 * items. All of this is built once, when the module loads, so the summaries inside are those of
 * that moment, and the modules they are read from must have loaded before. Only the marks for
 * order and default are added per query, on copies, and whether a workout is a favourite is asked
 * per request.
 */
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { cover } from '../media/cover';
import { trainerCover } from '../media/trainers';
import { named, own, told } from './items';
import { badge, items, picture, section, toPage, trainerTile, viewAll } from './sections';

const { FireOrange, Midnight } = PrimaryColour;

/**
 * Carries the summary along, so the app can draw the item without a second lookup.
 */
const workout = (id: number) => told('StandardWorkout', id);
/**
 * Takes the last digits only: `pocket(16, 17)` gives the workouts 2716 and 2717.
 */
const pocket = (...ids: number[]) => ids.map((id) => workout(2700 + id));

/** A chip of a category, and what it shows. */
type Tag = { id: string; name: string; sections: object[] };

/**
 * Item ids are distinct within a list but not across the tab: workout 2001 stands here and again
 * under "With weights", as two objects with the id `StandardWorkout-2001`. The tag id, however,
 * has to be unique across the categories, because `tag` searches them together.
 */
const forYou: Tag = {
  id: 'for-you',
  name: 'For you',
  sections: [
    items('this-month', 'featured-carousel', {
      title: 'This month',
      subtitle: 'What the trainers do themselves',
      viewAll: viewAll(toPage('at-home')),
      items: [
        workout(2001),
        told('LiveWorkout', 2501, { featuredIcon: badge('CardioRespiratoryIcon') }),
        told('VideoWorkout', 2401),
        workout(2101),
      ],
    }),
    items('quick-links', 'simple-cards', {
      title: 'Just a moment?',
      items: [
        own({
          title: 'Five to seven',
          subtitle: 'minutes',
          imageUrl: picture('stopwatch', 'ice'),
          clickAction: toPage('short-and-sweet'),
        }),
        own({
          title: 'At home',
          subtitle: 'No gym, no excuse',
          imageUrl: picture('woman-cartwheeling-medium-dark', 'blush'),
          clickAction: toPage('at-home'),
        }),
        own({
          title: 'Dinner',
          imageUrl: picture('pot-of-food', 'ice'),
          clickAction: { type: 'actions-open-meals-by-time-slot', timeSlot: 'dinner' },
        }),
        own({
          title: 'Look around',
          subtitle: 'Everything we have',
          imageUrl: picture('bullseye', 'sand'),
          clickAction: { type: 'workout-tab-v2-search-screen' },
        }),
      ],
    }),
    items('together', 'regular-carousel', {
      title: 'More than one workout',
      subtitle: 'Collections and challenges',
      items: [
        workout(2801),
        told('MultiDayChallenge', 2620, { featuredIcon: badge('CalendarIcon') }),
        workout(2802),
        told('MultiDayChallenge', 2640, { featuredIcon: badge('HiitIcon') }),
      ],
    }),
    section('trainers', 'trainers', {
      title: 'Train with them',
      viewAll: viewAll({ type: 'actions-open-all-trainers-screen' }),
      trainers: [
        trainerTile('derud', 'Strength, honestly'),
        trainerTile('devuru', 'Small breaks, big smiles'),
        trainerTile('coria', 'Yoga and calm'),
        trainerTile('pell', 'One more kilometre'),
        trainerTile('nevra', 'Power and terrible jokes'),
      ],
    }),
    items('most-loved', 'boxed-list', {
      title: 'Most loved',
      items: [workout(2003), told('VideoWorkout', 2403), workout(2103), told('LiveWorkout', 2504)],
    }),
    section('friend', 'refer-a-friend', {
      title: 'Train with a friend',
      buttonLabel: 'Invite',
      bgColor: SecondaryColour.DarkBlue,
      buttonBgColor: FireOrange,
    }),
  ],
};

/**
 * `toPage` takes a plain string, so the compiler does not notice a page id that `contentScreen`
 * does not know. The same goes for `fuel-up`, which must equal the id that `htmlPage` compares
 * with. The cover of that block is asked for with the same arguments as the picture on top of the
 * page it opens, so a change to one should be made to both.
 */
const strength: Tag = {
  id: 'strength',
  name: 'Strength',
  sections: [
    items('by-area', 'item-grid', {
      title: 'Where today?',
      items: [
        own({
          title: 'Legs & glutes',
          imageUrl: cover({ shape: 'wide', gradient: 'flame', figure: 'peach' }),
          clickAction: toPage('legs'),
        }),
        own({
          title: 'Arms & back',
          imageUrl: cover({ shape: 'wide', gradient: 'ocean', figure: 'flexed-biceps-medium' }),
          clickAction: toPage('arms'),
        }),
        own({
          title: 'Core',
          imageUrl: cover({ shape: 'wide', gradient: 'lagoon', figure: 'bullseye' }),
          clickAction: toPage('core'),
        }),
        own({
          title: 'All of it',
          imageUrl: cover({ shape: 'wide', gradient: 'blush', figure: 'high-voltage' }),
          clickAction: toPage('full-body'),
        }),
      ],
    }),
    items('with-weights', 'regular-list', {
      title: 'With weights',
      items: [workout(2001), workout(2002), workout(2003), workout(2004), workout(2005)],
    }),
    section('fuel-up', 'single-item-block', {
      subtitle: 'From the kitchen',
      title: 'Fuel up for a strong week',
      actionLabel: 'Read',
      imageUrl: cover({
        shape: 'wide',
        gradient: 'blush',
        figure: 'green-salad',
        beside: ['lemon', 'avocado'],
      }),
      clickAction: { type: 'actions-custom-html-template', customHtmlTemplateId: 'fuel-up' },
    }),
  ],
};

/**
 * The grid shows the workouts 2716 to 2721, in that order.
 */
const cardio: Tag = {
  id: 'cardio',
  name: 'Cardio',
  sections: [
    items('out-of-breath', 'featured-carousel', {
      title: 'Out of breath',
      items: [workout(2106), told('LiveWorkout', 2503), workout(2102), workout(2105)],
    }),
    items('small-sweat', 'scroll-item-grid', {
      title: 'Sweat in small doses',
      subtitle: 'Five to seven minutes',
      items: pocket(16, 17, 18, 19, 20, 21),
    }),
  ],
};

/**
 * The first block has no items: it only names workout 2302 in its action, and no summary is sent
 * with it. The list below has six entries, the last three being 2734, 2737 and 2740.
 */
const calm: Tag = {
  id: 'calm',
  name: 'Calm',
  sections: [
    section('breathe', 'single-item-block', {
      subtitle: 'Ten minutes',
      title: 'Breathe out first',
      actionLabel: 'Begin',
      bgColor: Midnight,
      imageUrl: trainerCover('coria', 'yoga', { shape: 'wide', beside: ['crescent-moon'] }),
      clickAction: { type: 'actions-open-workout-screen', workoutId: 2302 },
    }),
    items('slow', 'regular-list', {
      title: 'Slow and long',
      items: [
        told('VideoWorkout', 2401),
        told('LiveWorkout', 2504),
        workout(2303),
        ...pocket(34, 37, 40),
      ],
    }),
  ],
};

const onDemand: Tag = {
  id: 'on-demand',
  name: 'On demand',
  sections: [
    items('press-play', 'featured-carousel', {
      title: 'Press play',
      subtitle: 'Full classes, filmed in one take',
      items: [2501, 2502, 2503, 2504, 2505].map((id) => told('LiveWorkout', id)),
    }),
  ],
};

/**
 * Of these items only 2404 has a badge. The others leave `featuredIcon` out, which the schema
 * allows.
 */
const onTheMat: Tag = {
  id: 'on-the-mat',
  name: 'On the mat',
  sections: [
    items('mat', 'regular-carousel', {
      title: 'Yoga, barre & pilates',
      items: [2401, 2402, 2403].map((id) => told('VideoWorkout', id)),
    }),
    items('expecting', 'boxed-list', {
      title: 'With a bump',
      items: [told('VideoWorkout', 2404, { featuredIcon: badge('PregnantIcon') }), workout(2304)],
    }),
  ],
};

/**
 * A bare list of sections, as its category has no tags. The programs are given by id alone, with
 * `program-11` as the key of the entry and 11 as the number to look up, whereas the challenges
 * bring their summaries with them.
 */
const plans = [
  section('plans', 'programs', {
    title: 'A plan that grows with you',
    viewAll: viewAll({ type: 'actions-programs-view' }),
    programs: [11, 12, 13, 14].map((programId) => ({ id: `program-${programId}`, programId })),
  }),
  items('few-weeks', 'regular-carousel', {
    title: 'A few weeks, one goal',
    items: [31, 32, 33].map((id) => told('GuideChallenge', id)),
  }),
];

/**
 * Having `tags` at all is what makes a category tagged. An empty list would count too, since an
 * empty array is truthy, so leave the field out where there are none.
 */
type Category = { id: string; name: string; tags?: Tag[]; sections?: object[] };

/**
 * The order here is what the app receives: "Workouts" gets 0 and is the default, "Classes" gets 1
 * and "Programs" 2. Moving another category to the front makes it the default.
 */
const categories: Category[] = [
  { id: 'workouts', name: 'Workouts', tags: [forYou, strength, cardio, calm] },
  { id: 'classes', name: 'Classes', tags: [onDemand, onTheMat] },
  { id: 'programs', name: 'Programs', sections: plans },
];
/**
 * The six tags in one row, in the order of their categories. "Programs" has none, and the default
 * empty list keeps it from adding an undefined entry. The older pages number their tags by this
 * row.
 */
export const allTags = categories.flatMap(({ tags = [] }) => tags);

/**
 * Spreads each entry into a new object, so the shared lists stay unmarked and the same tag can
 * have one place here and another in the older pages.
 */
const marked = <One extends object>(list: readonly One[]) =>
  list.map((one, order) => ({ ...one, order, isDefault: order === 0 }));

/** The browse page, on which the search begins. */
const browse = [
  items('moods', 'item-grid', {
    title: 'By mood',
    items: [
      own({
        title: 'Strong',
        imageUrl: cover({
          shape: 'wide',
          gradient: 'ocean',
          figure: 'woman-lifting-weights-medium',
        }),
        clickAction: toPage('full-body'),
      }),
      own({
        title: 'Restless',
        imageUrl: cover({ shape: 'wide', gradient: 'flame', figure: 'woman-running-medium-light' }),
        clickAction: toPage('short-and-sweet'),
      }),
      own({
        title: 'Stiff',
        imageUrl: cover({ shape: 'wide', gradient: 'night', figure: 'woman-kneeling-light' }),
        clickAction: toPage('stretch'),
      }),
      own({
        title: 'Homebody',
        imageUrl: cover({
          shape: 'wide',
          gradient: 'blush',
          figure: 'woman-cartwheeling-medium-dark',
        }),
        clickAction: toPage('at-home'),
      }),
    ],
  }),
  items('areas', 'simple-cards', {
    title: 'By area',
    items: [
      own({
        title: 'Legs & glutes',
        imageUrl: picture('peach', 'ice'),
        clickAction: toPage('legs'),
      }),
      own({
        title: 'Arms & back',
        imageUrl: picture('flexed-biceps-medium', 'sand'),
        clickAction: toPage('arms'),
      }),
      own({ title: 'Core', imageUrl: picture('bullseye', 'blush'), clickAction: toPage('core') }),
    ],
  }),
  items('searched', 'regular-list', {
    title: 'Often looked for',
    items: [
      named('StandardWorkout', 2107),
      told('LiveWorkout', 2503),
      workout(2601),
      workout(2802),
    ],
  }),
];

export const workoutsTab = {
  // The tags inside are passed on as they are, without a default; `category` is where they get
  // one.
  categories: () => marked(categories).map((one) => ({ ...one, isTagged: Boolean(one.tags) })),
  category({ categoryId }: { categoryId: string }) {
    // Marks before it searches, so the number is the place in the full list: "Classes" keeps 1.
    // Searching first would leave a list of one, and whatever was found would be 0 and the
    // default.
    const found = marked(categories).find(({ id }) => id === categoryId);
    // Tags are numbered anew within their category, so "On demand" is the default of "Classes".
    // For "Programs" the list is empty and `isTagged` is false, and its sections come along with
    // the spread. An unknown id gives null.
    return found
      ? { ...found, isTagged: Boolean(found.tags), tags: marked(found.tags ?? []) }
      : null;
  },
  // Needs no category, since it searches the joined row. The tag comes back unmarked, so its
  // `isDefault` is null.
  tag: ({ tagId }: { tagId: string }) => allTags.find(({ id }) => id === tagId) ?? null,
  searchScreen: () => ({ sections: browse }),
};
