import { TrackingServices } from '@/services/customerData/TrackingServices';
import { lastMove } from '@/shell/navigation/lastMove';
import { handleRootNavigationStateChange } from './screenViews';
import type { State } from './shownRoute';

const stack = (...names: string[]): State => ({
  routes: names.map((name, place) => ({ name, key: `${name}-${place}` })),
});
const inTab = (tab: string, state: State): State => ({ routes: [{ name: tab, state }] });

test('each new screen is reported with the one before; tidying up is not', () => {
  const reports: unknown[] = [];
  jest
    .spyOn(TrackingServices.Mparticle, 'logScreenEventOnNavigationStateChanged')
    .mockImplementation(async (name, { route } = {}) => void reports.push(`${route} > ${name}`));
  const change = (state: State, move?: 'open' | 'quiet') => {
    if (move) lastMove.set(move);
    handleRootNavigationStateChange(state);
    return reports.splice(0);
  };

  expect(change(stack('First'))).toEqual([]);
  const params = { screen: 'Main', params: { screen: 'Dashboard' } };
  expect(change({ routes: [{ name: 'App', params }] }, 'open')).toEqual(['First > Dashboard']);
  expect(change(inTab('App', stack('Dashboard')))).toEqual([]);
  expect(change(inTab('App', stack('Dashboard', 'Planner')), 'open')).toEqual([
    'Dashboard > Planner',
  ]);
  expect(change(inTab('App', stack('Dashboard')))).toEqual(['Planner > Dashboard']);
  expect(change(inTab('App', stack('Main', 'Planner')), 'quiet')).toEqual([]);
});
