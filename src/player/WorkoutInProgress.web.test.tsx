import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { storeActiveWorkout } from '@/workout/state/activeWorkout';
import { aWorkout, timed } from './testing/aWorkout';
import { TestHost } from './testing/TestHost';
import { WorkoutInProgress } from './WorkoutInProgress';

const drawn = { cards: 0, videos: 0 };

jest.mock('@/platform/window', () => ({ startWindow: { width: 390, height: 844 } }));
jest.mock('@/platform/LoopingVideo', () => ({
  LoopingVideo: () => {
    drawn.videos += 1;
    return null;
  },
}));
jest.mock('./cards/exercise/ExerciseCard', () => {
  const { memo } = jest.requireActual('react');
  const { ExerciseCard } = jest.requireActual('./cards/exercise/ExerciseCard');
  return {
    ExerciseCard: memo((props: object) => {
      drawn.cards += 1;
      return ExerciseCard.type(props);
    }),
  };
});

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a set counts down without drawing its card, and nothing is left when the player closes', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  const workout = aWorkout(timed('A', { time: 90 }), timed('B'));
  for (const { exercise } of workout.exercises) exercise.video = 'move.mp4';
  const { props, ports } = new TestHost(workout);
  store.dispatch(storeActiveWorkout(workout));
  const followers = new Set<() => void>();
  const { subscribe } = store;
  jest.spyOn(store, 'subscribe').mockImplementation((follower) => {
    const stop = subscribe(follower);
    followers.add(follower);
    return () => {
      followers.delete(follower);
      stop();
    };
  });
  const page = document.createElement('div');
  const root = createRoot(page);
  const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

  await act(async () =>
    root.render(
      <Provider store={store}>
        <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
          <WorkoutInProgress
            {...props}
            {...ports.host}
            showCountDown
            navigation={{} as never}
            trackWorkoutEvents={() => {}}
          />
        </SafeAreaInsetsContext>
      </Provider>,
    ),
  );
  await pass(8000);
  expect(page.textContent).toContain('01:27');
  expect(drawn.videos).toBeGreaterThan(0);
  Object.assign(drawn, { cards: 0, videos: 0 });
  await pass(60_000);
  expect(page.textContent).toContain('00:27');
  expect(drawn).toEqual({ cards: 0, videos: 0 });

  await act(async () => root.unmount());
  await pass(500);
  expect(jest.getTimerCount()).toBe(0);
  expect(followers.size).toBe(0);
});
