import {
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { Analytics } from '@/services/analytics/Analytics';
import type { ParamsOf, RouteName } from './AppParams';
import type { RouteTree, State } from './findRoute';
import { lastMove } from './lastMove';
import { openRoute, type RouteStep, replaceHistory, replaceRoute, tellRoute } from './moves';
import { routeAliases } from './routeAliases';

export const containerRef = createNavigationContainerRef<ParamListBase>();

let routes: RouteTree = {};

export type ParamsArgument<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

const meant = <Step extends RouteStep>(step: Step): Step =>
  Object.hasOwn(routeAliases, step.name)
    ? { ...step, name: routeAliases[step.name as keyof typeof routeAliases] }
    : step;

/** Brings the navigators into the state that the change gives for the present one. */
function move(name: string, change: (root: State) => State | undefined, isQuiet = false) {
  const root: State | undefined = containerRef.isReady() ? containerRef.getRootState() : undefined;
  if (!root) return;
  const changed = change(root);
  if (!changed) {
    console.error(`No navigator holds the screen ${name}`);
    Analytics.trackError('UNKNOWN_ROUTE', { name }, 'warning');
  } else if (changed !== root) {
    lastMove.set(isQuiet ? 'quiet' : 'open');
    containerRef.resetRoot(changed as NavigationState);
  }
}

const open = (step: RouteStep, isNew?: boolean) =>
  move(step.name, (root) => openRoute(root, routes, meant(step), isNew));

/** Moves between screens by route name, from anywhere in the app. Before the first screen it does nothing. */
export const NavigationService = {
  /** The navigators hand over the routes that they register. */
  setRoutes: (tree: RouteTree) => {
    routes = tree;
  },
  /** The name of the innermost route on screen. */
  currentRoute: () => (containerRef.isReady() ? containerRef.getCurrentRoute()?.name : undefined),
  /** A screen that is open is returned to, unless it shows another record. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    open({ name, params }),
  /** Hands new parameters to a screen that is open, and leaves her where she is. */
  tell: <Name extends RouteName>(name: Name, params: ParamsOf<Name>) =>
    move(name, (root) => tellRoute(root, { name, params }), true),
  /** Opens another copy of the screen, even when one is open. */
  pushRoute: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    open({ name, params }, true),
  resetToRoute: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    NavigationService.reset([{ name, params }]),
  /** The history of the stack becomes these routes, the last of them on top. */
  reset: (steps: (RouteStep & { name: RouteName })[]) =>
    move(
      steps.map(({ name }) => name).join(),
      (root) => replaceHistory(root, routes, steps.map(meant)),
      true,
    ),
  /** Puts another screen in the place of the one with the key; does nothing when that has gone. */
  replaceScreen: (key: string, step: RouteStep & { name: RouteName }) =>
    move(step.name, (root) => replaceRoute(root, routes, key, meant(step))),
};
