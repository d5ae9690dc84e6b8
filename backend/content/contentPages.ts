/*
 * Puts together the content pages of the app, each from items, from sections or from both.
 * contentScreen finds the builder by the id of the screen, calls it with a few meals and completes
 * what it returns. Builders get their parts from the helpers in items and sections, and nothing is
 * built before a page is asked for. Tiles link to other pages through toPage with the keys of the
 * pages record, so a renamed key needs its links renamed too.
 */
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { cover } from '../media/cover';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { trainerCover } from '../media/trainers';
import { catalogue } from '../nutrition/meals';
import { trainerIds } from '../trainers/trainerIds';
import { named, own, told } from './items';
import { badge, items, picture, section, toPage, trainerTile, viewAll } from './sections';

/**
 * The orange colours a label and a button on the explore page, the dark tone is the background of
 * the coffee block.
 */
const { FireOrange, Midnight } = PrimaryColour;

/** Every kind of section, and items in every look. */
const explore = (meals: object[]) => [
  items('start-here', 'featured-carousel', {
    title: 'Start here',
    subtitle: 'Our favourites of this month',
    viewAll: viewAll(toPage('short-and-sweet')),
    items: [
      told('StandardWorkout', 2001, { isEnabled: false }),
      told('StandardWorkout', 2002, { featuredIcon: badge('TrophyIcon') }),
      named('StandardWorkout', 2005),
      // Its workout has been deleted.
      named('StandardWorkout', 9999),
    ],
  }),
  section('weekend', 'braze', { location: 'workouts_screen_center' }),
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
  items('something-new', 'regular-carousel', {
    title: 'Something new',
    items: [
      told('VideoWorkout', 2401),
      named('GuideChallenge', 31),
      named('GuideChallenge', 32),
      told('MultiDayChallenge', 2620, { featuredIcon: badge('CalendarIcon') }),
      named('LiveWorkout', 2503),
      own({
        title: 'Ask Derud',
        subtitle: 'Live on Thursday',
        imageUrl: picture('woman-lifting-weights-medium', 'sand'),
        clickAction: { type: 'actions-open-trainer-screen', trainerId: trainerIds.derud },
      }),
    ],
  }),
  items('by-mood', 'item-grid', {
    title: 'What do you feel like?',
    items: [
      own({
        title: 'Sweat',
        imageUrl: cover({ shape: 'wide', gradient: 'flame', figure: 'woman-bouncing-ball-medium' }),
        clickAction: toPage('short-and-sweet'),
      }),
      own({
        title: 'Strength',
        imageUrl: cover({ shape: 'wide', gradient: 'ocean', figure: 'flexed-biceps-medium' }),
        clickAction: { type: 'actions-programs-view' },
      }),
      named('StandardWorkout', 2101),
      named('LiveWorkout', 2504),
      own({
        title: 'A good read',
        imageUrl: cover({ shape: 'wide', gradient: 'lagoon', figure: 'woman-walking-medium-dark' }),
        clickAction: { type: 'actions-external-link', externalLink: 'https://rivazuru.example' },
      }),
    ],
  }),
  section('trainers', 'trainers', {
    title: 'Train with them',
    viewAll: viewAll({ type: 'actions-open-all-trainers-screen' }),
    trainers: [
      trainerTile('derud', 'Strength, honestly'),
      trainerTile('coria', 'Yoga and calm'),
      trainerTile('nevra', 'Power and terrible jokes'),
    ],
  }),
  items('at-home', 'scroll-item-grid', {
    title: 'At home',
    items: [
      told('StandardWorkout', 2102),
      named('VideoWorkout', 2402),
      told('LiveWorkout', 2501, { featuredIcon: badge('HomeIcon') }),
    ],
  }),
  section('programs', 'programs', {
    title: 'Programs',
    subtitle: 'A plan that grows with you',
    viewAll: viewAll({ type: 'actions-programs-view' }),
    programs: [11, 12, 13].map((programId) => ({ id: `program-${programId}`, programId })),
  }),
  section('morning', 'video-block', {
    title: 'Ten minutes before the day begins',
    videoUrl: CLASS_VIDEO,
    autoPlay: false,
  }),
  items('top-five', 'boxed-list', {
    title: 'Most loved',
    items: [
      told('StandardWorkout', 2003),
      named('Guide', 14),
      told('VideoWorkout', 2403),
      named('StandardWorkout', 2103),
    ],
  }),
  items('for-you', 'featured-carousel', {
    title: 'Plans and plates',
    items: [
      told('Guide', 12),
      told('GuideChallenge', 33),
      told('CompetitionChallenge', 4101),
      ...meals,
    ],
  }),
  items('quick', 'simple-cards', {
    title: 'Quick links',
    items: [
      own({
        title: 'Search',
        imageUrl: picture('bullseye', 'ice', 'label'),
        clickAction: { type: 'workout-tab-v2-search-screen' },
      }),
      own({
        title: 'Breakfast',
        imageUrl: picture('pancakes', 'sand', 'label'),
        clickAction: { type: 'actions-open-meals-by-time-slot', timeSlot: 'breakfast' },
      }),
      own({
        title: 'Deep Stretch',
        imageUrl: picture('woman-kneeling-light', 'blush', 'label'),
        clickAction: { type: 'actions-open-workout-screen', workoutId: 2504 },
      }),
    ],
  }),
  items('list', 'regular-list', {
    title: 'This week',
    viewAll: viewAll(toPage('short-and-sweet'), { label: 'More', labelColor: FireOrange }),
    items: [
      told('StandardWorkout', 2004, { featuredIcon: badge('HiitIcon') }),
      named('StandardWorkout', 2104),
      told('LiveWorkout', 2505),
    ],
  }),
  section('friend', 'refer-a-friend', {
    title: 'Train with a friend',
    buttonLabel: 'Invite',
    bgColor: SecondaryColour.DarkBlue,
    buttonBgColor: FireOrange,
  }),
  section('nobody', 'braze', { location: 'explore' }),
  { ...items('old', 'regular-list', { title: 'Last year', items: [] }), isEnabled: false },
];

