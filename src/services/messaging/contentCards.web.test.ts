/*
 * Checks the loading of cards through the real store with a mocked service call, and the display
 * helpers as plain functions on small made-up cards and records.
 */
import { messagingService } from '@/platform/messagingService';
import { store } from '@/store/store';
import {
  type ContentCard,
  getContentCards,
  getDataToDisplayTopPickListItem,
  getTrainerNamesFromAppContentCardData,
} from './contentCards';

const card = (id: string, extras: ContentCard['extras'] = {}): ContentCard => ({ id, extras });
const stored = () => store.getState().general.contentCardData;

test('cards are stored once each, by their order as a number', async () => {
  // The second a has no order and is dropped as a repeat, so the first keeps its 10. Then b with 9
  // goes before a with 10, and c, which has no order, stays last: indexes 1, 0, 3.
  const cards = [card('a', { order: '10' }), card('b', { order: '9' }), card('a'), card('c')];
  const service = jest.spyOn(messagingService, 'getContentCards').mockResolvedValue(cards);
  await store.dispatch(getContentCards());
  expect(stored()).toEqual([cards[1], cards[0], cards[3]]);

  // These steps build on each other: the rejected call must leave the three cards stored above,
  // and only the empty answer after it clears them.
  service.mockRejectedValue(new Error('offline'));
  await store.dispatch(getContentCards());
  expect(stored()).toHaveLength(3);
  service.mockResolvedValue([]);
  await store.dispatch(getContentCards());
  expect(stored()).toEqual([]);
});

const lina = { first_name: 'Lina', last_name: 'Corvel' };
const asha = { first_name: 'Asha', last_name: 'Verani' };

test('a row shows the record, or the card where there is none', () => {
  const contentCard = { ...card('a', { title: 'Warm up', subtitle: 'Read' }), image: 'card.png' };
  const extraData = { id: 7, name: 'Abs', image: 'abs.png', trainer: lina };
  const row = (difficulty?: string) =>
    getDataToDisplayTopPickListItem({ contentCard, extraData: { ...extraData, difficulty } });

  expect(row('BEGINNER')).toEqual({
    image: 'abs.png',
    title: 'Abs',
    subTitle: 'With Lina | Beginner',
  });
  // Without a difficulty the separator goes as well.
  expect(row().subTitle).toBe('With Lina');
  expect(getDataToDisplayTopPickListItem({ contentCard })).toEqual({
    image: 'card.png',
    title: 'Warm up',
    subTitle: 'Read',
  });
});

test('a meal among the rows has its picture, and no trainer', () => {
  const extraData = { id: 'nutrition-meal-soup', name: 'Soup', imageUrl: 'soup.png' };
  expect(getDataToDisplayTopPickListItem({ contentCard: card('a'), extraData })).toEqual({
    image: 'soup.png',
    title: 'Soup',
    subTitle: '',
  });
});

// In the first row the list of two beats the single trainer and gives first names only; one
// trainer alone is shown with the full name.
test.each([
  [{ trainers: [lina, asha], trainer: asha }, 'Lina & Asha'],
  [{ trainers: [lina] }, 'Lina Corvel'],
  [{ trainer: asha }, 'Asha Verani'],
  [undefined, ''],
])('trainers of %j', (record, names) => {
  // An undefined record stays undefined, so the last row tests a card without one; the others get
  // the id that the type asks for.
  const extraData = record && { id: 7, ...record };
  expect(getTrainerNamesFromAppContentCardData({ contentCard: card('a'), extraData })).toBe(names);
});
