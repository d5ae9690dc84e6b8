import { uuid } from '@/helpers/uuid';
import {
  activeRoute,
  findRoute,
  isNavigator,
  type Route,
  type RouteTree,
  type State,
} from './findRoute';

export type RouteStep = { name: string; params?: object };

/**
 * What the navigators hold once a route is on screen, wherever it is registered; undefined for a name that
 * nobody registered. A screen that is open already is returned to, with the new parameters laid over its own.
 * One that shows another record stays as it is, below a new screen. `isNew` always puts a new screen on top.
 */
export function openRoute(
  root: State,
  tree: RouteTree,
  { name, params }: RouteStep,
  isNew = false,
): State | undefined {
  const way = findRoute(tree, root, name);
  if (!way) return undefined;

  return atEnd(way, root, tree, (state, routes) => {
    const isOpen = (route: Route) =>
      route.name === name && showsSame(routes[name], route.params, params);
    const open = isNew ? undefined : state?.routes.findLast(isOpen);
    const route = open
      ? { ...open, params: { ...open.params, ...params } }
      : newRoute(name, params);
    return withRoute(state, routes, open, route);
  });
}

/** What the navigators hold once a screen that is open, on top or covered, has new parameters laid over its own. */
export const tellRoute = (state: State, step: RouteStep): State => ({
  ...state,
  routes: state.routes.map((route) => {
    if (route.state) return { ...route, state: tellRoute(route.state, step) };
    return route.name === step.name
      ? { ...route, params: { ...route.params, ...step.params } }
      : route;
  }),
});

/** What the navigators hold once these routes are the history of the stack that has the first of them. */
export function replaceHistory(
  root: State,
  tree: RouteTree,
  steps: readonly RouteStep[],
): State | undefined {
  const way = steps[0] && findRoute(tree, root, steps[0].name);
  if (!way) return undefined;

  const routes = steps.map(({ name, params }) => newRoute(name, params));
  return atEnd(way, root, tree, (state) => ({ ...state, index: routes.length - 1, routes }));
}

/**
 * What the navigators hold once a route has taken the place of a screen. Where the screen's own navigator does
 * not know the route, it is opened elsewhere and the screen goes. Nothing replaces a screen that has gone.
 */
export function replaceRoute(
  root: State,
  tree: RouteTree,
  key: string,
  step: RouteStep,
): State | undefined {
  if (!holds(root, key)) return root;
  const inPlace = change(root, tree, key, (state, routes) =>
    Object.hasOwn(routes, step.name)
      ? state.routes.map((route) => (route.key === key ? newRoute(step.name, step.params) : route))
      : state.routes,
  );
  if (!holds(inPlace, key)) return inPlace;

  const opened = openRoute(root, tree, step, true);
  return (
    opened &&
    change(opened, tree, key, ({ routes }) =>
      routes.length > 1 ? routes.filter((route) => route.key !== key) : routes,
    )
  );
}

const holds = (state: State, key: string): boolean =>
  state.routes.some((route) => route.key === key || (route.state && holds(route.state, key)));

/** Changes the routes beside a screen. What was on screen stays there. */
function change(
  state: State,
  tree: RouteTree,
  key: string,
  routesOf: (state: State, tree: RouteTree) => readonly Route[],
): State {
  if (state.routes.some((route) => route.key === key)) {
    const routes = routesOf(state, tree);
    const shown = routes.findIndex((route) => route.key === activeRoute(state)?.key);
    return { ...state, routes, index: shown < 0 ? routes.length - 1 : shown };
  }
  const routes = state.routes.map((route) => {
    const branch = tree[route.name];
    return route.state && isNavigator(branch)
      ? { ...route, state: change(route.state, branch, key, routesOf) }
      : route;
  });
  return { ...state, routes };
}

/** Changes the navigator at the end of the way, and brings every navigator on the way on screen. */
function atEnd(
  [name = '', ...below]: string[],
  state: State | undefined,
  tree: RouteTree,
  change: (state: State | undefined, tree: RouteTree) => State,
): State {
  const branch = tree[name];
  if (below.length === 0 || !isNavigator(branch)) return change(state, tree);

  const open = state?.routes.findLast((route) => route.name === name);
  const changed = atEnd(below, open?.state, branch, change);
  return withRoute(state, tree, open, { ...(open ?? newRoute(name)), state: changed });
}

/** Shows a route: tabs turn to it, a switch has nothing else, a stack closes what lay above its place. */
function withRoute(
  state: State | undefined,
  tree: RouteTree,
  open: Route | undefined,
  route: Route,
): State {
  if (state?.type === 'switch') return { ...state, index: 0, routes: [route] };
  if (state?.type === 'tab' && open) {
    const routes = state.routes.map((one) => (one === open ? route : one));
    return { ...state, routes, index: routes.indexOf(route) };
  }

  // A navigator that was never on screen has its first screen below the one that is opened.
  const [first = route.name] = Object.keys(tree);
  const held = state?.routes ?? (first === route.name ? [] : [newRoute(first)]);
  const below = open ? held.slice(0, held.indexOf(open)) : held;
  return { ...state, routes: [...below, route], index: below.length };
}

const newRoute = (name: string, params?: object): Route => ({
  key: `${name}-${uuid()}`,
  name,
  params,
});

/** Whoever asks for a screen without naming a record means the one that is open. */
function showsSame(record: RouteTree[string] | undefined, shown?: object, asked?: object) {
  const wanted = recordId(record, asked);
  return wanted === undefined || wanted === recordId(record, shown);
}

/** The same id can be a number in one call and a text in another, and belong to records of two kinds. */
function recordId(branch: RouteTree[string] | undefined, params: object = {}) {
  for (const name of isNavigator(branch) ? [] : [branch ?? []].flat()) {
    const record = params[name as never];
    const id = typeof record === 'object' && record ? record['id' as never] : record;
    if (typeof id === 'string' || typeof id === 'number') return `${name} ${id}`;
  }
  return undefined;
}
