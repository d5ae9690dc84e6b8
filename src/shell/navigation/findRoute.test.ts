import { findRoute, type MountedState } from './findRoute';

const workouts = { WorkoutOverview: null };
const tree = {
  AppStack: {
    First: null,
    App: {
      Main: {
        Dashboard: { Dashboard: null, Planner: null },
        Nutrition: { Nutrition: null, SearchMeals: null },
      },
      SearchMeals: null,
      Tutorial: null,
      ...workouts,
    },
    Onboarding: { Landing: null },
  },
  Tutorial: null,
  WorkoutFilters: { WorkoutFilters: null, ...workouts },
};

const at = (...names: string[]): MountedState | undefined =>
  names.reduceRight<MountedState | undefined>(
    (state, name) => ({ routes: [{ name, state }] }),
    undefined,
  );
const dashboard = at('AppStack', 'App', 'Main', 'Dashboard', 'Planner');

test.each([
  [
    'a route beside the active one',
    dashboard,
    'Dashboard',
    'AppStack App Main Dashboard Dashboard',
  ],
  ['a tab that was never open', dashboard, 'Nutrition', 'AppStack App Main Nutrition Nutrition'],
  [
    'a route of the outer stack before one of another tab',
    dashboard,
    'SearchMeals',
    'AppStack App SearchMeals',
  ],
  [
    'the outer stack from a screen above the tabs',
    at('AppStack', 'App', 'Tutorial'),
    'SearchMeals',
    'AppStack App SearchMeals',
  ],
  [
    'the copy in the active stack',
    at('WorkoutFilters', 'WorkoutFilters'),
    'WorkoutOverview',
    'WorkoutFilters WorkoutOverview',
  ],
  ['a modal from outside the signed-in app', at('AppStack', 'First'), 'Tutorial', 'Tutorial'],
  [
    'another branch that is not mounted',
    at('AppStack', 'First'),
    'Landing',
    'AppStack Onboarding Landing',
  ],
  ['before anything is mounted', undefined, 'Planner', 'AppStack App Main Dashboard Planner'],
  ['a name that nobody registered', dashboard, 'toString', undefined],
])('finds %s', (_what, state, name, way) => {
  expect(findRoute(tree, state, name)?.join(' ')).toBe(way);
});
