import type { State } from '@/shell/navigation/findRoute';
import { findRoute } from '@/shell/navigation/findRoute';
import { openRoute, replaceHistory } from '@/shell/navigation/moves';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { openSavedWorkouts } from '@/workout-overview/complete/openSavedWorkouts';
import { routeTree } from './registry';
import { rootRoutes } from './rootRoutes';

const tree = routeTree(rootRoutes);
const open = (state: State, name: string) => openRoute(state, tree, { name }) as State;

const signedIn: State = { type: 'stack', routes: [{ name: 'AppStack', state: atFirst() }] };
function atFirst(): State {
  return { type: 'switch', routes: [{ name: 'First' }] };
}

test.each([
  ['WorkoutFilters', ['PreviewExerciseScreen', 'WorkoutComplete', 'BenchmarkResults', 'Planner']],
  ['SignupDOB', ['WorkoutOverview', 'PreviewExerciseScreen', 'GuideVideoTutorial']],
  ['SavedWorkouts', ['WorkoutOverview', 'WorkoutComplete', 'BenchmarkResults']],
  ['CmsHtmlPage', ['SearchScreen', 'SearchResultsScreen']],
])('what opens from %s stays in its stack', (start, names) => {
  const state = open(signedIn, start);
  const stack = findRoute(tree, state, start)?.slice(0, -1);
  for (const name of names) {
    expect(findRoute(tree, open(state, 'WorkoutOverview'), name)).toEqual([...(stack ?? []), name]);
  }
});

test('each finished workout has a screen of its own, or it would never be recorded', () => {
  const finish = (state: State, params: object) =>
    openRoute(state, tree, { name: 'WorkoutComplete', params }) as State;
  const first = finish(open(signedIn, 'WorkoutFilters'), { finished: 'first', isReported: true });
  const second = finish(open(first, 'WorkoutOverview'), { finished: 'second' });
  const stack = second.routes.at(-1)?.state?.routes.map(({ name, params }) => [name, params]);
  expect(stack?.slice(1)).toEqual([
    ['WorkoutComplete', { finished: 'first', isReported: true }],
    ['WorkoutOverview', undefined],
    ['WorkoutComplete', { finished: 'second' }],
  ]);
});

test.each([
  ['from the home screen', 'WorkoutFilters'],
  ['from her saved workouts', 'SavedWorkouts'],
])('a workout %s that ends without a connection leaves one list of saved workouts', (_, origin) => {
  let state = open(open(open(signedIn, origin), 'WorkoutOverview'), 'WorkoutComplete');
  const innermost = (around: State): State => {
    const inner = around.routes.at(-1)?.state;
    return inner ? innermost(inner) : around;
  };
  const navigation = {
    getState: () => innermost(state),
    navigate: (name: string) => {
      state = open(state, name);
    },
    reset: (steps: { name: string }[]) => {
      state = replaceHistory(state, tree, steps) as State;
    },
  };
  openSavedWorkouts(navigation as unknown as Navigation);
  const shown = JSON.stringify(state);
  expect(shown.match(/"(SavedWorkouts|Workout(Overview|Complete))"/g)).toEqual(['"SavedWorkouts"']);
});
