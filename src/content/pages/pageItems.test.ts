import type { ContentItem } from '../types';
import { pageItems } from './pageItems';

const workout = (id: string, is_home_workout?: boolean): ContentItem => ({
  id,
  isEnabled: false,
  type: 'django-content-item',
  djangoItem: { djangoItemType: 'StandardWorkout', djangoItemData: { id: 1, is_home_workout } },
});
const items = [
  workout('squats', true),
  workout('barbell', false),
  { id: 'named', type: 'django-content-item', djangoItem: { djangoItemId: '7' } },
  { id: 'own', type: 'custom-content-item' },
  { id: 'soup', dietType: { id: 'vegan' } },
] as ContentItem[];

test.each([
  ['everything', false, ['squats', 'barbell', 'named', 'own', 'soup'], 4],
  ['what can be done at home', true, ['squats'], 1],
])('a page lists %s', (_what, isHomeOnly, ids, workouts) => {
  const page = pageItems(items, isHomeOnly);
  expect(page.shown.map(({ id }) => id)).toEqual(ids);
  expect(page.shown.every(({ isEnabled }) => isEnabled)).toBe(true);
  expect(page).toMatchObject({ workouts, recipes: 1 });
});
