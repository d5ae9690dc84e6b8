import type { ComponentType } from 'react';
import { loadAhead } from '@/components/hooks/useLoaded';
import type { ByLink } from '@/shell/links/linkValues';
import type { ParamsOf, ScreenName } from '@/shell/navigation/AppParams';
import type { RouteTree } from '@/shell/navigation/findRoute';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';

/** How a screen comes and goes. */
export type RouteOptions = {
  /** Whether a swipe leads back. */
  gestureEnabled?: boolean;
  /** Comes in from below, over the screen that it ends or interrupts. */
  isModal?: boolean;
};

/** On its side, or as she holds it. */
export type Orientation = 'landscape' | 'default';

type Given<Name extends ScreenName> = [ParamsOf<Name>] extends [undefined]
  ? object
  : NonNullable<ParamsOf<Name>>;

export type ScreenRoute<Name extends ScreenName> = RouteOptions & {
  /** Asked for when the route is first shown, so a start reads no screen that it doesn't need. */
  screen: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** The parameter with the record that it shows. Another record gets a screen of its own. */
  record?: keyof Given<Name> & string;
  /** What a link from outside may set. Without it no link opens the screen. */
  byLink?: ByLink<Given<Name>>;
  /** Something runs on the screen that must not be lost: no swipe leads back, and links wait. */
  isBusy?: (params: Partial<Given<Name>>) => boolean;
  /** For a screen that fills the phone: how the phone may lie for it. Else it stands upright. */
  orientation?: (params: Partial<Given<Name>>) => Orientation | undefined;
};

/** The list of screens has checked each of them against its name; the navigators ask no more of it. */
export type AnyScreenRoute = RouteOptions & {
  // biome-ignore lint/suspicious/noExplicitAny: see above
  screen: () => Promise<ComponentType<any>>;
  record?: string;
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
