import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { storeGuides } from '../state/guides';
import type { Guide } from '../types';
import { ChooseFrequency } from './ChooseFrequency';

const guide = (id: number, difficulty_mapping: Guide['difficulty_mapping']) =>
  ({ id, difficulty_mapping }) as Guide;

beforeAll(() => {
  store.dispatch(
    storeGuides([
      guide(1, { ADVANCED: ['four_times_per_week', 'five_times_per_week'] }),
      guide(2, { ALL_LEVELS: ['three_times_per_week', 'four_times_per_week'] }),
      guide(3, { EXPERT: ['five_times_per_week'], BEGINNER_INTERMEDIATE: null }),
      guide(4, { OPEN_LEVEL: ['three_times_per_week'], ADVANCED: ['four_times_per_week'] }),
      guide(5, { ALL_LEVELS: ['four_times_per_week'], BEGINNER: ['three_times_per_week'] }),
    ]),
  );
});

test.each([
  ['Advanced', '5 times a week', 1, { difficulty: 'ADVANCED', frequency: 'five_times_per_week' }],
  ['Advanced', '3 times a week', 1, undefined],
  ['Expert Level', '5 times a week', 1, undefined],
  ['Expert Level', '5 times a week', 3, { difficulty: 'EXPERT', frequency: 'five_times_per_week' }],
  [
    'Beginner',
    '3 times a week',
    2,
    { difficulty: 'ALL_LEVELS', frequency: 'three_times_per_week' },
  ],
  ['Beginner', '3 times a week', 5, { difficulty: 'BEGINNER', frequency: 'three_times_per_week' }],
])('%s, %s leads on only where program %i offers it', async (level, often, id, choice) => {
  const { page, navigation } = await showScreen(ChooseFrequency, { selectedPlan: id });
  for (const name of [level, often, 'Choose']) {
    const button = [...page.querySelectorAll<HTMLElement>('[role=button]')].find(
      ({ textContent }) => textContent?.startsWith(name),
    );
    act(() => button?.click());
  }
  const [opened] = navigation.navigate.mock.calls;
  expect(opened?.[1]).toEqual(choice && expect.objectContaining(choice));
});

test('a program that is offered otherwise opens at its page', async () => {
  const { navigation } = await showScreen(ChooseFrequency, { selectedPlan: 4, changePlan: true });
  expect(navigation.replace.mock.calls).toEqual([
    ['ChooseProgram', { guide: { id: 4 }, changePlan: true }],
  ]);
});
