import { act } from 'react';
import { alert } from '@/platform/alert';
import type { VideoPlayerProps } from '@/platform/VideoPlayerProps';
import { handOver, takeOver } from '@/shell/navigation/handOver';
import { showScreen } from '@/testing/showScreen';
import type { WorkoutCompleteParams } from '@/workout/openWorkoutComplete';
import { finishWorkout } from '@/workout/sync/completions';
import type { UserWorkout, Workout } from '@/workout/types';
import { FullScreenVideo, type FullScreenVideoParams } from './FullScreenVideo';

let mockVideo: VideoPlayerProps;
jest.mock('@/platform/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    mockVideo = props;
    return null;
  },
}));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/workout/sync/completions', () => ({ finishWorkout: jest.fn() }));
jest.useFakeTimers();

const workout = { id: 2501, name: 'Cardio Party', workout_length: { min: 20, max: 30 } } as Workout;
const competition = {
  onDemandWorkout: { ...workout, workout_colour: 'COMPETITION_CHALLENGE' },
  userWorkout: { id: 7 } as UserWorkout,
};

async function open(params: Partial<FullScreenVideoParams> = { onDemandWorkout: workout }) {
  jest.mocked(alert).mockClear();
  const told: unknown[][] = [];
  const tell = handOver((...event: unknown[]) => {
    told.push(event);
  });
  const { page, navigation } = await showScreen(FullScreenVideo, {
    uri: 'https://e.com/a.mp4',
    trackWorkoutEvents: tell,
    trackFullScreenVideoEvents: tell,
    ...params,
  });
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  return {
    navigation,
    told,
    wait,
    close: () => act(() => page.querySelector<HTMLElement>('[aria-label=Close]')?.click()),
    end: () => act(async () => mockVideo.onEnd?.()),
    watch: (seconds: number, duration = 100) => {
      mockVideo.onLoad?.({ duration });
      mockVideo.onProgress?.(seconds);
    },
    answer: async (text: string) => {
      const buttons = jest.mocked(alert).mock.lastCall?.[2];
      await act(async () => buttons?.find((button) => button.text === text)?.onPress?.());
      await wait(100);
    },
    completed: () => {
      const [[route, params] = []] = navigation.navigate.mock.calls;
      expect(route).toBe('WorkoutComplete');
      return takeOver((params as WorkoutCompleteParams).finished);
    },
  };
}

test.each([
  ['half of a workout', 50, 100, {}, true],
  ['less than half', 49, 100, {}, false],
  ['a workout of unknown length', 50, 0, {}, false],
  ['a video that is no workout', 90, 100, { onDemandWorkout: undefined }, false],
])('leaving after %s', async (_what, seconds, duration, params, isAsked) => {
  const { watch, close, navigation } = await open({ onDemandWorkout: workout, ...params });
  watch(seconds, duration);
  close();
  expect(alert).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  expect(navigation.pop).toHaveBeenCalledTimes(isAsked ? 0 : 1);
});

test('the video stands while she is asked, and "No" leaves it', async () => {
  const { watch, close, answer, navigation, told } = await open();
  watch(80);
  close();
  expect(mockVideo.paused).toBe(true);
  await answer('No');
  expect(navigation.pop).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).not.toHaveBeenCalled();
  expect(told).toEqual([
    ['On Demand Workout Left', { 'Workout Length': '20-30 mins', 'Live Workout': true }],
    ['Workout Left'],
  ]);
});

test.each([
  ['On Quit', 'when she says so'],
  ['Workout Complete', 'when the video ends'],
])('a workout is completed once: %s %s', async (how) => {
  const { watch, close, answer, end, navigation, told, completed } = await open();
  watch(80);
  if (how === 'On Quit') {
    close();
    await answer('Yes');
  }
  await end();
  await end();
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  expect(completed()).toMatchObject({ workout, skipCompletionTracking: false });
  expect(told.at(-1)).toEqual(['Workout Complete', { 'Manually Marked As Complete': how }]);
});

test('a workout of a competition leads back to it, or waits for the server', async () => {
  const finish = jest.mocked(finishWorkout);
  finish.mockReturnValueOnce(async () => ({ id: 7 }));
  const accepted = await open({ ...competition, routeOrigin: 'Planner' });
  const reset = jest.fn();
  Object.assign(accepted.navigation, { reset });
  await accepted.end();
  expect(reset).not.toHaveBeenCalled();
  await accepted.wait(3000);
  expect(reset.mock.lastCall[0].at(-1).params).toEqual({ animateWorkoutIdOnMount: 2501 });
  expect(accepted.navigation.navigate).not.toHaveBeenCalled();

  finish.mockReturnValueOnce(async () => undefined);
  const waiting = await open(competition);
  await waiting.end();
  expect(waiting.completed()).toMatchObject({ skipCompletionTracking: true });
});
