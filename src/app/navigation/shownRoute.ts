import { activeRoute } from '@/shell/navigation/findRoute';

type Params = { screen?: string; params?: Params };
type Route = { key?: string; name: string; params?: object; state?: State };
export type State = { index?: number; routes: readonly Route[] };

export type ShownRoute = { name: string; key?: string };

/** The innermost route on screen. A navigator that is not drawn yet says in its parameters what it will show. */
export function shownRoute(state: State): ShownRoute | undefined {
  const route: Route | undefined = activeRoute(state);
  if (!route) return undefined;
  if (route.state) return shownRoute(route.state);

  let shown: ShownRoute = route;
  for (let params: Params | undefined = route.params; params?.screen; params = params.params) {
    shown = { name: params.screen };
  }
  return { name: shown.name, key: shown.key };
}
