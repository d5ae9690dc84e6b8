import { act, type ReactElement } from 'react';
import { RowPicture } from '@/components/rows/RowPicture';
import { range } from '@/helpers/lists';
import { showScreen } from '@/testing/showScreen';
import { findGuideWorkouts, getCompletedWorkoutsForGuide } from '../api/guideWorkouts';
import type { Guide, GuidePhase, GuideWorkout } from '../types';
import { GuideOverview } from './GuideOverview';

jest.mock('../api/guideWorkouts');
jest.mock('@/components/rows/RowPicture', () => ({ RowPicture: jest.fn(() => null) }));
// Draws all of a list at once, as it is on the screen after she has scrolled through it.
jest.mock('@/components/overview/ParallaxOverviewList', () => ({
  ParallaxOverviewList: ({
    listData,
    renderFlatlistItem,
  }: {
    listData: { id: number }[];
    renderFlatlistItem: (row: { item: object }) => ReactElement;
  }) => listData.map((item) => <div key={item.id}>{renderFlatlistItem({ item })}</div>),
}));

test.each([
  ['by any other way', {}, true],
  ['after her consent', { hasAgreed: true }, false],
])(
  'a program that needs her consent leads to its page first: %s',
  async (_way, params, isAsked) => {
    jest.mocked(findGuideWorkouts).mockReturnValue(async () => []);
    const guide = { id: 8, is_post_natal: true, trainer: {} } as Guide;
    const given = { guide, upgrade: true, ...params };
    const { navigation } = await showScreen(GuideOverview, given);
    expect(navigation.replace.mock.calls).toEqual(isAsked ? [['ChooseProgram', given]] : []);
  },
);

test('another first workout draws only the rows whose mark changes, in a program of any length', async () => {
  const workouts = range(60 * 5).map((id) => {
    const week = Math.floor(id / 5) + 1;
    const parent = { id: week, name: `Week ${week}`, order: week, phaseId: 1 };
    return { id, name: `Workout ${id}`, parent } as GuideWorkout;
  });
  jest.mocked(findGuideWorkouts).mockReturnValue(async () => workouts);
  jest.mocked(getCompletedWorkoutsForGuide).mockResolvedValue({ data: null });
  const guide = { id: 7, name: 'A Year and More', trainer: {} } as Guide;
  const { page } = await showScreen(GuideOverview, { guide, phases: [{ id: 1 } as GuidePhase] });

  const drawn = jest.mocked(RowPicture);
  const rows = [...page.querySelectorAll<HTMLElement>('[role=radio]')];
  expect(rows).toHaveLength(300);
  for (const row of [151, 299]) {
    drawn.mockClear();
    act(() => rows[row]?.click());
    expect(drawn).toHaveBeenCalledTimes(2);
  }
});
