/*
 * Checks on a faked clock that `useNow` moves on at midnight without any visit.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { dayText } from '@/helpers/dates';
import { useNow } from './useNow';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
afterEach(() => jest.useRealTimers());

const Today = () => dayText(useNow());

test('a screen that stays open overnight goes by the new day', () => {
  jest.useFakeTimers({ now: new Date('2025-03-01T23:58') });
  const page = document.createElement('div');
  act(() => createRoot(page).render(<Today />));
  expect(page.textContent).toBe('2025-03-01');
  // From 23:58 to 00:03, past the timer that was set for two minutes ahead.
  act(() => jest.advanceTimersByTime(5 * 60_000));
  expect(page.textContent).toBe('2025-03-02');
});
