import type { RouteName } from '@/shell/navigation/AppParams';
import { routeAliases } from '@/shell/navigation/routeAliases';
import { type LinkParams, linkParams } from './linkParams';

type MayOpen = (route: string, params: LinkParams) => boolean;

let mayOpen: MayOpen = () => false;

/** The navigators say which of their routes may be opened from outside. Until then none may. */
export const setLinkRules = (rules: MayOpen) => {
  mayOpen = rules;
};

/** What may be opened for a link, a message from a web page or anything else from outside; null for the rest. */
export function linkTarget(route: unknown, params: unknown) {
  if (typeof route !== 'string') return null;
  const name = Object.hasOwn(routeAliases, route) ? routeAliases[route as RouteName] : route;
  const target = { route: name as RouteName, params: linkParams(params) };
  return mayOpen(target.route, target.params) ? target : null;
}
