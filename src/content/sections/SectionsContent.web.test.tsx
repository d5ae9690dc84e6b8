import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { storePlannedChallenges } from '@/programs/state/guides';
import { storeTrainers } from '@/programs/state/people';
import type { GuideChallenge, Trainer } from '@/programs/types';
import { api, fitnessApi } from '@/services/api/clients';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import type { ContentItem, ContentSection } from '../types';
import { SectionsContent } from './SectionsContent';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

const challenges = [
  { id: 0, name: 'Core Club' },
  { id: 1, name: 'Sweat & Smile' },
] as GuideChallenge[];

const items: ContentItem[] = Array.from({ length: 20 }, (_, id) => ({
  isEnabled: true,
  type: 'django-content-item',
  djangoItem: { djangoItemType: 'GuideChallenge', djangoItemId: String(id) },
}));
const section = (more: ContentSection): ContentSection => ({
  type: 'workout-tab-v2-content-list-section',
  appearance: 'regular-list',
  isEnabled: true,
  ...more,
});

async function draw(sections: ContentSection[], navigation = {}) {
  const page = document.createElement('div');
  const root = createRoot(page);
  const show = (shown: ContentSection[]) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <SectionsContent navigation={navigation as Navigation} sections={shown} />
        </Provider>,
      ),
    );
  await show(sections);
  return { page, show };
}
const later = () => act(async () => jest.advanceTimersByTimeAsync(2000));

const lina = { id: 3, first_name: 'Lina', last_name: 'Corvel' } as Trainer;
beforeEach(() => act(async () => void store.dispatch(storeTrainers([lina]))));

test('twenty challenges that are only named ask once for all of them, and those that are gone disappear', async () => {
  const fetched = jest.spyOn(api, 'fetch').mockResolvedValue([null, { data: challenges }] as never);
  const { page } = await draw([
    section({ title: 'Challenges', items: items.slice(0, 10) }),
    section({ title: 'More of them', items: items.slice(10) }),
    section({ title: 'Over', isEnabled: false }),
    section({ title: 'Of a later version', type: 'quiz' as never }),
    section({ title: 'Of every object', type: 'constructor' as never }),
  ]);
  expect(page.querySelectorAll('[role=progressbar]')).toHaveLength(20);
  await later();
  expect(fetched.mock.calls.map(([path]) => path)).toEqual(['/workouts/guide-challenges/']);
  // The second section has nothing left to show.
  expect(page.textContent).toBe('ChallengesCore ClubSweat & Smile');

  act(() => {
    store.dispatch(storePlannedChallenges([]));
  });
  await later();
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(page.textContent).toBe('');
  expect(page.querySelector('[role=progressbar]')).toBeNull();
});

test('as long as the challenges do not come their places wait', async () => {
  const fetched = jest.spyOn(api, 'fetch').mockResolvedValue([new Error(), null] as never);
  const first = section({ items: items.slice(0, 1) });
  const { page, show } = await draw([first]);
  await later();
  expect(page.querySelectorAll('[role=progressbar]')).toHaveLength(1);

  fetched.mockResolvedValue([null, { data: challenges }] as never);
  await show([first, section({ items: items.slice(1) })]);
  await later();
  expect(page.textContent).toBe('Core ClubSweat & Smile');
});

test('what leads to a trainer opens her page, wherever it stands', async () => {
  const clickAction = { type: 'actions-open-trainer-screen', trainerId: 3 } as const;
  const navigate = jest.fn();
  const { page } = await draw(
    [
      section({ type: 'workout-tab-v2-single-item-block-section', clickAction }),
      section({ title: 'Lina', items: [], viewAll: { isEnabled: true, clickAction } }),
    ],
    { navigate },
  );
  for (const link of page.querySelectorAll<HTMLElement>('[role=link]')) link.click();
  expect(navigate.mock.calls.map(([screen]) => screen)).toEqual(
    Array(2).fill('TrainerOverviewScreen'),
  );
});

test('the heart on a meal keeps the meal, and nothing of its card', async () => {
  const taken = { data: { Nutrition: { favouriteMeal: { success: true } } } };
  jest.spyOn(fitnessApi, 'fetch').mockResolvedValue([null, { data: taken }] as never);
  const meal = {
    id: 'curry',
    name: 'Curry',
    isFavourite: false,
    dietType: { id: '1', type: 'VEGAN' },
    calorieRange: { id: '2', from: 400, to: 500 },
  } as ContentItem;
  const { page } = await draw([section({ appearance: 'featured-carousel', items: [meal] })]);
  const heart = page.querySelector<HTMLElement>('[aria-label="Add to favourites"]');
  // An iPhone would not find it in there.
  expect(heart?.closest('[role=link]')).toBeNull();
  await act(async () => heart?.click());
  expect(store.getState().nutrition.favouriteMeals).toEqual([{ ...meal, isFavourite: true }]);
});

test('a favourite meal that stands in two sections is stored once', async () => {
  const soup = { id: 'soup', isFavourite: true, dietType: {}, calorieRange: {} } as ContentItem;
  await draw([section({ items: [soup] }), section({ items: [soup, soup] })]);
  const { favouriteMeals = [] } = store.getState().nutrition;
  expect(favouriteMeals.filter(({ id }) => id === 'soup')).toHaveLength(1);
});
