import type { ComponentType } from 'react';
import { loadAhead } from '@/components/hooks/useLoaded';
import type { RouteTree } from '@/shell/navigation/findRoute';
import type { Orientation, RouteOptions } from '@/shell/navigation/ScreenRoute';

/** The lists of screens have checked each of them against its name; the navigators ask no more of it. */
export type AnyScreenRoute = Omit<RouteOptions, 'gestureEnabled'> & {
  gestureEnabled?: boolean | ((params: object) => boolean);
  // biome-ignore lint/suspicious/noExplicitAny: see above
  screen: () => Promise<ComponentType<any>>;
  record?: string | readonly string[];
  byLink?: object;
  isBusy?: (params: object) => boolean;
  orientation?: (params: object) => Orientation | undefined;
};

/** What a navigator is drawn with. */
export type NavigatorProps = { routes: Routes; screenOptions?: RouteOptions };
type NavigatorRoute = NavigatorProps & RouteOptions & { navigator: ComponentType<NavigatorProps> };

export type Routes = { readonly [name: string]: AnyScreenRoute | NavigatorRoute };

/** Fetches a screen that is about to be shown. Should that fail, it is fetched when it is shown. */
export const loadScreenAhead = ({ screen }: AnyScreenRoute) => loadAhead(screen).catch(() => {});

export const routeTree = (routes: Routes): RouteTree =>
  Object.fromEntries(
    Object.entries(routes).map(([name, route]) => [
      name,
      'routes' in route ? routeTree(route.routes) : (route.record ?? null),
    ]),
  );
