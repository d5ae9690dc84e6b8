import type { NavigationAction, NavigationState } from '@react-navigation/native';
import { findRoute, type RouteTree } from './findRoute';

export type RouteStep = { name: string; params?: object };
type Kind = 'NAVIGATE' | 'PUSH' | 'REPLACE';

/**
 * The container's action that opens a route, wherever it is registered; undefined for an unknown name.
 * A screen that is open already is returned to, with the new parameters laid over its own.
 */
export function routeAction(
  kind: Kind,
  { name, params }: RouteStep,
  routes: RouteTree,
  root: NavigationState,
): NavigationAction | undefined {
  const way = findRoute(routes, root, name);
  if (!way) return undefined;
  const { navigator, rest } = innermost(root, way);
  const target = navigator.key;

  if (rest.length === 1 && kind !== 'NAVIGATE') {
    const source = navigator.routes[navigator.index]?.key;
    return { type: kind, payload: { name, params }, target, ...(kind === 'REPLACE' && { source }) };
  }

  const step = rest.reduceRight<RouteStep>(
    (below, navigatorName) => ({
      name: navigatorName,
      // `initial: false` keeps the navigator's first screen under the one that is opened.
      params: { screen: below.name, params: below.params, initial: false, ...returning },
    }),
    { name: rest.pop() as string, params },
  );
  return { type: 'NAVIGATE', payload: { ...step, ...returning }, target };
}

/** The action that replaces the history of the stack that holds the first of the routes. */
export function resetAction(steps: RouteStep[], routes: RouteTree, root: NavigationState) {
  const way = steps[0] && findRoute(routes, root, steps[0].name);
  if (!way) return undefined;
  const { navigator, rest } = innermost(root, way);
  if (rest.length > 1) return routeAction('NAVIGATE', steps.at(-1) as RouteStep, routes, root);
  return {
    type: 'RESET',
    payload: { index: steps.length - 1, routes: steps },
    target: navigator.key,
  };
}

const returning = { merge: true, pop: true };

/** Follows the way through the navigators that are on screen; the rest is for the last one of them. */
function innermost(root: NavigationState, way: string[]) {
  let navigator = root;
  let depth = 0;
  for (; depth < way.length - 1; depth++) {
    const active = navigator.routes[navigator.index];
    if (active?.name !== way[depth] || active?.state?.stale !== false) break;
    navigator = active.state as NavigationState;
  }
  return { navigator, rest: way.slice(depth) };
}
