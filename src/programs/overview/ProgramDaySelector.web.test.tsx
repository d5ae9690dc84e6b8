import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { ProgramDaySelector } from './ProgramDaySelector';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a day that has passed while the sheet was open begins no program', () => {
  jest.useFakeTimers({ now: new Date('2026-12-27T23:58:00') });
  const page = document.createElement('div');
  const onJoinClick = jest.fn();
  act(() =>
    createRoot(page).render(
      <ProgramDaySelector onCloseClick={() => {}} onJoinClick={onJoinClick} />,
    ),
  );
  const join = (day: number) => {
    act(() => page.querySelector<HTMLElement>(`[data-testid="${day}"]`)?.click());
    const buttons = [...page.querySelectorAll<HTMLElement>('[role=button]')];
    act(() => buttons.find(({ textContent }) => textContent === 'Join the program')?.click());
  };

  jest.setSystemTime(new Date('2026-12-28T00:03:00'));
  join(27);
  expect(onJoinClick).not.toHaveBeenCalled();
  expect(page.textContent).toContain('28th December - 4th January');
  join(28);
  expect(onJoinClick.mock.calls).toEqual([['2026-12-28']]);
});
