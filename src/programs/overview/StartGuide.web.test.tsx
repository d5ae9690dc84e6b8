import { act } from 'react';
import { showScreen } from '@/testing/showScreen.web';
import { startGuide } from '../api/userGuide';
import type { FirstWorkout } from '../rules/firstWorkout';
import type { Guide } from '../types';
import { StartGuide } from './StartGuide';

jest.mock('../api/userGuide');

test('a day that passes before she says yes begins no program', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-27T23:58:00') });
  jest.mocked(startGuide).mockReturnValue(async () => {});
  const first = { workout: { id: 1, parent: { phaseId: 1 } }, day: 1 } as FirstWorkout;
  const guide = { id: 7, name: 'Everywhere Fit' } as Guide;
  const { page, leave } = await showScreen<'GuideOverview'>(
    ({ navigation }) => (
      <StartGuide
        navigation={navigation}
        guide={guide}
        phases={[]}
        first={first}
        params={{}}
        onClose={() => {}}
      />
    ),
    { guide },
  );
  document.body.append(page);
  const press = (id: string) =>
    act(async () => document.querySelector<HTMLElement>(`[data-testid="${id}"]`)?.click());
  const choose = async (day: string) => {
    await press(day);
    const buttons = [...page.querySelectorAll<HTMLElement>('[role=button]')];
    await act(async () => buttons.find(({ textContent }) => textContent === 'Continue')?.click());
  };

  await choose('27');
  jest.setSystemTime(new Date('2026-12-28T00:03:00'));
  await press('yesBtn');
  expect(startGuide).not.toHaveBeenCalled();
  await choose('28');
  await press('yesBtn');
  expect(startGuide).toHaveBeenCalledWith(
    guide,
    expect.objectContaining({ start_date: '2026-12-28' }),
  );
  leave();
});
