import { createNavigationContainerRef } from '@react-navigation/native';
import type { ParamsOf, RouteName } from './AppParams';
import type { RouteTree } from './findRoute';
import { lastMove } from './lastMove';
import { type RouteStep, resetAction, routeAction } from './routeAction';
import { routeAliases } from './routeAliases';

export const containerRef = createNavigationContainerRef();

let routes: RouteTree = {};

export type ParamsArgument<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

const meant = (name: string) => routeAliases[name as RouteName] ?? name;

function open(kind: 'NAVIGATE' | 'PUSH' | 'REPLACE', name: RouteName, params?: object) {
  const root = containerRef.isReady() && containerRef.getRootState();
  const action = root && routeAction(kind, { name: meant(name), params }, routes, root);
  if (!action) return;
  lastMove.set('open');
  containerRef.dispatch(action);
}

/** Moves between screens by route name, from anywhere in the app. Before the first screen it does nothing. */
export const NavigationService = {
  /** The navigators hand over the routes that they register. */
  setRoutes: (tree: RouteTree) => {
    routes = tree;
  },
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    open('NAVIGATE', name, params),
  pushRoute: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    open('PUSH', name, params),
  replace: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    open('REPLACE', name, params),
  resetToRoute: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
    NavigationService.reset([{ name, params }]),
  /** The history of the stack becomes these routes, the last of them on top. */
  reset: (steps: (RouteStep & { name: RouteName })[]) => {
    const root = containerRef.isReady() && containerRef.getRootState();
    const named = steps.map((step) => ({ ...step, name: meant(step.name) }));
    const action = root && resetAction(named, routes, root);
    if (!action) return;
    lastMove.set('quiet');
    containerRef.dispatch(action);
  },
};
