import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { workoutSessionFound } from '@/store/offlineData/workoutSession';
import { store } from '@/store/store';
import { loadWorkoutInProgress } from '@/workout/state/loadWorkoutInProgress';
import { useResumePrompt } from './useResumePrompt';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/workout/state/loadWorkoutInProgress');

const setParams = jest.fn();
const navigation = { isFocused: () => true, setParams } as unknown as Navigation;

function Home() {
  return useResumePrompt(navigation).isVisible && 'Resume Workout?';
}

test('on a bad connection links wait for the question only some seconds', async () => {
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
  await act(async () =>
    root.render(
      <Provider store={store}>
        <Home />
      </Provider>,
    ),
  );
  expect(setParams).toHaveBeenLastCalledWith({ isAsking: true });
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(setParams).toHaveBeenLastCalledWith({ isAsking: false });

  await act(async () => answer({ workout: { id: 1 } }));
  expect(page.textContent).toBe('Resume Workout?');
  await act(async () => root.unmount());
});
