import { act } from 'react';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { getNextGuideData } from '@/workout/api/nextGuide';
import { finishWorkout } from '@/workout/sync/completions';
import { usePlannedWorkout } from './usePlannedWorkout';

jest.mock('@/workout/api/nextGuide');
jest.mock('@/workout/sync/completions');

const workout = { id: 2001 };
let planned: ReturnType<typeof usePlannedWorkout>;

function Overview({ navigation }: ScreenProps<'WorkoutOverview'>) {
  planned = usePlannedWorkout({
    navigation,
    overview: { workout, userWorkout: { id: 70, workout }, getAllExercisesIds: () => [101] },
    completion: { set: () => {} },
    tracking: { trackWorkoutEvents: () => {} },
  } as unknown as Parameters<typeof usePlannedWorkout>[0]);
  return null;
}

test.each([
  ['any workout stays on show', false, []],
  ['the last one of her program leads to what can follow', true, ['Dashboard', 12]],
])('marked as complete, %s', async (_what, is_last_workout, expected) => {
  jest.mocked(finishWorkout).mockReturnValue(async () => ({ is_last_workout }));
  jest.mocked(getNextGuideData).mockResolvedValue({ is_last_workout: true, next_guide_id: 12 });
  const { navigation, leave } = await showScreen(Overview, { workout });
  const happened: unknown[] = [];
  navigation.navigate.mockImplementation((name) => happened.push(name));
  const stop = store.subscribe(() => {
    const { next_guide_id } = store.getState().userGuide.nextGuideData;
    if (next_guide_id) happened.push(next_guide_id);
  });

  await act(() => planned.markComplete(new Date()));
  expect(happened).toEqual(expected);
  stop();
  leave();
});
