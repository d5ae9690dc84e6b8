/**
 * The route names of a navigator. A name that stands for a navigator holds that navigator's tree, one that
 * stands for a screen the parameters that may hold the record that the screen shows, if it shows one.
 */
export type RouteTree = { readonly [name: string]: RouteTree | string | readonly string[] | null };

export type Route = { key?: string; name: string; params?: object; state?: State };
/** What a navigator holds. One that was never on screen has no `type` yet. */
export type State = { type?: string; index?: number; routes: readonly Route[] };

export const activeRoute = (state: State) => state.routes[state.index ?? state.routes.length - 1];

export const isNavigator = (branch: RouteTree[string] | undefined): branch is RouteTree =>
  typeof branch === 'object' && branch !== null && !Array.isArray(branch);

/**
 * The way from the root down to a route. The same name may stand in several navigators: the search goes outward
 * from the active screen. A switch would throw away the branch that she is in, so its others are the last resort.
 */
export function findRoute(tree: RouteTree, state: State | undefined, name: string) {
  const around: { way: string[]; tree: RouteTree; state?: State }[] = [];
  const way: string[] = [];
  for (let at: RouteTree[string] | undefined = tree, mounted = state; isNavigator(at); ) {
    around.unshift({ way: [...way], tree: at, state: mounted });
    const active: Route | undefined = mounted && activeRoute(mounted);
    if (!active) break;
    way.push(active.name);
    at = at[active.name];
    mounted = active.state;
  }

  for (const mayLeaveBranch of [false, true]) {
    for (const navigator of around) {
      const below = findBelow(navigator.tree, navigator.state, name, mayLeaveBranch);
      if (below) return [...navigator.way, ...below];
    }
  }
  return undefined;
}

/** A navigator's own routes come first, then those of its open branches, then the rest. */
function findBelow(
  tree: RouteTree,
  state: State | undefined,
  name: string,
  mayLeaveBranch: boolean,
): string[] | undefined {
  const own = Object.hasOwn(tree, name) ? tree[name] : undefined;
  // A tab and its first screen share a name: the screen is meant.
  if (own !== undefined)
    return isNavigator(own) && Object.hasOwn(own, name) ? [name, name] : [name];

  const open = (state?.routes ?? []).filter((route) => route.state).reverse();
  const others = state?.type !== 'switch' || mayLeaveBranch ? Object.keys(tree) : [];
  const branches = new Set([...open.map((route) => route.name), ...others]);
  for (const branch of branches) {
    const branchTree = tree[branch];
    if (!isNavigator(branchTree)) continue;
    const branchState = open.find((route) => route.name === branch)?.state;
    const below = findBelow(branchTree, branchState, name, mayLeaveBranch);
    if (below) return [branch, ...below];
  }
  return undefined;
}
