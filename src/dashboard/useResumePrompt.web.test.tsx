import { NavigationContext } from '@react-navigation/native';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { workoutSessionFound } from '@/store/offlineData/workoutSession';
import { store } from '@/store/store';
import { loadWorkoutInProgress } from '@/workout/state/loadWorkoutInProgress';
import { clearWorkoutInProgress } from '@/workout/state/workoutInProgress';
import { useResumePrompt } from './useResumePrompt';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/workout/state/loadWorkoutInProgress');

let isOnTop = true;
const moves = new Set<() => void>();
const setParams = jest.fn();
const navigation = {
  isFocused: () => isOnTop,
  addListener: (_event: string, onMove: () => void) => {
    moves.add(onMove);
    return () => moves.delete(onMove);
  },
  setParams,
} as unknown as Navigation;

function Home() {
  return useResumePrompt(navigation).isVisible && 'Resume Workout?';
}

test('links wait for the question only some seconds, and only while she is on the home screen', async () => {
  jest.useFakeTimers();
  let answer = (_found: object) => {};
  jest.mocked(loadWorkoutInProgress).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve as typeof answer;
    }),
  );
  store.dispatch(workoutSessionFound({ sessionId: 'a', workoutId: 1, workoutName: 'A' }, true));
  const page = document.createElement('div');
  const root = createRoot(page);
  const home = () => [page.textContent, setParams.mock.lastCall?.[0].isAsking];
  const turn = (isHome: boolean) =>
    act(async () => {
      isOnTop = isHome;
      for (const onMove of moves) onMove();
    });

  await act(async () =>
    root.render(
      <Provider store={store}>
        <NavigationContext value={navigation as never}>
          <Home />
        </NavigationContext>
      </Provider>,
    ),
  );
  expect(home()).toEqual(['', true]);
  await turn(false);
  expect(home()).toEqual(['', false]);
  await turn(true);
  expect(home()).toEqual(['', true]);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(home()).toEqual(['', false]);

  await turn(false);
  await act(async () => answer({ workout: { id: 1 } }));
  expect(home()).toEqual(['', false]);
  await turn(true);
  expect(home()).toEqual(['Resume Workout?', true]);

  // Another workout that she opens ends this one.
  await act(async () => store.dispatch(clearWorkoutInProgress()));
  expect(home()).toEqual(['', false]);
  await act(async () => root.unmount());
});
