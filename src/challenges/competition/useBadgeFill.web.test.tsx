import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { storeCompetitionWorkouts } from '../state/competitionChallenge';
import type { CompetitionWorkoutEntry } from '../types';
import { useBadgeFill } from './useBadgeFill';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/components/hooks/useScreenFocus', () => ({ useScreenFocus: () => true }));

const Badge = ({ isRunning, registration }: { isRunning: boolean; registration?: number }) =>
  useBadgeFill(isRunning, { id: 1 }, registration);

test('a badge fills only with the workouts of its own running competition', async () => {
  const done = { id: 5, completed: true } as CompetitionWorkoutEntry;
  store.dispatch(storeCompetitionWorkouts([{ id: 1, groupName: 'A', rowData: [done] }]));
  const place = document.createElement('div');
  const root = createRoot(place);
  const fillOf = async (isRunning: boolean, registration?: number) => {
    await act(async () =>
      root.render(
        <Provider store={store}>
          <Badge isRunning={isRunning} registration={registration} />
        </Provider>,
      ),
    );
    return [place.textContent, store.getState().competitionChallenge.finalWorkoutId];
  };
  expect(await fillOf(true)).toEqual(['0', null]);
  expect(await fillOf(false, 801)).toEqual(['0', null]);
  expect(await fillOf(true, 801)).toEqual(['1', 5]);
  await act(async () => root.unmount());
});
