import { act } from 'react';
import { showScreen } from '@/testing/showScreen.web';
import { WorkoutCompletionFlow } from '@/workout/enums';
import { GroupCompleteOverlay } from './GroupCompleteOverlay';

// Without a height it would slide in no time.
jest.mock('@/platform/window', () => ({ startWindow: { width: 390, height: 844 } }));
jest.useFakeTimers();

test.each([
  ['a circuit makes way by itself', { completionFlow: WorkoutCompletionFlow.CIRCUIT }, 2700],
  [
    'a competition stays until its player has left',
    {
      completionFlow: WorkoutCompletionFlow.COMPETITION_CHALLENGE,
      completeWorkoutOnOverlayAnimationEnd: true,
    },
    2000,
  ],
  ['the last one stays until it is closed', { completedLastChallengeWorkout: true }, null],
])('%s', async (_what, props, endsAfter) => {
  const onEnd = jest.fn();
  const overlay = { overlayGroupTitle: '', onOverlayAnimationCompleted: onEnd, ...props };
  const { leave } = await showScreen(
    () => <GroupCompleteOverlay isVisible {...overlay} />,
    undefined,
  );
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  await wait((endsAfter ?? 60_000) - 50);
  expect(onEnd).not.toHaveBeenCalled();
  await wait(200);
  expect(onEnd).toHaveBeenCalledTimes(endsAfter ? 1 : 0);
  leave();
});
