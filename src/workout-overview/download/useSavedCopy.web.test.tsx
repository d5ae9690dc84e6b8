import { act } from 'react';
import { alert } from '@/platform/alert';
import { tokenStore } from '@/services/api/tokenStore';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { showScreen } from '@/testing/showScreen.web';
import { saveWorkout } from './saveWorkout';
import { useSavedCopy } from './useSavedCopy';

jest.mock('@/platform/alert');
jest.mock('./saveWorkout');

const workout = { id: 2001 };
let copy: ReturnType<typeof useSavedCopy>;

function Overview({ navigation }: ScreenProps<'WorkoutOverview'>) {
  copy = useSavedCopy({
    navigation,
    params: { workout },
    overview: { workout },
    completion: { isDone: false },
    tracking: { context: { trackStandardWorkoutEvent: () => {} }, trackWorkoutEvents: () => {} },
  } as unknown as Parameters<typeof useSavedCopy>[0]);
  return null;
}

/** Agrees to the download, and gives what she is told then. */
async function download(whileItRuns = () => {}) {
  jest.mocked(saveWorkout).mockReturnValue(async () => {
    whileItRuns();
    return false;
  });
  const { leave } = await showScreen(Overview, { workout });
  copy.askToSave();
  const [, agree] = jest.mocked(alert).mock.lastCall?.[2] ?? [];
  jest.mocked(alert).mockClear();
  await act(async () => agree?.onPress?.());
  leave();
  return jest.mocked(alert).mock.calls.map(([title]) => title);
}

test('a download that fails is told, but to nobody after a log-out', async () => {
  expect(await download()).toEqual(['Error']);
  expect(await download(() => tokenStore.endSession([]))).toEqual([]);
});
