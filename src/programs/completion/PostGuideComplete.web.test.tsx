import { act } from 'react';
import { alert } from '@/platform/alert';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { findGuidePhases } from '../api/guides';
import { storeGuides } from '../state/guides';
import type { Guide, GuidePhase, NextGuideData } from '../types';
import { PostGuideComplete } from './PostGuideComplete';

jest.mock('../api/guides');
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/VectorAnimation', () => ({ VectorAnimation: jest.fn(() => null) }));

const guide = { id: 20, name: 'Stronger Still' } as Guide;
const wanted = { id: 1, difficulty: 'BEGINNER', workout_frequency: 'FOUR_TIMES_PER_WEEK' };
const phases = [wanted, { ...wanted, id: 2, difficulty: 'ADVANCED' }] as GuidePhase[];
const nextGuideData: Partial<NextGuideData> = {
  next_guide: guide.name,
  next_guide_id: guide.id,
  next_difficulty: 'BEGINNER',
  next_frequency: 'four_times_per_week',
};

/** Each animation comes to its end. */
const celebrate = () =>
  act(() => {
    for (const [{ onFinish }] of jest.mocked(VectorAnimation).mock.calls) onFinish?.();
  });
const press = (page: HTMLElement, name: string) =>
  act(async () =>
    [...page.querySelectorAll<HTMLElement>('[role=button]')]
      .find(({ textContent }) => textContent === name)
      ?.click(),
  );

test('a quick press waits for the phases of the next program, and opens those that she gets', async () => {
  store.dispatch(storeGuides([guide]));
  let answer = (_phases: GuidePhase[]) => {};
  const request = new Promise<GuidePhase[]>((resolve) => {
    answer = resolve;
  });
  jest.mocked(findGuidePhases).mockReturnValue(() => request);
  const { page, navigation } = await showScreen(PostGuideComplete, { nextGuideData });
  expect(page.querySelector('[role=button]')).toBeNull();
  celebrate();

  await press(page, 'Dashboard');
  expect(navigation.navigate).not.toHaveBeenCalled();
  await act(async () => answer(phases));
  expect(navigation.push.mock.calls).toEqual([
    [
      'GuideOverview',
      {
        explore: false,
        guide,
        phases: [wanted],
        difficulty: 'BEGINNER',
        frequency: 'four_times_per_week',
      },
    ],
  ]);
});

test('a next program whose phases differ in frequency opens with all of them', async () => {
  const growing = { ...guide, is_multiple_frequency: true };
  act(() => void store.dispatch(storeGuides([growing])));
  const grown = { ...wanted, id: 3, workout_frequency: 'FIVE_TIMES_PER_WEEK' } as GuidePhase;
  jest.mocked(findGuidePhases).mockReturnValue(async () => [wanted as GuidePhase, grown]);
  const { page, navigation } = await showScreen(PostGuideComplete, { nextGuideData });
  celebrate();
  await press(page, 'Dashboard');
  expect(navigation.push.mock.calls).toMatchObject([
    ['GuideOverview', { phases: [wanted, grown] }],
  ]);
  act(() => void store.dispatch(storeGuides([guide])));
});

test.each([
  ['no program follows', {}],
  ['the next program is not offered that way', { ...nextGuideData, next_difficulty: 'EXPERT' }],
  ['the next program is unknown', { ...nextGuideData, next_guide_id: 99 }],
])('the way leads home where %s', async (_when, given) => {
  jest.mocked(findGuidePhases).mockReturnValue(async () => phases);
  const { page, navigation } = await showScreen(PostGuideComplete, { nextGuideData: given });
  celebrate();
  await press(page, 'Dashboard');
  expect(navigation.navigate.mock.calls).toEqual([['Dashboard']]);
  expect(navigation.push).not.toHaveBeenCalled();
});

test.each(['is_pre_natal', 'is_post_natal'])(
  'a program that %s opens at its page, which asks for her consent',
  async (time) => {
    const gentle = { ...guide, [time]: true };
    act(() => void store.dispatch(storeGuides([gentle])));
    jest.mocked(findGuidePhases).mockReturnValue(async () => phases);
    const { page, navigation } = await showScreen(PostGuideComplete, { nextGuideData });
    celebrate();
    await press(page, 'Dashboard');
    expect(navigation.push.mock.calls).toEqual([
      ['ChooseProgram', { guide: gentle, changePlan: true }],
    ]);
  },
);

test('a next program that cannot be loaded is said, and she stays', async () => {
  act(() => void store.dispatch(storeGuides([guide])));
  jest.mocked(findGuidePhases).mockReturnValue(async () => []);
  const { page, navigation } = await showScreen(PostGuideComplete, { nextGuideData });
  celebrate();
  await press(page, 'Dashboard');
  expect(alert).toHaveBeenCalledWith('Error', 'Unable to retrieve program');
  expect(navigation.navigate).not.toHaveBeenCalled();
});