/**
 * A function like explore, so its sections are made anew on each call. It needs no meals and takes
 * none. Items here may stand on other pages as well: 2503 and 2401 are also in the explore page's
 * "Something new".
 */
const shortAndSweet = () => [
  items('twenty', 'regular-list', {
    title: 'Twenty minutes or less',
    items: [
      told('StandardWorkout', 2101),
      told('LiveWorkout', 2503),
      told('LiveWorkout', 2504),
      told('VideoWorkout', 2401),
      told('StandardWorkout', 2601),
    ],
  }),
  section('coffee', 'single-item-block', {
    title: 'Shorter than a coffee break',
    actionLabel: 'Try it',
    bgColor: Midnight,
    imageUrl: trainerCover('coria', 'pilates', { shape: 'wide', beside: ['hot-beverage'] }),
    clickAction: { type: 'actions-open-workout-screen', workoutId: 2621 },
  }),
];

/**
 * Short for a row of standard workouts in the given order: workouts(2101, 2104) gives
 * told('StandardWorkout', 2101) and then the same for 2104. The arrow matters, since passing told
 * itself to map would hand it the id as the kind. Other kinds are added one by one, as the page
 * "At home" does.
 */
const workouts = (...ids: number[]) => ids.map((id) => told('StandardWorkout', id));

/**
 * Both lists are optional. contentScreen puts an empty list where items are missing, but adds no
 * sections, so a page without them is sent without that field.
 */
type Page = { name: string; homeOnly?: boolean; items?: object[]; sections?: object[] };

/**
 * Keys are the ids that a request may ask for. The values are functions, so that loading the
 * module builds no page, and each is offered the meals, though only two of them take any.
 */
const pages: Record<string, (meals: object[]) => Page> = {
  // All the meals go to the end of the carousel "Plans and plates", which has three items of its
  // own and so holds six when the catalogue gives three. The section "Last year" stays in the
  // answer with isEnabled set to false; nothing here filters it out, so the reader has to heed the
  // flag.
  explore: (meals) => ({ name: 'Explore', sections: explore(meals) }),
  'short-and-sweet': () => ({ name: 'Short and sweet', sections: shortAndSweet() }),
  'at-home': (meals) => ({
    name: 'At home',
    items: [
      ...workouts(2101, 2104, 2107),
      told('VideoWorkout', 2402),
      named('StandardWorkout', 2601),
      ...workouts(2004, 2102),
      ...meals.slice(0, 2),
    ],
    sections: [
      items('afterwards', 'simple-cards', {
        title: 'And then',
        items: [
          own({
            title: 'Stretch',
            imageUrl: picture('woman-kneeling-light', 'blush'),
            clickAction: toPage('stretch'),
          }),
          own({
            title: 'Eat',
            imageUrl: picture('green-salad', 'ice'),
            clickAction: { type: 'actions-open-meals-by-time-slot', timeSlot: 'lunch' },
          }),
        ],
      }),
    ],
  }),
  // A page of items alone, like the ones below. Their order is the order of the ids.
  legs: () => ({
    name: 'Legs & glutes',
    items: workouts(2001, 2005, 2601, 2701, 2703, 2704, 2706),
  }),
  arms: () => ({ name: 'Arms & back', items: workouts(2002, 2003, 2707, 2709, 2713, 2715) }),
  // 2107 is on the page "At home" too. Each page makes its own item from the id, so a change to
  // one list leaves the other as it is.
  core: () => ({ name: 'Core', items: workouts(2107, 2710, 2711, 2712, 2801) }),
  'full-body': () => ({ name: 'Full body', items: workouts(2004, 2101, 2725, 2727, 2728, 2745) }),
  // The tile "Stretch" at the end of the page "At home" leads here by this key.
  stretch: () => ({ name: 'Stretch', items: workouts(2302, 2303, 2734, 2737, 2738, 2740) }),
};

/**
 * Gives null for an id without a page, so the caller has to be ready for that.
 */
export function contentScreen({ screenId }: { screenId: string }) {
  // Looking only at own keys matters because the record inherits names such as "toString" from
  // Object. Indexing with one of those would find a function, and the next line would call it as
  // if it built a page.
  const page = Object.hasOwn(pages, screenId) && pages[screenId];
  // The empty list comes before the page's own fields, so that real items replace it. "legs"
  // therefore answers with its seven workouts, and "explore" with items: [] beside its sections.
  // The slice takes the first three meals, or fewer if the catalogue is shorter, and "At home"
  // uses only two of them.
  return page ? { id: screenId, items: [], ...page(catalogue.slice(0, 3)) } : null;
}
