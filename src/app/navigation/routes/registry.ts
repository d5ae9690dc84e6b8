import type { ComponentType } from 'react';
import { loadAhead } from '@/components/small/useLoaded';
import type { RouteTree } from '@/shell/navigation/findRoute';

type Params = Record<string, unknown>;

/** May a link from outside open the route? Where its parameters need more than the usual care, a check. */
type ByLink = boolean | ((params: Params) => boolean);

// biome-ignore lint/suspicious/noExplicitAny: each screen names the route that it stands on.
export type AnyScreen = ComponentType<any>;

export type ScreenRoute = {
  /** Asked for when the route is first shown, so a start reads no screen that it doesn't need. */
  screen: () => Promise<AnyScreen>;
  byLink: ByLink;
};
/** How a screen comes and goes. */
export type RouteOptions = {
  /** Whether a swipe leads back. */
  gestureEnabled?: boolean;
  /** Comes in from below, over the screen that it ends or interrupts. */
  isModal?: boolean;
};

/** What a navigator is drawn with. */
export type NavigatorProps = { routes: Routes; screenOptions?: RouteOptions };
type NavigatorRoute = NavigatorProps & { navigator: ComponentType<NavigatorProps> };

export type Route = (ScreenRoute | NavigatorRoute) & {
  options?: RouteOptions | ((params: Params) => RouteOptions);
};
export type Routes = { readonly [name: string]: Route };

export const routeTree = (routes: Routes): RouteTree =>
  Object.fromEntries(
    Object.entries(routes).map(([name, route]) => [
      name,
      'routes' in route ? routeTree(route.routes) : null,
    ]),
  );

/** Where a route stands in several navigators, all of them have to agree. */
export function mayOpenByLink(routes: Routes, name: string, params: Params): boolean {
  const answers = screensNamed(routes, name).map(({ byLink }) =>
    typeof byLink === 'function' ? byLink(params) : byLink,
  );
  return answers.length > 0 && answers.every(Boolean);
}

/** Fetches a screen that is about to be shown. Should that fail, it is fetched when it is shown. */
export function loadScreenAhead(routes: Routes, name: string) {
  for (const { screen } of screensNamed(routes, name)) loadAhead(screen).catch(() => {});
}

const screensNamed = (routes: Routes, name: string): ScreenRoute[] =>
  Object.entries(routes).flatMap(([routeName, route]) => {
    if ('routes' in route) return screensNamed(route.routes, name);
    return routeName === name ? [route] : [];
  });
