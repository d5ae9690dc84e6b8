/** The route names of a navigator; a name that stands for a navigator holds that navigator's tree. */
export type RouteTree = { readonly [name: string]: RouteTree | null };

type MountedRoute = { name: string; state?: MountedState };
export type MountedState = { index?: number; routes: readonly MountedRoute[] };

export const activeRoute = (state: MountedState) =>
  state.routes[state.index ?? state.routes.length - 1];

/**
 * The way from the root down to a route. The same name may stand in several navigators: the nearest
 * one around the active screen answers, then the branches that lead away from it, nearest first.
 */
export function findRoute(tree: RouteTree, state: MountedState | undefined, name: string) {
  const around: { way: string[]; tree: RouteTree }[] = [];
  const way: string[] = [];
  for (let at: RouteTree | null | undefined = tree, mounted = state; at; ) {
    around.unshift({ way: [...way], tree: at });
    const active: MountedRoute | undefined = mounted && activeRoute(mounted);
    if (!active) break;
    way.push(active.name);
    at = at[active.name];
    mounted = active.state;
  }

  const nearest = around.find((navigator) => Object.hasOwn(navigator.tree, name));
  if (nearest) return [...nearest.way, ...findBelow(nearest.tree, name)];

  for (const navigator of around) {
    const below = findBelow(navigator.tree, name);
    if (below.length > 0) return [...navigator.way, ...below];
  }
  return undefined;
}

function findBelow(tree: RouteTree, name: string): string[] {
  if (Object.hasOwn(tree, name)) {
    // A tab and its first screen share a name: the screen is meant.
    const isAlsoBelow = tree[name] && Object.hasOwn(tree[name], name);
    return isAlsoBelow ? [name, name] : [name];
  }
  for (const [child, childTree] of Object.entries(tree)) {
    const below = childTree ? findBelow(childTree, name) : [];
    if (below.length > 0) return [child, ...below];
  }
  return [];
}
