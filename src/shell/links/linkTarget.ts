import type { RouteTarget } from '@/shell/navigation/AppParams';
import { routeAliases } from '@/shell/navigation/routeAliases';

/** Gives the parameters with which a link may open the route; null for all others. */
type ReadParams = (route: string, params: unknown) => Record<string, unknown> | null;

export type LinkTarget = RouteTarget & { params: Record<string, unknown> };

let readParams: ReadParams = () => null;

/** The navigators say which of their routes may be opened from outside. Until then none may. */
export const setLinkRules = (read: ReadParams) => {
  readParams = read;
};

/** What may be opened for a link, a message from a web page or anything else from outside; null for the rest. */
export function linkTarget(asked: unknown, given: unknown): LinkTarget | null {
  if (typeof asked !== 'string') return null;
  const route = Object.hasOwn(routeAliases, asked)
    ? routeAliases[asked as keyof typeof routeAliases]
    : asked;
  const params = readParams(route, given);
  return params && ({ route, params } as LinkTarget);
}
