import type { State } from '@/shell/navigation/findRoute';
import { findRoute } from '@/shell/navigation/findRoute';
import { openRoute } from '@/shell/navigation/moves';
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
])('what opens from %s stays in its stack', (start, names) => {
  const state = open(signedIn, start);
  const stack = findRoute(tree, state, start)?.slice(0, -1);
  for (const name of names) {
    expect(findRoute(tree, open(state, 'WorkoutOverview'), name)).toEqual([...(stack ?? []), name]);
  }
});
