import { activeRoute, type Route, type State } from './findRoute';
import { openRoute, replaceHistory, replaceRoute } from './moves';

const tree = {
  AppStack: {
    First: null,
    App: {
      Main: { Dashboard: { Dashboard: null }, Nutrition: { Nutrition: null, Meal: 'meal' } },
      Profile: null,
      WorkoutOverview: 'workout',
      WorkoutComplete: null,
      Classes: ['category', 'trainer'],
    },
    Onboarding: { Landing: null },
  },
  WorkoutFilters: { WorkoutFilters: null, FilteredWorkouts: null, WorkoutOverview: 'workout' },
};

const on = (type: string, ...routes: Route[]): State => ({
  type,
  routes: routes.map((route) => ({ key: route.name, ...route })),
  index: type === 'tab' ? 0 : routes.length - 1,
});
const tabs = on('tab', { name: 'Dashboard' }, { name: 'Nutrition' });
const app = (...above: Route[]) => {
  const stack = on('stack', { name: 'Main', state: tabs }, ...above);
  return on('stack', { name: 'AppStack', state: on('switch', { name: 'App', state: stack }) });
};

/** What lies on what, the ids of the records behind the names; of tabs only the open one. */
function seen(state?: State): string {
  const routes = state?.type === 'tab' ? [activeRoute(state)] : (state?.routes ?? []);
  return routes
    .map((route) => {
      const [record] = Object.values(route?.params ?? {}) as { id?: number }[];
      const name = record?.id ? `${route?.name}:${record.id}` : `${route?.name}`;
      return route?.state ? `${name}(${seen(route.state)})` : name;
    })
    .join(' ');
}
const inApp = (above: string) => `AppStack(App(Main(Dashboard) ${above}))`;

const workout = (id: number | string) => ({ workout: { id } });

test('a screen that is open is returned to, with the new parameters laid over its own', () => {
  const state = app(
    { name: 'WorkoutOverview', params: { ...workout(1), offline: true } },
    { name: 'WorkoutComplete' },
  );
  const opened = openRoute(state, tree, { name: 'WorkoutOverview', params: workout('1') });
  expect(seen(opened)).toBe(inApp('WorkoutOverview:1'));
  expect(JSON.stringify(opened)).toContain('"offline":true');
});

test('another record gets a screen of its own, and the former one stays as it is', () => {
  const state = app({ name: 'WorkoutOverview', params: { ...workout(1), workoutStarted: true } });
  const opened = openRoute(state, tree, { name: 'WorkoutOverview', params: workout(2) });
  expect(seen(opened)).toBe(inApp('WorkoutOverview:1 WorkoutOverview:2'));
  const asBefore = openRoute(opened as State, tree, {
    name: 'WorkoutOverview',
    params: workout(1),
  });
  expect(seen(asBefore)).toBe(inApp('WorkoutOverview:1'));
});

test('a record of another kind gets a screen of its own, also with the same id', () => {
  const steps = [{ category: { id: 1 } }, { trainer: { id: 1 } }, { trainer: { id: 2 } }];
  const state = steps.reduce<State>(
    (before, params) => openRoute(before, tree, { name: 'Classes', params }) as State,
    app(),
  );
  expect(seen(state)).toBe(inApp('Classes:1 Classes:1 Classes:2'));
});

test('a push opens another copy, in another stack too', () => {
  const above = openRoute(app({ name: 'Profile' }), tree, { name: 'WorkoutFilters' }) as State;
  const pushed = openRoute(above, tree, { name: 'Profile' }, true);
  expect(seen(pushed)).toBe(inApp('Profile Profile'));
});

test('a tab that was never open has its first screen below the one that is asked for', () => {
  const opened = openRoute(app(), tree, { name: 'Meal', params: { meal: { id: 7 } } });
  expect(seen(opened)).toBe('AppStack(App(Main(Nutrition(Nutrition Meal:7))))');
});

test('another branch takes the place of the whole one before', () => {
  const opened = openRoute(app({ name: 'Profile' }), tree, { name: 'Landing' });
  expect(seen(opened)).toBe('AppStack(Onboarding(Landing))');
});

test('a screen is replaced where it stands, and nothing replaces one that has gone', () => {
  const state = app({ name: 'WorkoutOverview' }, { name: 'Profile' });
  const step = { name: 'WorkoutComplete' };
  expect(seen(replaceRoute(state, tree, 'WorkoutOverview', step))).toBe(
    inApp('WorkoutComplete Profile'),
  );
  expect(replaceRoute(state, tree, 'Gone', step)).toBe(state);
});

test('a screen is replaced by one of another stack', () => {
  const filters = on('stack', { name: 'WorkoutFilters' }, { name: 'FilteredWorkouts' });
  const { routes } = app({ name: 'Profile' });
  const state = on('stack', ...routes, { name: 'WorkoutFilters', state: filters });
  const replaced = replaceRoute(state, tree, 'Profile', { name: 'FilteredWorkouts' });
  expect(seen(replaced)).toBe(
    'AppStack(App(Main(Dashboard))) WorkoutFilters(WorkoutFilters FilteredWorkouts FilteredWorkouts)',
  );
});

test('a history takes the place of the whole stack', () => {
  const state = app({ name: 'WorkoutOverview' }, { name: 'WorkoutComplete' });
  const steps = [{ name: 'Main' }, { name: 'Profile' }];
  expect(seen(replaceHistory(state, tree, steps))).toBe('AppStack(App(Main Profile))');
});
