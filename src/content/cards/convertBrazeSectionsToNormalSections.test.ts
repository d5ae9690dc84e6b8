/*
 * Checks how the extras of a content card become a section of a page. Most cases go through
 * `built`, which puts one card into one enabled place and returns the section or null, with `lina`
 * as the one known trainer. The first case calls the converter itself, to see several places and
 * cards at once.
 */
import { WORKOUT_TAB_V2_SECTION_TYPE as Type } from '@/constants/contentModel';
import type { ContentCard } from '@/platform/contentCard';
import type { Trainer } from '@/programs/types';
import type { ContentSection } from '../types';
import { convertBrazeSectionsToNormalSections } from './convertBrazeSectionsToNormalSections';

const place = (location: string): ContentSection => ({
  type: Type.Braze,
  isEnabled: true,
  location,
});
const lina = { id: 3, first_name: 'Lina', last_name: 'C', image_profile: '/lina.png' } as Trainer;

const cardOf = (extras: ContentCard['extras']): ContentCard => ({
  id: JSON.stringify(extras),
  extras: { location: 'here', ...extras },
});
const built = (extras: ContentCard['extras']) =>
  convertBrazeSectionsToNormalSections([place('here')], [cardOf(extras)], [lina])[0];

test('the first card for a place fills it; all else stays as it is', () => {
  const cards = [
    cardOf({ type: Type.Programs, programId1: '7' }),
    cardOf({ type: Type.Programs, programId1: '8' }),
  ];
  // Three reasons to be passed through: no card for the place, a place that is switched off, and a
  // section that is no place for cards.
  const others = [place('there'), { ...place('here'), isEnabled: false }, { type: Type.Trainers }];
  const [filled, ...untouched] = convertBrazeSectionsToNormalSections(
    [place('here'), ...others],
    cards,
    [],
  );
  // Both cards are for `here`, and the first in the list wins. Its text '7' has become a number.
  expect(filled?.programs).toEqual([{ programId: 7 }]);
  expect(untouched).toEqual(others);
});

test('lists end at the first number that is missing', () => {
  // Without `programId2` the reading stops, and 9 is not reached. 'True' is not the exact text
  // 'true', so the link stays off.
  expect(
    built({ type: Type.Programs, programId1: '7', programId3: '9', showViewAll: 'True' }),
  ).toMatchObject({
    programs: [{ programId: 7 }],
    viewAll: {
      isEnabled: false,
      label: 'View all',
      clickAction: { type: 'actions-programs-view' },
    },
  });
  // Without an action, a type or an id, number 1 already counts as missing, and an empty list
  // makes no section.
  expect(
    built({ type: Type.ContentItems, itemsTitle1: 'Legs', itemsImageUrl1: '/a.png' }),
  ).toBeNull();
});

test('a trainer whom nobody knows is left out, and the others stay', () => {
  // Trainer 99 is dropped without ending the list, so number 2 is still read.
  expect(built({ type: Type.Trainers, trainerId1: '99', trainerId2: '3' })?.trainers).toMatchObject(
    [{ id: 3, title: 'Lina C', imageUrl: '/lina.png', clickAction: { trainerId: 3 } }],
  );
});

test('items are the editors’ own or named by their id', () => {
  const section = built({
    type: Type.ContentItems,
    appearance: 'item-grid',
    itemsTitle1: 'Read',
    itemsImageUrl1: '/a.png',
    itemsClickActionType1: 'actions-custom-html-template',
    itemsClickActionArgument1: 'fuel-up',
    itemsType2: 'StandardWorkout',
    itemsId2: '2001',
  });
  expect(section?.appearance).toBe('item-grid');
  // Number 1 has a title, a picture and an action; number 2 has none of these and falls back on
  // its type and id.
  expect(section?.items).toMatchObject([
    { title: 'Read', clickAction: { customHtmlTemplateId: 'fuel-up' } },
    { djangoItem: { djangoItemId: '2001', djangoItemType: 'StandardWorkout' } },
  ]);
});

test('a single block has all that the card says, and no other type is known', () => {
  expect(
    built({
      type: Type.SingleItemBlock,
      bgColor: '#fff',
      clickActionType: 'actions-open-program-screen',
      clickActionArgument: '7',
    }),
  ).toMatchObject({ isEnabled: true, bgColor: '#fff', clickAction: { programId: 7 } });
  expect(built({ type: 'fullscreen_webview' })).toBeNull();
});
