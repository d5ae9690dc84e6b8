import { findRoute, type State } from './findRoute';

const workouts = { WorkoutOverview: null };
const tree = {
  AppStack: {
    First: null,
    Offline: { Offline: null, WorkoutOverview: null, WorkoutComplete: null },
    App: {
      Main: {
        Dashboard: { Dashboard: null, Planner: null },
        Nutrition: { Nutrition: null, SearchMeals: null },
      },
      SearchMeals: null,
      Profile: null,
      Tutorial: null,
      WorkoutComplete: null,
      ...workouts,
    },
    Onboarding: { Landing: null },
  },
  Tutorial: null,
  WorkoutFilters: { WorkoutFilters: null, ...workouts },
};

/** Each word is the active route of the navigator before it. */
const at = (way: string): State | undefined =>
  way.split(' ').reduceRight<State | undefined>((state, name) => {
    const isBranch = ['First', 'App', 'Onboarding'].includes(name);
    return { type: isBranch ? 'switch' : 'stack', routes: [{ name, state }] };
  }, undefined);

const planner = at('AppStack App Main Dashboard Planner');
const aboveTheApp: State = {
  routes: [
    { name: 'AppStack', state: at('App Main Dashboard') },
    { name: 'WorkoutFilters', state: at('WorkoutFilters') },
  ],
};

test.each<[string, State | undefined, string, string | undefined]>([
  ['a route beside the active one', planner, 'Dashboard', 'AppStack App Main Dashboard Dashboard'],
  ['a tab that was never open', planner, 'Nutrition', 'AppStack App Main Nutrition Nutrition'],
  [
    'a route of another tab before one that would cover the tabs',
    planner,
    'SearchMeals',
    'AppStack App Main Nutrition SearchMeals',
  ],
  [
    'the stack around a screen above the tabs',
    at('AppStack App Profile'),
    'SearchMeals',
    'AppStack App SearchMeals',
  ],
  [
    'the copy in the active stack',
    aboveTheApp,
    'WorkoutOverview',
    'WorkoutFilters WorkoutOverview',
  ],
  [
    'a route of an open branch before the same one without a connection',
    aboveTheApp,
    'WorkoutComplete',
    'AppStack App WorkoutComplete',
  ],
  ['a modal from outside the signed-in app', at('AppStack First'), 'Tutorial', 'Tutorial'],
  ['a branch that is not mounted', at('AppStack First'), 'Landing', 'AppStack Onboarding Landing'],
  ['before anything is mounted', undefined, 'Planner', 'AppStack App Main Dashboard Planner'],
  ['a name that nobody registered', planner, 'toString', undefined],
])('finds %s', (_what, state, name, way) => {
  expect(findRoute(tree, state, name)?.join(' ')).toBe(way);
});
