/*
 * Moves a mocked clock to check how long a chosen day outlasts today.
 */
import { act } from 'react';
import { showScreen } from '@/testing/showScreen';
import { useShownWeek } from './useShownWeek';

let week: ReturnType<typeof useShownWeek>;
function Plan() {
  // Not activated, so the hook asks for no week.
  week = useShownWeek(false);
  return null;
}

test('a day that she has chosen stays until the next morning', async () => {
  const { leave } = await showScreen(Plan, undefined);
  const comeBack = (moment: string) => {
    // The clock moves before the event, so that a render caused by it reads the new time.
    jest.spyOn(Date, 'now').mockReturnValue(Date.parse(moment));
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    return week.selectedDay;
  };
  act(() => week.selectDay('2026-12-30'));
  expect(comeBack('2026-12-25T23:00')).toBe('2026-12-30');
  expect(comeBack('2026-12-26T07:00')).toBe('2026-12-26');
  leave();
});
