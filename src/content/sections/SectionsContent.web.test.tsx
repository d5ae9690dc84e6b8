import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { storePlannedChallenges } from '@/programs/state/guides';
import type { GuideChallenge } from '@/programs/types';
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

test('twenty challenges that are only named ask once for all of them, and those that are gone disappear', async () => {
  const fetched = jest.spyOn(api, 'fetch').mockResolvedValue([null, { data: challenges }] as never);
  const page = document.createElement('div');
  await act(async () =>
    createRoot(page).render(
      <Provider store={store}>
        <SectionsContent
          navigation={{} as Navigation}
          sections={[
            section({ title: 'Challenges', items: items.slice(0, 10) }),
            section({ title: 'More of them', items: items.slice(10) }),
            section({ title: 'Over', isEnabled: false }),
            section({ title: 'Of a later version', type: 'quiz' as never }),
          ]}
        />
      </Provider>,
    ),
  );
  expect(page.querySelectorAll('[role=progressbar]')).toHaveLength(20);
  await act(async () => jest.advanceTimersByTimeAsync(2000));
  expect(fetched.mock.calls).toEqual([['/workouts/guide-challenges/']]);
  expect(page.textContent).toBe('ChallengesCore ClubSweat & SmileMore of them');

  act(() => {
    store.dispatch(storePlannedChallenges([]));
  });
  await act(async () => jest.advanceTimersByTimeAsync(2000));
  expect(fetched).toHaveBeenCalledTimes(1);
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
  const page = document.createElement('div');
  await act(async () =>
    createRoot(page).render(
      <Provider store={store}>
        <SectionsContent
          navigation={{} as Navigation}
          sections={[section({ appearance: 'featured-carousel', items: [meal] })]}
        />
      </Provider>,
    ),
  );
  const heart = page.querySelector<HTMLElement>('[aria-label="Add to favourites"]');
  await act(async () => heart?.click());
  expect(store.getState().nutrition.favouriteMeals).toEqual([{ ...meal, isFavourite: true }]);
});
